import { inject, Injectable } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { SessionCacheKey, SessionStorageKey } from '#core/common/app/storage-keys';
import { readFlags } from '#core/common/wire/wire-flags';
import { EventService } from '#core/events/event-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { MasterDataService } from './master-data-service';
import { SessionCacheStore } from './session-cache-store';

type ListName = Exclude<keyof typeof SessionCacheKey, 'inviteOrigin'>;

/**
 * The reference lists, each fetched once for a person and a language. A store knows no arguments: later calls with
 * others get the same list unless they force the request.
 */
@Injectable({ providedIn: 'root' })
export class MasterDataController {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly masterDataService = inject(MasterDataService);

  readonly stores = makeStores();

  constructor() {
    inject(EventService).subscribe(AppEvent.logout, () => this.clear());
  }

  getCietypes(forceRequest = false) {
    return this.read('cieTypes', () => this.masterDataService.getCietypes(), forceRequest);
  }

  /** The list is stored as it came, with letters. */
  async getJointCommittees(country: string, forceRequest = false) {
    const fetch = () => this.masterDataService.getJointCommittees(country);
    const committees = await this.read('jointCommittees', fetch, forceRequest);
    return readFlags(committees, ['ispcwhite', 'ispcblue', 'hasecocheque']);
  }

  getHolidays(year: readonly number[], forceRequest = false) {
    return this.read('holidays', () => this.masterDataService.getHolidays(year), forceRequest);
  }

  async getTranslationLanguages(forceRequest = false) {
    const fetch = () => this.masterDataService.getTranslationLanguages();
    const languages = await this.read('translationLanguages', fetch, forceRequest);
    return languages.filter((code) => this.brxApp.serves(code.split('_')[1]));
  }

  async getBRELLIXCountries(forceRequest = false) {
    const fetch = () => this.masterDataService.getBRELLIXCountries();
    const countries = await this.read('brellixCountries', fetch, forceRequest);
    return countries.filter((code) => this.brxApp.serves(code));
  }

  getEducations(forceRequest = false) {
    return this.read('educations', () => this.masterDataService.getEducations(), forceRequest);
  }

  getLicenses(forceRequest = false) {
    return this.read('licenses', () => this.masterDataService.getLicenses(), forceRequest);
  }

  getDisallowedPatterns(forceRequest = false) {
    return this.read('disallowedPatterns', () => this.masterDataService.getDisallowedPatterns(), forceRequest);
  }

  getMotives(forceRequest = false) {
    return this.read('motives', () => this.masterDataService.getMotives(), forceRequest);
  }

  getIdcardtypes(forceRequest = false) {
    return this.read('idcardTypes', () => this.masterDataService.getIdcardtypes(), forceRequest);
  }

  getCountryIdcardtypes(country: string, forceRequest = false) {
    return this.read('countryIdcardTypes', () => this.masterDataService.getCountryIdcardtypes(country), forceRequest);
  }

  getWorkplaces(forceRequest = false) {
    return this.read('workplaces', () => this.masterDataService.getWorkplaces(), forceRequest);
  }

  getExternalServices(forceRequest = false) {
    return this.read('externalServices', () => this.masterDataService.getExternalServices(), forceRequest);
  }

  getSchoolDayWorkReasons(forceRequest = false) {
    return this.read('schoolDayWorkReasons', () => this.masterDataService.getSchoolDayWorkReasons(), forceRequest);
  }

  private read<T>(name: ListName, fetch: () => Promise<T[]>, forceRequest: boolean): Promise<T[]> {
    this.forgetListsOfOthers();
    return this.stores[name].get(fetch, { forceRequest }) as Promise<T[]>;
  }

  /** Not each log-off or change of language announces itself, and session storage outlives the page. */
  private forgetListsOfOthers(): void {
    const reader = `${this.authenticationService.getUserId()} ${this.brxApp.getTranslationLanguage()}`;
    if (sessionStorage.getItem(SessionStorageKey.masterDataReader) === reader) return;
    this.clear();
    sessionStorage.setItem(SessionStorageKey.masterDataReader, reader);
  }

  private clear(): void {
    for (const store of Object.values(this.stores)) store.clearSession();
  }
}

function makeStores(): Readonly<Record<ListName, SessionCacheStore<unknown[]>>> {
  const { inviteOrigin: _, ...lists } = SessionCacheKey;
  const stores = Object.entries(lists).map(([name, key]) => [name, new SessionCacheStore<unknown[]>(key)]);
  return Object.fromEntries(stores) as Record<ListName, SessionCacheStore<unknown[]>>;
}
