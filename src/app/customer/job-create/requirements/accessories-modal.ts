import { Component, computed, input, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { type AccessoryCard, AccessoryCards, accessoryCards } from '#shared/forms/accessory-cards/accessory-cards';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { accessoryTexts } from './accessory-texts';
import { RequirementModal } from './requirement-modal';
import { RequirementOptionsModalComponent } from './requirement-options-modal-component';

/** A vehicle or a piece of equipment that candidates must have, or better had. */
export interface Accessory<Type extends string = string> {
  readonly type: Type;
  readonly required: boolean;
}

/** What candidates have to bring. Closes with the chosen cards, in the order in which they stand. */
@Component({
  selector: 'brx-accessories-modal',
  imports: [AccessoryCards, Button, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="texts().title | translate">
      <h2>{{ texts().choose | translate }}</h2>
      <p class="soft">{{ texts().description | translate }}</p>
      <brx-accessory-cards
        [kind]="kind()"
        [label]="texts().choose | translate"
        [chosen]="notes()"
        (toggle)="toggle($event)"
      />
      <bxs-button footer expand="block" (click)="goBack()">{{ 'tk.next' | translate }}</bxs-button>
    </brx-screen>
  `,
})
export class AccessoriesModal extends RequirementModal<readonly Accessory[]> {
  override readonly screenName = 'Job-accessories';
  readonly kind = input.required<keyof typeof accessoryTexts>();
  readonly chosen = input.required<readonly Accessory[]>();

  protected readonly texts = computed(() => accessoryTexts[this.kind()]);
  private readonly answers = linkedSignal(
    () => new Map<string, boolean>(this.chosen().map(({ type, required }) => [type, required])),
  );
  protected readonly notes = computed(
    () =>
      new Map(
        [...this.answers()].map(([type, required]) => [
          type,
          `CreateJob.candidateRequirement.accessories.${required ? 'required' : 'preferred'}`,
        ]),
      ),
  );

  protected async toggle({ type, translationKey }: AccessoryCard): Promise<void> {
    const given = { texts: this.texts(), name: translationKey };
    const answer = this.answers().has(type)
      ? undefined
      : await this.modals.openBottomModal<boolean>(RequirementOptionsModalComponent, given);
    this.answers.update((before) => {
      const answers = new Map(before);
      if (answer === undefined) answers.delete(type);
      else answers.set(type, answer);
      return answers;
    });
  }

  protected override result(): readonly Accessory[] {
    return accessoryCards[this.kind()].flatMap(({ type }) => {
      const required = this.answers().get(type);
      return required === undefined ? [] : [{ type, required }];
    });
  }
}
