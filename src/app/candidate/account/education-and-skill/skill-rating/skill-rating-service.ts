import { inject, Injectable } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import {
  SkillRatingModal,
  type SkillRatingModalConfig,
  type SkillRatingModalResult,
  StarRatingV2ModalActionType,
} from './skill-rating-modal';

interface Rateable {
  readonly id: number;
  readonly name: string;
  readonly score?: number;
}

type Given = Pick<SkillRatingModalConfig, 'ratingLabel'> & Partial<SkillRatingModalConfig>;

/** Asks candidates how good they are at something. */
@Injectable({ providedIn: 'root' })
export class SkillRatingService {
  private readonly modalService = inject(BrxModalService);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);

  /** Nothing if people leave without an answer. */
  async rate({ id, name, score = 0 }: Rateable, given: Given): Promise<SkillRatingModalResult | undefined> {
    const config: SkillRatingModalConfig = {
      skillId: id,
      rating: score,
      title: this.translateService.translate(
        'tk.account.educationandskills.ratingActionSheet.rateYourSubfunction.title',
        { subfunctionOrSkill: name },
      ),
      showDeleteButton: score > 0,
      deleteButtonText: this.translateService.translate('account.educationandskills.removeskill'),
      showTextArea: false,
      ...given,
    };
    const result = await this.modalService.openBottomModal<SkillRatingModalResult>(SkillRatingModal, { ...config });
    return result?.actionType === StarRatingV2ModalActionType.cancel ? undefined : result;
  }

  /** Lets people choose what they want to add, then asks for its stars. */
  async add<Item extends Rateable>(
    title: string,
    items: readonly Item[],
    given: Given,
  ): Promise<{ readonly item: Item; readonly result: SkillRatingModalResult } | undefined> {
    const { choice } = await this.selectorService.open(title, items, undefined, { showSearch: true });
    const item = items.find(({ id }) => id === choice?.id);
    const result = item && (await this.rate(item, given));
    return result && { item, result };
  }
}
