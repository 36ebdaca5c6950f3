import { Component, input, model } from '@angular/core';

export interface Choice<Value extends string | boolean = string> {
  /** Of the element, so that tests and labels find it. */
  readonly id: string;
  readonly value: Value;
  /** Already translated. */
  readonly label: string;
  /** Of the label, when it is not that of the app. */
  readonly lang?: string;
  readonly picture?: string;
}

/** One choice out of a few, each as large as a thumb. */
@Component({
  selector: 'brx-choice-list',
  template: `
    <fieldset>
      <legend>{{ legend() }}</legend>
      @for (choice of choices(); track choice.value) {
        <label>
          @if (choice.picture; as picture) {
            <img alt="" width="24" height="18" [src]="picture" />
          }
          <span [attr.lang]="choice.lang">{{ choice.label }}</span>
          <input
            type="radio"
            [id]="choice.id"
            [name]="name()"
            [value]="choice.value"
            [checked]="choice.value === chosen()"
            (change)="chosen.set(choice.value)"
          />
        </label>
      }
    </fieldset>
  `,
  styleUrls: [
    '../../design-system/form-control/choice.scss',
    '../../design-system/form-control/radio.scss',
    './choice-list.scss',
  ],
})
export class ChoiceList<Value extends string | boolean> {
  readonly name = input.required<string>();
  /** What the choice is about, for those who don't see the screen. */
  readonly legend = input.required<string>();
  readonly choices = input.required<readonly Choice<Value>[]>();
  readonly chosen = model<Value | null>();
}
