import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

const styles: Record<string, string> = { Elite: 'elite', TopMatch: 'top-match', EITI: 'eiti' };

/** Why a customer should notice a candidate. */
@Component({
  selector: 'brx-highlight-badge',
  imports: [TranslatePipe],
  template: `{{ 'candidate-highlight.' + type() | translate }}`,
  styleUrl: './highlight-badge.scss',
  host: { '[class]': 'badgeColor()' },
})
export class HighlightBadge {
  readonly type = input.required<string>();
  readonly badgeColor = computed(() => styles[this.type()] ?? '');
}
