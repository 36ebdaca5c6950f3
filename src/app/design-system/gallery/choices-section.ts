import { Component, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { Checkbox } from '../checkbox/checkbox';
import type { RadioGroupConfig } from '../radio-group/form-radio-group-component';
import { FormRadioGroupComponent } from '../radio-group/form-radio-group-component';
import { Slider } from '../slider/slider';
import { Toggle } from '../toggle/toggle';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-choices-section',
  imports: [Checkbox, FormRadioGroupComponent, FormsModule, Slider, Specimen, Toggle],
  template: `
    <bxs-specimen name="Switch" stacked>
      <bxs-toggle label="Every day the same hours" labelLeft spaceBetween [(ngModel)]="sameHours" />
      <bxs-toggle label="Special clothing" [value]="clothing()" (change)="clothing.set(!clothing())" />
      <bxs-toggle label="Small" size="small" [(ngModel)]="sameHours" />
      <bxs-toggle label="Locked" disabled [value]="true" />
    </bxs-specimen>
    <bxs-specimen name="Box to tick" stacked>
      <bxs-checkbox required [(value)]="terms">
        I have read the <a href="https://example.com">terms of this job</a> and I agree with them
      </bxs-checkbox>
      <bxs-checkbox
        text="Ich bestätige, dass meine Arbeitsunfähigkeitsbescheinigung vollständig und wahrheitsgemäß ist"
        [(value)]="terms"
      />
      <bxs-checkbox text="Locked" disabled [value]="true" />
    </bxs-specimen>
    <bxs-specimen name="One of a few" stacked>
      <tbx-form-radio-group [config]="reasons" />
      <tbx-form-radio-group [config]="answers" />
    </bxs-specimen>
    <bxs-specimen name="Slider" stacked>
      <bxs-slider
        [label]="'How far will you travel? ' + radius() + ' km'"
        [min]="5"
        [max]="50"
        [step]="5"
        [(ngModel)]="radius"
      />
    </bxs-specimen>
  `,
})
export class ChoicesSection {
  readonly sameHours = signal(true);
  readonly clothing = signal(false);
  readonly terms = signal<boolean | null>(false);
  readonly radius = signal(20);

  readonly reasons: RadioGroupConfig<string> = {
    name: 'reason',
    label: 'Why was there no work?',
    required: true,
    value: 'consent',
    options: [
      { value: 'consent', label: ' We agreed on it' },
      { value: 'noShow', label: ' Nobody came' },
      { value: 'other', label: ' Something else', disabled: true },
    ],
  };
  readonly answers: RadioGroupConfig<boolean> = {
    name: 'answer',
    inline: true,
    options: [
      { value: true, label: ' Yes' },
      { value: false, label: ' No' },
    ],
  };
}
