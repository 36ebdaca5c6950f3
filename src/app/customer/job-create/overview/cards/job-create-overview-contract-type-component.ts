import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import { vacancyTypePill } from '#core/view/vacancy-type-pill';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { OverviewSection } from '../overview-section';

/** Whether a vacancy is for temps or for freelancers. Only customers who hire both need to read it. */
@Component({
  selector: 'brx-job-create-overview-contract-type',
  imports: [OverviewSection, Pill, Row, TranslatePipe],
  template: `
    <brx-overview-section [heading]="'CreateJob.Contract' | translate">
      <div class="rows">
        <bxs-row still [name]="'CreateJob.ContractType' | translate">
          <bxs-pill end small variant="rectangle" [color]="kind().color" [selectable]="false">
            {{ kind().text | translate }}
          </bxs-pill>
        </bxs-row>
      </div>
    </brx-overview-section>
  `,
})
export class JobCreateOverviewContractTypeComponent {
  readonly contractType = input.required<CustomerContractType>();
  protected readonly kind = computed(() => vacancyTypePill(this.contractType()));
}
