import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CountryFlag } from '#design-system/country-flag/country-flag';
import { Icon } from '#design-system/icon/icon';

/** An answer that is chosen from a list on a screen of its own. */
@Component({
  selector: 'brx-choice-row',
  imports: [CountryFlag, Icon, TranslatePipe],
  template: `
    <span class="label" [id]="buttonId() + '-label'">{{ label() }}</span>
    <button
      type="button"
      [id]="buttonId()"
      [attr.aria-describedby]="buttonId() + '-label'"
      [disabled]="disabled()"
      (click)="pressed.emit()"
    >
      @if (country(); as code) {
        <bxs-country-flag source="image" [code]="code" />
      }
      <span>{{ text() || ('register.choose' | translate) }}</span>
      <bxs-icon name="chevron-right" />
    </button>
  `,
  styleUrl: './choice-row.scss',
})
export class ChoiceRow {
  readonly buttonId = input.required<string>();
  /** Already translated, like the text. */
  readonly label = input.required<string>();
  readonly text = input<string>();
  /** Its flag stands before the text. */
  readonly country = input<string>();
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly pressed = output();
}
