import { Component } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Dropdown } from '../dropdown/dropdown';
import { Label } from '../label/label';
import { NumberInput } from '../number-input/number-input';
import { RichTextInput } from '../rich-text-input/rich-text-input';
import { TextInput } from '../text-input/text-input';
import { Textarea } from '../textarea/textarea';
import { TimeInput } from '../time-input/time-input';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-fields-section',
  imports: [Dropdown, Label, NumberInput, ReactiveFormsModule, RichTextInput, Specimen, TextInput, Textarea, TimeInput],
  templateUrl: './fields-section.html',
  styles: `
    .times {
      display: grid;
      grid-template-columns: repeat(3, 1fr);
      gap: var(--space-2);
    }
  `,
})
export class FieldsSection {
  readonly city = new FormControl('Gent');
  readonly locked = new FormControl({ value: 'Antwerpen', disabled: true });
  readonly search = new FormControl('');
  readonly remark = new FormControl('De klant vroeg om vroeger te beginnen.');
  readonly expense = new FormControl(0);
  readonly people = new FormControl(2);
  readonly start = new FormControl('17:00');
  readonly end = new FormControl('23:30');
  readonly break = new FormControl('');
  readonly language = new FormControl(null);
  readonly wanted = new FormControl(null);

  readonly languages = [
    [
      { label: 'Nederlands', tag: 'NL' },
      { label: 'Français', tag: 'FR' },
      { label: 'Deutsch', tag: 'DE' },
    ],
    [{ label: 'English', tag: 'EN' }, { label: 'Esperanto', disabled: true }, { label: 'Langue des signes' }],
  ];
}
