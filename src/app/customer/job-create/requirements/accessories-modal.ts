import { Component, computed, input, linkedSignal, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../../design-system/button/button';
import type { Glyph } from '../../../design-system/icon/glyphs';
import { Icon } from '../../../design-system/icon/icon';
import { equipmentCatalogue, vehicleCatalogue } from '../../../domain/equipment/catalogues';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { accessoryTexts } from './accessory-texts';
import { RequirementModal } from './requirement-modal';
import { RequirementOptionsModalComponent } from './requirement-options-modal-component';

/** A vehicle or a piece of equipment that candidates must have, or better had. */
export interface Accessory {
  readonly type: string;
  readonly required: boolean;
}

interface Card {
  readonly type: string;
  readonly translationKey: string;
  readonly glyph?: Glyph;
  readonly picture?: string;
}

const cards: Readonly<Record<keyof typeof accessoryTexts, readonly Card[]>> = {
  vehicles: vehicleCatalogue.map(({ icon: glyph, ...kind }) => ({ ...kind, glyph })),
  equipment: equipmentCatalogue.map(({ icon, ...kind }) => ({ ...kind, picture: `assets/images/${icon}.svg` })),
};

/** What candidates have to bring. Closes with the chosen cards, in the order in which they stand. */
@Component({
  selector: 'brx-accessories-modal',
  imports: [Button, Icon, ScreenFrame, TranslatePipe],
  templateUrl: './accessories-modal.html',
  styleUrl: './accessories-modal.scss',
})
export class AccessoriesModal extends RequirementModal<readonly Accessory[]> {
  override readonly screenName = 'Job-accessories';
  readonly kind = input.required<keyof typeof accessoryTexts>();
  readonly chosen = input.required<readonly Accessory[]>();

  protected readonly texts = computed(() => accessoryTexts[this.kind()]);
  private readonly answers = linkedSignal(
    () => new Map<string, boolean>(this.chosen().map(({ type, required }) => [type, required])),
  );
  protected readonly cards = computed(() =>
    cards[this.kind()].map((card) => ({ ...card, required: this.answers().get(card.type) })),
  );
  protected readonly isChanged = signal(false);

  protected async toggle({ type, translationKey, required }: Card & { readonly required?: boolean }): Promise<void> {
    const given = { texts: this.texts(), name: translationKey };
    const answer =
      required === undefined
        ? await this.modals.openBottomModal<boolean>(RequirementOptionsModalComponent, given)
        : undefined;
    this.answers.update((before) => {
      const answers = new Map(before);
      if (answer === undefined) answers.delete(type);
      else answers.set(type, answer);
      return answers;
    });
    this.isChanged.set(true);
  }

  protected override result(): readonly Accessory[] {
    return this.cards().flatMap(({ type, required }) => (required === undefined ? [] : [{ type, required }]));
  }
}
