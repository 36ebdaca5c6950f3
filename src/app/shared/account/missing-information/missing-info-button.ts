import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ProfileCompleteCard } from '#domain/profile/profile-completeness';
import { Alert } from '#design-system/alert/alert';
import { Icon } from '#design-system/icon/icon';

export type MissingInfoButtonConfig = ProfileCompleteCard;

/** Says that a profile misses something and leads there, or that somebody is checking it. */
@Component({
  selector: 'brx-missing-info-button',
  imports: [Alert, Icon, TranslatePipe],
  template: `
    @if (missingInfoButtonConfig(); as config) {
      @if (showPending()) {
        <bxs-alert type="warning" customIcon="fa-hourglass-half" [title]="config.title | translate">
          {{ config.subtitle | translate }}
        </bxs-alert>
      } @else {
        <button type="button">
          <span class="count">{{ config.missingInfoCount }}</span>
          <span class="words">
            <strong>{{ config.title | translate }}</strong>
            <span>{{ config.subtitle | translate }}</span>
          </span>
          <bxs-icon name="chevron-right" />
        </button>
      }
    }
  `,
  styleUrl: './missing-info-button.scss',
  host: { '(click)': 'onClick($event)' },
})
export class MissingInfoButtonComponent {
  readonly missingInfoButtonConfig = input<MissingInfoButtonConfig>();
  protected readonly showPending = computed(() => !!this.missingInfoButtonConfig()?.state.includes('PENDING'));

  protected onClick(tap: Event): void {
    const config = this.missingInfoButtonConfig();
    if (!config) return;
    tap.preventDefault();
    config.redirectFn();
  }
}
