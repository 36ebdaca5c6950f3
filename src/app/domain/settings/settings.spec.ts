import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import type { Country } from '#core/common/places/country';
import { OperationNotOfferedError } from '#core/common/wire/operation-not-offered-error';
import { EventService } from '#core/events/event-service';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { CandidateContractSettingsService } from './candidate-contract-settings-service';
import { SharedCustomerOpeningHoursService } from './shared-customer-opening-hours-service';
import { SharedFeatureService } from './shared-feature-service';

const hours = { start: 480, stop: 1080 };

describe('settings', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  const logIn = (id: number, country: Country) => Object.assign(roads.app, { candidate: { id, country } });
  beforeEach(() => (roads = setUpRequestRoads()));

  it('of a candidate follow the person who uses the app now', async () => {
    const service = TestBed.inject(CandidateContractSettingsService);
    const read = () => firstValueFrom(service.getCandidateContractSettings(), { defaultValue: undefined });
    const { candidateContractSettingsEnableAutoBackup: enable } = service;

    logIn(12, 'BE');
    const settings = { autoBackup: { isEnabled: true, isEligible: true } };
    const first = read();
    roads.backend.expectOne('http://host/v1/fr/candidates/12/contracts/settings').flush(settings);
    expect(await first).toEqual(settings);

    logIn(15, null as never);
    void read();
    roads.backend.expectOne('http://host/v1/fr/candidates/15/contracts/settings').flush(settings);

    logIn(13, 'NL');
    expect(await read()).toBeUndefined();
    await expect(firstValueFrom(enable(13))).rejects.toBeInstanceOf(OperationNotOfferedError);

    logIn(14, 'FR');
    void firstValueFrom(enable(14));
    roads.backend.expectOne('http://host/v1/fr/candidates/14/contracts/settings/autobackup/enable').flush({});
    roads.backend.verify();
  });

  it('tell which features are on as soon as the flags are there', () => {
    const service = TestBed.inject(SharedFeatureService);
    const heard: unknown[] = [];
    service.isFeatureEnabled('tip').subscribe((isOn) => heard.push(isOn));
    for (const features of [{ wpf: true }, { wpf: true, tip: true }]) {
      roads.app.features = features;
      TestBed.inject(EventService).publish(AppEvent.featuresNewData);
    }
    expect(heard).toEqual([undefined, false, true]);
  });

  it.each([
    ['never told', { status: 404, statusText: 'Not Found' }, {}, undefined],
    ['empty', {}, {}, undefined],
    ['told', {}, { friday: hours }, expect.objectContaining({ monday: null, friday: hours })],
  ])('tell opening hours that were %s', async (_, how, week, known) => {
    Object.assign(roads.app, { customer: { id: 3, country: 'FR' }, candidate: undefined });
    const read = firstValueFrom(TestBed.inject(SharedCustomerOpeningHoursService).getKnownOpeningHours());
    roads.backend.expectOne('http://host/v1/fr/customers/3/openinghours').flush(week, how);
    expect(await read).toEqual(known);
  });
});
