import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Trouble } from '#core/errors/trouble';
import { BrxToastService } from '#core/feedback/brx-toast-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { type SkillRatingModalConfig, StarRatingV2ModalActionType } from '../skill-rating/skill-rating-modal';
import { SkillRatingService } from '../skill-rating/skill-rating-service';
import type { Skill, SkillList } from './skill-list';

/** Keys of texts, and of what a profile lacks without such skills. */
export interface SkillSectionConfig {
  readonly heading?: string;
  readonly selectorTitle: string;
  readonly add: string;
  readonly ratingLabel: SkillRatingModalConfig['ratingLabel'];
  readonly missingItem: string;
}

/** What a candidate knows of one kind, with its stars. Each choice is saved at once. */
@Component({
  selector: 'brx-skill-section',
  imports: [Button, Icon, Row, StarRating, TranslatePipe],
  template: `
    @if (config().heading; as heading) {
      <h2>{{ heading | translate }}</h2>
    }
    @if (list().rated().length) {
      <div class="rows">
        @for (skill of list().rated(); track skill.id) {
          <bxs-row [name]="skill.name" (open)="change(skill)">
            <tbx-star-rating size="small" [rating]="skill.score" />
          </bxs-row>
        }
      </div>
    } @else {
      <p class="soft">{{ 'account.educationandskills.none' | translate }}</p>
    }
    <bxs-button class="add" [disabled]="!list().others().length" (click)="add()">
      <bxs-icon name="plus" /> {{ config().add | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class SkillSection {
  private readonly missingInformation = inject(CandidateMissingInformationService);
  private readonly ratings = inject(SkillRatingService);
  private readonly toastService = inject(BrxToastService);
  private readonly translateService = inject(AppTranslateService);
  private readonly trouble = inject(Trouble);

  readonly list = input.required<SkillList>();
  readonly config = input.required<SkillSectionConfig>();

  protected async add(): Promise<void> {
    const { selectorTitle, ratingLabel } = this.config();
    const title = this.translateService.translate(selectorTitle);
    const added = await this.ratings.add(title, this.list().others(), { ratingLabel });
    if (added) await this.save(added.item, added.result.rating);
  }

  protected async change(skill: Skill): Promise<void> {
    const result = await this.ratings.rate(skill, { ratingLabel: this.config().ratingLabel, showDeleteButton: true });
    if (!result) return;
    await this.save(skill, result.actionType === StarRatingV2ModalActionType.delete ? undefined : result.rating);
  }

  private async save({ id, name }: Pick<Skill, 'id' | 'name'>, score?: number): Promise<void> {
    try {
      await this.list().change(id, score);
    } catch (error) {
      return this.trouble.tell(error);
    }
    this.missingInformation.setMissingItemDone(this.config().missingItem);
    const done = score === undefined ? 'successfullydeleted' : 'successfullysaved';
    const text = this.translateService.translate(`account.educationandskills.${done}`, { languageName: name });
    await this.toastService.showToast(text, 'success');
  }
}
