import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';

/** Something that needs attention, with the way to mend it behind an arrow. */
@Component({
  selector: 'brx-warning-message-box',
  imports: [Icon, TranslatePipe],
  template: `
    <bxs-icon name="triangle-exclamation" />
    <div>
      <strong>{{ title() }}</strong>
      @if (description()) {
        <p>{{ description() }}</p>
      }
    </div>
    @if (showArrow()) {
      <button type="button" [attr.aria-label]="'tk.open' | translate" (click)="arrowPressed.emit()">
        <bxs-icon name="chevron-right" />
      </button>
    }
  `,
  styleUrl: './warning-message-box.scss',
  host: { '[attr.title]': 'null' },
})
export class WarningMessageBox {
  readonly title = input('');
  readonly description = input('');
  readonly showArrow = input(false, { transform: booleanAttribute });
  readonly arrowPressed = output();
}
