import { Component, computed, inject, input, output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { Customer } from '#core/models/customer';
import type { CustomerSafety } from '#core/models/customer-record';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { NumberInput } from '#design-system/number-input/number-input';
import { Row } from '#design-system/row/row';
import type { ExternalService } from '#domain/master-data/master-data-lists';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { isExternalServiceMissing, needsPreventionAdvisor, preventionAdvisors } from './staff-safety';

/** How many people a company has, and who looks after their safety. */
@Component({
  selector: 'brx-staff-safety',
  imports: [FormsModule, Label, NumberInput, Row, TranslatePipe],
  template: `
    <section class="card">
      <bxs-number-input
        required
        [label]="'company.totalworkingpeople' | translate"
        [max]="999999"
        [ngModel]="safety().totalWorkingPeople ?? 0"
        (ngModelChange)="changePeople($event)"
      />
    </section>
    @if (needsAdvisor() || externalServices().length) {
      <div class="rows">
        @if (needsAdvisor()) {
          <bxs-row [name]="'company.preventionAdvisorId' | translate" (open)="openSelectorPreventionAdvisor()">
            {{ advisor()?.name ?? 'company.choose' | translate }}
          </bxs-row>
        }
        @if (externalServices().length) {
          <bxs-row [name]="'company.externalService' | translate" (open)="openSelectorExternalService()">
            {{ service()?.name ?? ('company.choose' | translate) }}
          </bxs-row>
        }
      </div>
    }
    @if (isServiceMissing()) {
      <bxs-label role="alert" icon="circle-exclamation" status="danger">
        {{ 'company.missingExternalService' | translate }}
      </bxs-label>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class StaffSafetySection {
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);
  readonly customer = input.required<Customer>();
  readonly externalServices = input.required<readonly ExternalService[]>();
  readonly changed = output<Partial<Customer>>();

  protected readonly safety = computed(() => this.customer().lmra ?? {});
  protected readonly needsAdvisor = computed(() => needsPreventionAdvisor(this.customer()));
  protected readonly isServiceMissing = computed(() => isExternalServiceMissing(this.customer()));
  protected readonly advisor = computed(() => {
    const chosen = Number(this.safety().preventionAdvisorId);
    return preventionAdvisors.find(({ value }) => value === chosen);
  });
  protected readonly service = computed(() =>
    this.externalServices().find(({ id }) => id === Number(this.safety().externalServiceId)),
  );

  protected changePeople(totalWorkingPeople: number): void {
    if (totalWorkingPeople !== Number(this.safety().totalWorkingPeople ?? 0)) this.change({ totalWorkingPeople });
  }

  protected async openSelectorPreventionAdvisor(): Promise<void> {
    const title = this.translateService.translate('company.preventionAdvisorId');
    const options = { translateName: true };
    const { choice } = await this.selectorService.open(title, preventionAdvisors, this.advisor()?.value, options);
    if (choice) this.change({ preventionAdvisorId: choice.value });
  }

  protected async openSelectorExternalService(): Promise<void> {
    const title = this.translateService.translate('company.externalService');
    const { choice } = await this.selectorService.open(title, this.externalServices(), this.service()?.id);
    if (choice) this.change({ externalServiceId: choice.id });
  }

  private change(fields: CustomerSafety): void {
    this.changed.emit({ lmra: { ...this.safety(), ...fields } });
  }
}
