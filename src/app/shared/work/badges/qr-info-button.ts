import { booleanAttribute, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';

/** The way to the page that explains the QR code. The parent listens for the tap and opens it. */
@Component({
  selector: 'brx-qr-info-button',
  imports: [Icon, TranslatePipe],
  template: `
    <button type="button" [attr.aria-label]="'qr.info' | translate">
      <bxs-icon name="qrcode" />
      @if (showInfoIcon()) {
        <bxs-icon class="info" name="circle-info" weight="solid" />
      }
    </button>
  `,
  styles: `
    button {
      position: relative;
      width: var(--touch);
      height: var(--touch);
      padding: 0;
      font-size: var(--text-xl);
      color: var(--ink);
      cursor: pointer;
      background: var(--card);
      border: 1px solid var(--line);
      border-radius: var(--radius-m);
    }

    .info {
      position: absolute;
      top: var(--space-1);
      right: var(--space-1);
      font-size: var(--text-s);
      color: var(--accent);
    }
  `,
})
export class QrInfoButton {
  readonly showInfoIcon = input(false, { transform: booleanAttribute });
}
