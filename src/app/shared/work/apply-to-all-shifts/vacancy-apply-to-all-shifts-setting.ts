import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_CURRENT_APP } from '#core/app-context/app-defaults';
import { componentSizeForApp } from '#core/common/app/app-kind';
import { AddBEMModifier } from '#core/view/add-bem-modifier';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';

/** Offers to let freelancers choose single days of a vacancy. */
@Component({
  selector: 'brx-vacancy-apply-to-all-shifts-setting',
  imports: [AddBEMModifier, Button, Icon, TranslatePipe],
  template: `
    <section [class]="'vacancy-restrictions' | addBEMModifier: size">
      <bxs-icon name="radar" />
      <div class="text">
        <h3>{{ 'tk.vacancies.freelance.applyAllDays.title' | translate }}</h3>
        <p>{{ 'tk.vacancies.freelance.applyAllDays.description' | translate }}</p>
      </div>
      @if (hasRestrictions()) {
        <bxs-button secondary outline small [loading]="loading()" (click)="disableRestrictions.emit()">
          {{ 'tk.vacancies.freelance.applyAllDays.disable' | translate }}
        </bxs-button>
      } @else {
        <strong role="status">
          <bxs-icon name="check" /> {{ 'tk.vacancies.freelance.applyAllDays.disabled' | translate }}
        </strong>
      }
    </section>
  `,
  styleUrl: './vacancy-apply-to-all-shifts-setting.scss',
})
export class VacancyApplyToAllShiftsSetting {
  protected readonly size = componentSizeForApp(inject(BX_CURRENT_APP));

  readonly hasRestrictions = input(false, { transform: booleanAttribute });
  /** The change is on its way. */
  readonly loading = input(false, { transform: booleanAttribute });
  readonly disableRestrictions = output();
}
