import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Pill } from '#design-system/pill/pill';
import { PillColor } from '#design-system/pill/pill-types';

const badges: Record<string, { text: string; testId: string; color: PillColor }> = {
  Interim: { text: 'JobManage.interim.badge', testId: 'interimBadge', color: PillColor.TropicalBlue },
  Freelance: { text: 'tk.freelance', testId: 'freelanceBadge', color: PillColor.MimiPink },
};

@Component({
  selector: 'brx-vacancy-type-badge',
  imports: [Pill, TranslatePipe],
  template: `
    @if (badge(); as badge) {
      <bxs-pill [color]="badge.color" [attr.data-testid]="badge.testId">{{ badge.text | translate }}</bxs-pill>
    }
  `,
})
export class VacancyTypeBadge {
  readonly type = input<string | null>();
  protected readonly badge = computed(() => badges[this.type() ?? '']);
}
