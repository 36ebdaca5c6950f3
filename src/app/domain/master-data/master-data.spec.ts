import { TestBed } from '@angular/core/testing';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { MasterDataController } from './master-data-controller';

const settle = () => new Promise((done) => setTimeout(done));

describe('master data', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  let masterData: MasterDataController;

  beforeEach(() => {
    sessionStorage.clear();
    roads = setUpRequestRoads();
    localStorage.setItem('FEATURE_VERSION', '1');
    masterData = TestBed.inject(MasterDataController);
  });

  /** Answers all requests that are open and gives their payloads. */
  async function answer(request: string, fields: object) {
    await settle();
    const sent = roads.backend.match(`http://host/${roads.app.getTranslationLanguage()}/masterdata/${request}`);
    const payloads = sent.map(({ request: { body } }) => JSON.parse(body as string) as object);
    sent.forEach((one) => one.flush({ status: 'OK', ...fields }));
    await settle();
    return payloads;
  }

  it('are asked for once, also by callers at the same time', async () => {
    const lists = Promise.all([masterData.getHolidays([2025]), masterData.getHolidays([2025, 2026])]);
    expect(await answer('holidays', { holidays: ['2025-12-25'] })).toMatchObject([{ year: [2025] }]);
    expect(await lists).toEqual([['2025-12-25'], ['2025-12-25']]);
    expect(await masterData.getHolidays([2026])).toEqual(['2025-12-25']);

    const forced = masterData.getHolidays([2026], true);
    expect(await answer('holidays', { holidays: ['2026-01-01'] })).toMatchObject([{ year: [2026] }]);
    expect(await forced).toEqual(['2026-01-01']);
    expect(await masterData.getHolidays([2025])).toEqual(['2026-01-01']);
  });

  it('are asked for again after an answer without a list', async () => {
    for (const fields of [{ status: 'NOK' }, { motives: [] }]) {
      const motives = masterData.getMotives();
      expect(await answer('motives', fields)).toHaveLength(1);
      expect(await motives).toEqual([]);
    }
  });

  it.each([
    ['a change of person', () => (roads.session.getUserId = () => 13)],
    ['a change of language', () => (roads.app.getTranslationLanguage = () => 'en_FR')],
    ['a log-off', () => TestBed.inject(EventService).publish(AppEvent.logout)],
  ])('are forgotten after %s', async (_, change) => {
    const read = () => masterData.getWorkplaces();
    const first = read();
    await answer('workplaces', { workplaces: [{ id: 1 }] });
    await first;
    change();
    const second = read();
    expect(await answer('workplaces', { workplaces: [{ id: 2 }] })).toHaveLength(1);
    expect(await second).toEqual([{ id: 2 }]);
  });

  it('come in the order and with the names that screens expect', async () => {
    const licences = masterData.getLicenses();
    const known = [
      { id: 7, licence: '' },
      { id: 7, licence: 'B' },
    ];
    await answer('licences', { licences: known });
    expect(await licences).toEqual([
      { id: 7, licence: 7 },
      { id: 'B', licence: 'B' },
    ]);

    const educations = masterData.getEducations();
    await answer('educations', { educations: [3, 1, 2].map((level) => ({ level })) });
    expect((await educations).map(({ level }) => level)).toEqual([1, 2, 3]);
  });

  it('are for France alone in the French brand, on each read', async () => {
    Object.assign(roads.app, { serves: () => true });
    const read = () => Promise.all([masterData.getTranslationLanguages(), masterData.getBRELLIXCountries()]);
    const all = [
      ['nl_BE', 'fr_FR', 'en_FR'],
      ['BE', 'FR'],
    ];
    const first = read();
    await answer('translationlanguages', { languages: all[0] });
    await answer('brellixcountries', { countries: all[1] });
    expect(await first).toEqual(all);
    Object.assign(roads.app, { serves: (country: string) => country === 'FR' });
    expect(await read()).toEqual([['fr_FR', 'en_FR'], ['FR']]);
  });
});
