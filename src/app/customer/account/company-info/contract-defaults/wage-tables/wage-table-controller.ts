import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import { JointCommitteeService, type WageTable } from '#domain/master-data/joint-committee-service';
import { CallNumberService } from '#shared/phone/call-number-service';

/** The wage tables of joint committees. In Germany customers choose one themselves. */
@Injectable({ providedIn: 'root' })
export class WageTableController extends BaseController {
  private readonly callNumberService = inject(CallNumberService);
  private readonly jointCommitteeService = inject(JointCommitteeService);

  shouldHandleWageTable(): boolean {
    return this.customer.country === Country.Germany;
  }

  async getWageTables(jcId: number): Promise<readonly WageTable[]> {
    return succeed(await this.jointCommitteeService.getWageTables(jcId)).results;
  }

  callBrellixGermany(): Promise<void> {
    return this.callNumberService.callNumberViaTranslationKey('general.brellixgermanyphonenumber');
  }
}
