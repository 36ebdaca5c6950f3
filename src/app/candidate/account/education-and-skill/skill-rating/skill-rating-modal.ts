import { Component, computed, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { ValueOf } from '#core/common/values/value-of';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Textarea } from '#design-system/textarea/textarea';
import { BaseModal } from '#shared/dialogs/base-modal';
import { descriptionLength } from '#candidate/shared/function-rating/function-rating-controller';

export const StarRatingV2ModalActionType = { delete: 'delete', update: 'update', cancel: 'cancel' } as const;
export type StarRatingV2ModalActionType = ValueOf<typeof StarRatingV2ModalActionType>;

/** Titles and labels are already translated. */
export interface SkillRatingModalConfig {
  readonly skillId: number;
  /** 0 for what isn't rated yet. */
  readonly rating: number;
  readonly title: string;
  /** Which words say what the stars mean. */
  readonly ratingLabel: 'language' | 'what';
  readonly showDeleteButton: boolean;
  readonly deleteButtonText: string;
  readonly showTextArea: boolean;
  readonly comment?: string;
  readonly textAreaTitle?: string;
  readonly textAreaPlaceholder?: string;
}

export interface SkillRatingModalResult {
  readonly skillId: number;
  readonly rating: number;
  readonly comment: string;
  readonly actionType: StarRatingV2ModalActionType;
}

const usualRating = 3;
/** From here on people have to say where they learned it. */
const goodRating = 4;

/** Candidates say how good they are at something. The opener saves the answer. */
@Component({
  selector: 'brx-skill-rating-modal',
  imports: [Button, Icon, ReactiveFormsModule, StarRating, Textarea, TranslatePipe],
  template: `
    <h2>{{ config.title }}</h2>
    <div class="stars">
      <tbx-star-rating
        size="extra-extra-large"
        [readonly]="false"
        [rating]="rating()"
        (ratingChanged)="onRatingChange($event)"
      />
      <p aria-live="polite">{{ level() | translate }}</p>
    </div>
    @if (config.showTextArea) {
      <bxs-textarea
        [label]="config.textAreaTitle"
        [placeholder]="config.textAreaPlaceholder ?? ''"
        [required]="isCommentRequired()"
        [charLimit]="length.most"
        [formControl]="commentControl"
      />
      @if (isCommentTooShort()) {
        <p class="soft">{{ 'functionrating.descr.least' | translate: { count: length.least } }}</p>
      }
    }
    <div class="answers">
      <bxs-button class="outline secondary" expand="block" (click)="onClose(actions.cancel)">
        {{ 'tk.cancel' | translate }}
      </bxs-button>
      <bxs-button expand="block" [disabled]="!canConfirm()" (click)="onClose(actions.update)">
        {{ 'tk.confirm' | translate }}
      </bxs-button>
    </div>
    @if (config.showDeleteButton) {
      <bxs-button class="text-only danger" expand="block" (click)="onClose(actions.delete)">
        <bxs-icon name="trash" /> {{ config.deleteButtonText }}
      </bxs-button>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2,
    p {
      margin: 0;
      text-align: center;
      text-wrap: balance;
      overflow-wrap: anywhere;
    }

    .soft {
      color: var(--ink-soft);
      text-align: start;
    }

    .stars {
      display: grid;
      gap: var(--space-2);
      justify-items: center;
      padding-bottom: var(--space-2);
    }

    /* Five of them fit beside each other, however large the text. */
    .stars tbx-star-rating {
      font-size: min(2.5rem, 11vw);
    }
  `,
})
export class SkillRatingModal extends BaseModal<SkillRatingModalConfig> {
  protected readonly config = this.modalParams.data;
  protected readonly actions = StarRatingV2ModalActionType;
  protected readonly length = descriptionLength;

  readonly rating = signal(this.config.rating || usualRating);
  protected readonly commentControl = new FormControl(this.config.comment ?? '', { nonNullable: true });
  readonly comment = toSignal(this.commentControl.valueChanges, { initialValue: this.commentControl.value });
  private readonly changed = computed(
    () => this.rating() !== this.config.rating || this.comment() !== (this.config.comment ?? ''),
  );

  protected readonly level = computed(() => `rating.${this.config.ratingLabel}${this.rating()}`);
  protected readonly isCommentRequired = computed(() => this.rating() >= goodRating);
  protected readonly isCommentTooShort = computed(() => {
    const { length } = this.comment().trim();
    return (this.isCommentRequired() || !!this.comment()) && length < descriptionLength.least;
  });
  readonly canConfirm = computed(() => !this.config.showTextArea || (this.changed() && !this.isCommentTooShort()));

  protected onRatingChange(stars: number): void {
    this.rating.set(stars);
  }

  protected onClose(actionType: StarRatingV2ModalActionType): Promise<boolean> {
    const { skillId } = this.config;
    const result: SkillRatingModalResult = { skillId, rating: this.rating(), comment: this.comment(), actionType };
    return this.dismiss(result);
  }
}
