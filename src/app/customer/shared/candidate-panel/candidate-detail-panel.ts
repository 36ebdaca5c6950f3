import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, of } from 'rxjs';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { Segments } from '#design-system/segments/segments';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CandidateSocialsService } from '#shared/people/candidate-socials-service';
import { CandidateAvatar } from '#shared/people/profile/candidate-avatar';
import { CandidateDetailBio } from './candidate-detail-bio';
import { CandidateDetailDataService } from './candidate-detail-data-service';
import { CandidateDetailKpiFacade } from './candidate-detail-kpi-facade';
import { CandidateDetailReviews } from './candidate-detail-reviews';
import { CandidateDetailSkills } from './candidate-detail-skills';

const tabs = [
  { id: 'Bio', text: 'JobManage.information' },
  { id: 'Reviews', text: 'account.reviews' },
  { id: 'Skills', text: 'peopledetail.skills' },
];

/**
 * One candidate in a dialog. The dialog provides whom it shows and the data service, waits for `candidate$`, and brings
 * what can be done.
 */
@Component({
  selector: 'brx-candidate-detail-panel',
  imports: [
    Button,
    CandidateAvatar,
    CandidateDetailBio,
    CandidateDetailReviews,
    CandidateDetailSkills,
    Icon,
    Label,
    Pill,
    Segments,
    StarRating,
    TranslatePipe,
  ],
  providers: [CandidateDetailKpiFacade],
  template: `
    <header>
      <brx-candidate-avatar [img]="candidate()?.pictureUrl ?? undefined" />
      <h2>{{ candidate()?.name }}</h2>
      @if (candidate()?.score; as score) {
        <tbx-star-rating [rating]="score" />
      }
      @if (kpi(); as kpi) {
        <p>{{ kpi.workedHoursLabel }}</p>
        <div>
          @for (one of kpi.pills; track one.type) {
            <bxs-pill small variant="rectangle" [selectable]="false" [color]="one.color" [icon]="one.icon">
              {{ one.text }}
            </bxs-pill>
          }
        </div>
      }
      @if (hasWorkedHere()) {
        <bxs-label icon="circle-check" status="success">{{ 'tk.candidate-detail.workedHere' | translate }}</bxs-label>
      }
      @for (link of links(); track link.url) {
        <bxs-button class="text-only" (click)="socials.socialLink(link)">
          <bxs-icon name="arrow-up-right-from-square" /> LinkedIn
        </bxs-button>
      }
    </header>
    <ng-content />
    <bxs-segments [label]="'JobManage.candidateinfo' | translate" [segments]="tabs" [(chosen)]="currentTab" />
    @switch (currentTab()) {
      @case ('Bio') {
        <brx-candidate-detail-bio />
      }
      @case ('Reviews') {
        <brx-candidate-detail-reviews />
      }
      @case ('Skills') {
        <brx-candidate-detail-skills />
      }
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    header {
      display: grid;
      gap: var(--space-2);
      justify-items: center;
      text-align: center;
    }

    h2,
    p {
      margin: 0;
      overflow-wrap: anywhere;
    }

    p {
      color: var(--ink-soft);
    }
  `,
})
export class CandidateDetailPanel {
  private readonly candidateDetailService = inject(CandidateDetailDataService);
  private readonly texts = inject(AppTranslateService);
  protected readonly socials = inject(CandidateSocialsService);

  protected readonly tabs = tabs.map(({ id, text }) => ({ id, text: this.texts.translate(text) }));
  protected readonly currentTab = signal('Bio');

  protected readonly candidate = toSignal(this.candidateDetailService.candidate$);
  // The panel can do without these.
  protected readonly kpi = toSignal(
    inject(CandidateDetailKpiFacade).candidateDetailKpi$.pipe(catchError(() => of(undefined))),
  );
  protected readonly hasWorkedHere = toSignal(
    this.candidateDetailService.hasWorkedForCustomer$.pipe(catchError(() => of(false))),
  );
  private readonly accounts = toSignal(this.candidateDetailService.candidateSocials$.pipe(catchError(() => of([]))));
  protected readonly links = computed(() =>
    (this.accounts() ?? []).filter(({ social, url }) => social.toLowerCase() === 'linkedin' && url),
  );
}
