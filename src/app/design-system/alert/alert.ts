import { Component, computed, inject, input } from '@angular/core';
import { BX_BXS_PLATFORM, BxsPlatform } from '../bxs-platform';

export type AlertType = 'info' | 'warning' | 'danger';

const icons: Record<AlertType, string> = {
  info: 'fa-circle-info',
  warning: 'fa-triangle-exclamation',
  danger: 'fa-circle-exclamation',
};

/** A message in the flow of a screen. Its edges are style properties: --alert-border and --alert-border-top. */
@Component({
  selector: 'bxs-alert',
  templateUrl: './alert.html',
  styleUrl: './alert.scss',
  host: { '[class]': 'look()', '[attr.title]': 'null', '[attr.role]': "type() === 'danger' ? 'alert' : null" },
})
export class Alert {
  readonly type = input<AlertType>();
  readonly title = input<string>();
  /** Class name of the pictogram that replaces the one of the type. */
  readonly customIcon = input<string>();
  readonly platform = input<BxsPlatform>(inject(BX_BXS_PLATFORM, { optional: true }) ?? BxsPlatform.Mobile);

  protected readonly icon = computed(() => {
    const type = this.type();
    return this.customIcon() || (type && icons[type]);
  });
  protected readonly look = computed(() => `${this.platform()} ${this.type() ?? 'neutral'}`);
}
