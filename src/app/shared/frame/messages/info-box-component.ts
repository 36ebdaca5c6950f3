import { Component, computed, input } from '@angular/core';
import { Icon } from '#design-system/icon/icon';

const kinds = {
  instantContract: { titleColor: 'var(--accent)', backgroundColor: 'var(--accent-tint)', icon: 'bolt' },
  autoBackup: { titleColor: 'var(--success)', backgroundColor: 'var(--success-tint)', icon: 'arrows-rotate' },
  warning: { titleColor: 'var(--warning)', backgroundColor: 'var(--warning-tint)', icon: 'triangle-exclamation' },
} as const;

export interface InfoBoxConfig {
  readonly type: keyof typeof kinds;
  readonly title: string;
  readonly description?: string;
}

/** A coloured notice. */
@Component({
  selector: 'brx-info-box',
  imports: [Icon],
  template: `
    @if (kind(); as look) {
      <bxs-icon weight="solid" [name]="look.icon" [style.color]="look.titleColor" />
    }
    <div>
      <strong [style.color]="kind()?.titleColor">{{ config().title }}</strong>
      @if (config().description; as description) {
        <p>{{ description }}</p>
      }
    </div>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-3);
      padding: var(--space-3) var(--space-4);
      font-size: var(--text-s);
      border-top: 1px solid;
    }

    bxs-icon {
      font-size: var(--space-5);
    }

    p {
      margin: var(--space-1) 0 0;
      color: var(--ink);
    }
  `,
  host: { '[style.background]': 'kind()?.backgroundColor', '[style.border-color]': 'kind()?.titleColor' },
})
export class InfoBoxComponent {
  readonly config = input.required<InfoBoxConfig>();

  /** Older callers may name a kind that is gone. */
  protected readonly kind = computed<(typeof kinds)[keyof typeof kinds] | undefined>(() => kinds[this.config().type]);
}
