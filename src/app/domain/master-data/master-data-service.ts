import { Injectable } from '@angular/core';
import { isSuccess } from '#core/common/wire/http-status';
import { MasterDataRequests } from '#core/common/wire/requests/master-data-requests';
import { BrxService } from '#core/transport/brx-service';
import type {
  CompanyType,
  DisallowedPattern,
  EducationLevel,
  ExternalService,
  IdCardType,
  JointCommitteeEntry,
  Licence,
  Motive,
  SchoolDayWorkReason,
  Workplace,
} from './master-data-lists';

/** The reference lists of the legacy road. A list that can't be had is empty. */
@Injectable({ providedIn: 'root' })
export class MasterDataService extends BrxService {
  static readonly url = 'masterdata';

  getCietypes(): Promise<CompanyType[]> {
    return this.handleArrayResponse(MasterDataRequests.Cietypes, 'cietypes');
  }

  getJointCommittees(country: string): Promise<JointCommitteeEntry[]> {
    return this.handleArrayResponse(MasterDataRequests.Jointcommittees, 'jointcommittees', { country });
  }

  /** Date texts. */
  getHolidays(year: readonly number[]): Promise<string[]> {
    return this.handleArrayResponse(MasterDataRequests.Holidays, 'holidays', { year });
  }

  /** Codes such as "fr_BE". */
  getTranslationLanguages(): Promise<string[]> {
    return this.handleArrayResponse(MasterDataRequests.Translationlanguages, 'languages');
  }

  /** The codes of the countries in which the product works. */
  getBRELLIXCountries(): Promise<string[]> {
    return this.handleArrayResponse(MasterDataRequests.Brellixcountries, 'countries');
  }

  async getEducations(): Promise<EducationLevel[]> {
    const educations = await this.handleArrayResponse<EducationLevel>(MasterDataRequests.Educations, 'educations');
    return educations.sort((first, second) => first.level - second.level);
  }

  /** Each with its code under both names, or with its number when it has no code. */
  async getLicenses(): Promise<Licence[]> {
    const licences = await this.handleArrayResponse<Licence>(MasterDataRequests.Licenses, 'licences');
    return licences.map((one) => ({ ...one, licence: one.licence || one.id, id: one.licence || one.id }));
  }

  getDisallowedPatterns(): Promise<DisallowedPattern[]> {
    const payload = { category: 'CHAT' };
    return this.handleArrayResponse(MasterDataRequests.Disallowedpatterns, 'disallowedpatterns', payload);
  }

  getMotives(): Promise<Motive[]> {
    return this.handleArrayResponse(MasterDataRequests.Motives, 'results');
  }

  getIdcardtypes(): Promise<IdCardType[]> {
    return this.handleArrayResponse(MasterDataRequests.Idcardtypes, 'results');
  }

  getCountryIdcardtypes(country: string): Promise<IdCardType[]> {
    return this.handleArrayResponse(MasterDataRequests.Idcardtypes, 'results', { country });
  }

  getWorkplaces(): Promise<Workplace[]> {
    return this.handleArrayResponse(MasterDataRequests.Workplaces, 'workplaces');
  }

  getExternalServices(): Promise<ExternalService[]> {
    return this.handleArrayResponse(MasterDataRequests.ExternalLmraServices, 'results');
  }

  getSchoolDayWorkReasons(): Promise<SchoolDayWorkReason[]> {
    return this.handleArrayResponse(MasterDataRequests.Schooldayworkreasons, 'schooldayworkreasons');
  }

  private async handleArrayResponse<T>(request: MasterDataRequests, field: string, payload = {}): Promise<T[]> {
    const answer = await this.post(MasterDataService.url, request, payload);
    return isSuccess(answer) ? ((answer[field] ?? []) as T[]) : [];
  }
}
