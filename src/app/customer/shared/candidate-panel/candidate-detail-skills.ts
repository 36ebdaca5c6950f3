/*
 * Shows the skills tab, with its markup in a template of its own. A resource subscribes to the
 * facade's combined stream.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CandidateDetailPart } from './candidate-detail-part';
import { CandidateDetailSkillsFacade } from './candidate-detail-skills-facade';
import { ShortList } from './short-list';

/** What somebody has learned and can do. */
@Component({
  selector: 'brx-candidate-detail-skills',
  imports: [CandidateDetailPart, Pill, Row, ShortList, StarRating, TranslatePipe],
  providers: [CandidateDetailSkillsFacade],
  templateUrl: './candidate-detail-skills.html',
  styleUrl: './candidate-detail-tab.scss',
})
export class CandidateDetailSkills {
  private readonly facade = inject(CandidateDetailSkillsFacade);
  /**
   * One resource for all six parts: nothing has a value until the slowest is read. A reload
   * subscribes again, and the data service then repeats only reads that failed or aren't kept.
   */
  protected readonly record = rxResource({ stream: () => this.facade.candidateDetailSkills$ });
}
