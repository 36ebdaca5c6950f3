import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';
import type { ServerMessage } from './server-messages-service';

@Component({
  selector: 'brx-custom-message',
  imports: [Icon, TranslatePipe],
  template: `
    <div class="words">
      @if (message().title; as title) {
        <h2>{{ title }}</h2>
      }
      <span>{{ message().text }}</span>
    </div>
    @if (closable()) {
      <button type="button" [attr.aria-label]="'tk.close' | translate" (click)="closeClicked.emit(message())">
        <bxs-icon name="xmark" />
      </button>
    }
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
      align-items: start;
      padding: var(--space-3) var(--space-4);
      background: var(--accent-tint);
      border-radius: var(--radius-m);
    }
    .words {
      display: grid;
      flex: 1;
    }
    h2 {
      margin: 0;
      font-size: inherit;
    }
    button {
      width: var(--touch);
      height: var(--touch);
      margin: calc(-1 * var(--space-2)) calc(-1 * var(--space-3)) calc(-1 * var(--space-2)) 0;
      font-size: var(--text-l);
      color: var(--ink-soft);
      cursor: pointer;
      background: none;
      border: 0;
    }
  `,
})
export class CustomMessageComponent {
  readonly message = input.required<ServerMessage>();
  readonly closable = input(true);
  readonly closeClicked = output<ServerMessage>();
}
