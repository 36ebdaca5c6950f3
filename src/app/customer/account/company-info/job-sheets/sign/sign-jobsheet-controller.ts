import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import { RiskLevelId } from '#core/common/work/subfunction-kinds';
import type { JobSheet } from '#core/models/job-sheet';
import { BaseController } from '#core/pages/base-controller';
import { Once } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import { CustomerSubfunctionService } from '#domain/subfunctions/customer-subfunction-service';

/** What happens to an approved job sheet: the customer signs it, or says that a doctor has to see the people first. */
@Injectable({ providedIn: 'root' })
export class SignJobsheetController extends BaseController {
  private readonly customerSubfunctionService = inject(CustomerSubfunctionService);
  private readonly once = inject(Once);

  /** Only there the customer knows whether a doctor has to see the people first. */
  get enableSelectMo(): boolean {
    const { country } = this.customer;
    return country === Country.Belgium || country === Country.Germany;
  }

  getCustomerSubfunctionDetail = (subfunctionId: number) =>
    this.customerService.getCustomerSubfunctionDetail(subfunctionId);

  signJobsheet({ id, subfunction }: JobSheet, agreeTasksAreCorrect: boolean) {
    const sheet = { id, agreeTasksAreCorrect, isMedicalExaminationRequired: false };
    return this.once.change(
      ['signature', id],
      () => this.customerSubfunctionService.signCustomerSubfunction(sheet),
      async () => !!succeed(await this.getCustomerSubfunctionDetail(subfunction.id)).result.signedOn && done,
    );
  }

  /** The back office goes on from there. */
  updateRiskLevel({ id }: JobSheet) {
    return this.customerSubfunctionService.updateRiskLevel(id, RiskLevelId.MedicalExaminationRequired);
  }
}
