/*
 * Builds the cards from two catalogues once, when the module loads, and shows those of one kind as
 * buttons that are pressed or not. The choice comes in through `chosen`, is merged into the cards
 * by a computed, and a tap goes out through `toggle`. Nothing is remembered here, so a card looks
 * chosen only once the parent has passed a map with its type.
 */
import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Glyph } from '#design-system/icon/glyphs';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { equipmentCatalogue, vehicleCatalogue } from '#domain/equipment/catalogues';

export interface AccessoryCard {
  readonly type: string;
  readonly translationKey: string;
  /**
   * Vehicles have a glyph and equipment a picture; the template looks for the picture first.
   */
  readonly glyph?: Glyph;
  readonly picture?: string;
}

export type AccessoryKind = 'vehicles' | 'equipment';

/**
 * Both catalogues call it `icon`, but for equipment it is the name of an svg: 'apron' would become
 * 'assets/images/apron.svg'.
 */
export const accessoryCards: Readonly<Record<AccessoryKind, readonly AccessoryCard[]>> = {
  vehicles: vehicleCatalogue.map(({ icon: glyph, ...kind }) => ({ ...kind, glyph })),
  equipment: equipmentCatalogue.map(({ icon, ...kind }) => ({ ...kind, picture: `assets/images/${icon}.svg` })),
};

/** Vehicles or equipment as cards to tap. The screen decides what a tap does. */
@Component({
  selector: 'brx-accessory-cards',
  imports: [Icon, Picture, TranslatePipe],
  template: `
    @for (card of cards(); track card.type) {
      <button
        type="button"
        [class.chosen]="card.isChosen"
        [attr.aria-pressed]="card.isChosen"
        (click)="toggle.emit(card)"
      >
        <bxs-icon
          class="mark"
          [name]="card.isChosen ? 'circle-check' : 'circle'"
          [weight]="card.isChosen ? 'solid' : 'regular'"
        />
        @if (card.picture) {
          <bxs-picture [path]="card.picture" />
        } @else {
          <bxs-icon class="glyph" [name]="card.glyph" />
        }
        <strong>{{ card.translationKey | translate }}</strong>
        @if (card.note) {
          <small>{{ card.note | translate }}</small>
        }
      </button>
    }
  `,
  styleUrl: './accessory-cards.scss',
  host: { role: 'group', '[attr.aria-label]': 'label()' },
})
export class AccessoryCards {
  readonly kind = input.required<AccessoryKind>();
  /** Already translated: what is asked. */
  readonly label = input.required<string>();
  /** The types of the chosen cards, each with the key of what is said below its name. */
  readonly chosen = input.required<ReadonlyMap<string, string>>();
  /**
   * The tapped card, chosen or not: the parent has to work out the new choice.
   */
  readonly toggle = output<AccessoryCard>();

  /**
   * A changed choice needs a new map. One that is altered in place is still the same value to the
   * signal, and the cards wouldn't be worked out again.
   */
  protected readonly cards = computed(() =>
    accessoryCards[this.kind()].map((card) => ({
      ...card,
      isChosen: this.chosen().has(card.type),
      note: this.chosen().get(card.type),
    })),
  );
}
