import { inject, Injectable } from '@angular/core';
import { EMPTY, throwError, type Observable } from 'rxjs';
import { ContractsBEApi } from '#api/be/contracts-be-api';
import { ContractsFRApi } from '#api/fr/contracts-fr-api';
import type {
  ApiAdminContractSettings,
  ApiAdminContractSettingsFR,
  ApiContractSettings,
  ApiContractSettingsFR,
} from '#api/fr/models/contracts';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { hasAutoBackup } from '../country/has-auto-backup';
import { onlyIn } from '../country/only-in';

/** The public transport is a French matter. */
export type CustomerContractSettings = ApiContractSettings &
  Partial<Pick<ApiContractSettingsFR, 'isPublicTransportAvailable'>>;

type CustomerContractAdminSettingsUpdateBE = ApiAdminContractSettings;
type CustomerContractAdminSettingsUpdateFR = ApiAdminContractSettings & {
  readonly maxHoursPerCandidatePerYear: number | null;
};

function isCustomerContractAdminSettingsUpdateBE(settings: object): settings is CustomerContractAdminSettingsUpdateBE {
  return 'receiveContractConfirmationReminder' in settings;
}

function isCustomerContractAdminSettingsUpdateFR(settings: object): settings is CustomerContractAdminSettingsUpdateFR {
  return 'maxHoursPerCandidatePerYear' in settings;
}

/** How the customer's contracts run. Only Belgium and France have such settings. */
@Injectable({ providedIn: 'root' })
export class CustomerContractSettingsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(ContractsBEApi);
  private readonly frenchApi = inject(ContractsFRApi);

  getCustomerContractSettings(): Observable<CustomerContractSettings> {
    return this.whereOffered(this.api.customerContractSettingsBEGet(this.self()));
  }

  updateAutoBackup(autoBackup: boolean): Observable<unknown> {
    const customerContractAutoBackupSettingRequest = { autoBackup };
    return this.whereOffered(
      this.api.customerContractSettingsBEUpdateAutoBackup({
        ...this.self(),
        customerContractAutoBackupSettingRequest,
      }),
    );
  }

  setAutoBackup(isOn: boolean): Observable<unknown> {
    return this.updateAutoBackup(isOn);
  }

  getCustomerContractAdminSettings(
    customerid = this.activeUser.id,
  ): Observable<ApiAdminContractSettings | ApiAdminContractSettingsFR> {
    return this.whereOffered(this.api.customerContractSettingsBEGetAdminSettings({ customerid }));
  }

  putCustomerContractAdminSettings(settings: object): Observable<unknown> {
    const isFrench = this.activeUser.country === Country.France;
    if (isFrench && isCustomerContractAdminSettingsUpdateFR(settings))
      return this.frenchApi.customerContractSettingsFRUpdateAdminSettings({
        ...this.self(),
        customerContractAdminSettingsRequestFR: {
          maxHoursPerCandidatePerYear: settings.maxHoursPerCandidatePerYear ?? 0,
          ...commonSettings(settings),
        },
      });
    if (!isFrench && isCustomerContractAdminSettingsUpdateBE(settings))
      return this.whereOffered(
        this.api.customerContractSettingsBEUpdateAdminSettings({
          ...this.self(),
          customerContractSettingsAdminRequestBE: commonSettings(settings),
        }),
      );
    return throwError(() => new Error('Invalid settings'));
  }

  putCustomerContractSettings(isPublicTransportAvailable: boolean): Observable<unknown> {
    const request = this.frenchApi.customerContractSettingsFRUpdate({
      ...this.self(),
      customerContractSettingsRequestFR: { isPublicTransportAvailable },
    });
    return onlyIn(Country.France, this.activeUser, request);
  }

  private self() {
    return { customerid: this.activeUser.id };
  }

  private whereOffered<T>(request: Observable<T>): Observable<T> {
    return hasAutoBackup(this.activeUser) ? request : EMPTY;
  }
}

function commonSettings(settings: ApiAdminContractSettings): ApiAdminContractSettings {
  const { receiveContractConfirmationReminder, isFasterInterestedFeedback, paidBreak } = settings;
  return { receiveContractConfirmationReminder, isFasterInterestedFeedback, paidBreak };
}
