import { TestBed } from '@angular/core/testing';
import { firstValueFrom, from } from 'rxjs';
import type { Country } from '#core/common/places/country';
import { Once } from '#core/transport/once';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { CustomerContractSettingsService } from '../settings/customer-contract-settings-service';
import { filterLegacyActiveContracts } from './active-legacy-contracts';
import { AutobackupContractService } from './autobackup-contract-service';
import { BlanketContractService } from './blanket-contract-service';
import { SharedCustomerFreelanceContractsService } from './shared-customer-freelance-contracts-service';
import { SharedCustomerUnifiedContractsService } from './shared-customer-unified-contracts-service';

describe('contracts', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  const logIn = (id: number, country: Country) => Object.assign(roads.app, { candidate: { id, country } });
  const sent = (path: string) => roads.backend.expectOne(({ url }) => url === `http://host/v1/fr/${path}`);
  const bodyOf = (path: string) => JSON.parse(sent(path).request.body as string) as unknown;

  beforeEach(() => {
    roads = setUpRequestRoads();
    logIn(12, 'FR');
  });
  afterEach(() => roads.backend.verify());

  it('are read for days of the calendar, in France', async () => {
    const service = TestBed.inject(SharedCustomerUnifiedContractsService);
    const read = () =>
      service.getUnifiedCustomerContracts(7, new Date(2026, 4, 1, 0, 5), new Date(2026, 4, 15, 23, 55));
    const contracts = firstValueFrom(read());
    const request = sent('customers/7/contracts/components');
    expect(request.request.params.toString()).toBe('from=2026-05-01&to=2026-05-15');
    request.flush([
      { id: 3, contractType: 'FixedFreelance', contractDays: [{ id: 4, at: '2026-05-02', fee: 225 }] },
      { id: 5, contractType: 'LegacyJobDay' },
    ]);
    // Of temp work, which has another form, the calendar reads elsewhere.
    expect(await contracts).toMatchObject([{ id: 3, contractDays: [{ id: 4, at: new Date(2026, 4, 2), wage: 225 }] }]);

    logIn(12, 'BE');
    expect(await firstValueFrom(read(), { defaultValue: 'none' })).toBe('none');
  });

  it('change by the slots that somebody changed', async () => {
    const service = TestBed.inject(SharedCustomerFreelanceContractsService);
    const slot = { from: 540, to: 1020 };
    vi.spyOn(TestBed.inject(Once), 'create').mockImplementation(({ send }) => firstValueFrom(from(send())));
    void service.editCustomerContractDay(7, 4, { insertSlots: [slot], deleteSlots: [] });
    expect(bodyOf('customers/7/contracts/fixed/freelance/days/4/edit/request')).toEqual({ insertSlots: [slot] });

    const request = firstValueFrom(service.getFixedFreelanceContractDayEditRequestAsCandidate(12, 4));
    const slots = ['Delete', 'Insert', 'Other'].map((type, index) => ({ ...slot, type, slotId: index || null }));
    sent('candidates/12/contracts/fixed/freelance/days/4/edit/request').flush({ requestedOn: '2026-05-02', slots });
    expect(await request).toMatchObject({
      requestedOn: new Date(2026, 4, 2),
      slots: [{ type: 'delete', id: undefined }, { type: 'insert', id: 1 }, { type: 'unchanged' }],
    });
  });

  it('are offered to several people at once', async () => {
    const service = TestBed.inject(SharedCustomerFreelanceContractsService);
    const send = (ids: number[]) =>
      firstValueFrom(service.sendOfferToCandidates(7, ids, {} as never), { defaultValue: 'nobody' });
    const result = send([1, 2, 3]);
    const offers = roads.backend.match('http://host/v1/fr/customers/7/contracts/fixed/freelance');
    offers.forEach((offer) => offer.flush({ contractComponentId: 1 }));
    expect(offers).toHaveLength(3);
    expect(await result).toBeUndefined();
    expect(await send([])).toBe('nobody');
  });

  it('over a period may begin at any time unless somebody says when', () => {
    vi.useFakeTimers({ now: new Date('2031-05-01T10:00Z'), toFake: ['Date'] });
    const periodOf = (...period: Date[]) => {
      void TestBed.inject(BlanketContractService).getBlanketContractConfiguration(...period);
      const { params } = sent('customers/12/contracts/blanket/configuration/creation').request;
      return [params.get('from'), params.get('to')];
    };
    expect(periodOf()).toEqual(['2020-05-01T10:00:00.000Z', '2032-05-01T10:00:00.000Z']);
    expect(periodOf(new Date(2031, 5, 1), new Date(2031, 6, 1))).toEqual([
      '2031-05-31T22:00:00.000Z',
      '2031-06-30T22:00:00.000Z',
    ]);
    vi.useRealTimers();
  });

  it('can be taken over, on a school day with a reason', () => {
    const service = TestBed.inject(AutobackupContractService);
    service.acceptAutoBackupInvite(9).subscribe();
    expect(bodyOf('candidates/12/contracts/autobackup/9/accept')).toEqual({});
    service.acceptAutoBackupInvite(9, { candidateId: 13, schoolDayWorkReasonId: 3 }).subscribe();
    expect(bodyOf('candidates/13/contracts/autobackup/9/accept')).toEqual({ schoolDayWorkReason: 3 });
  });

  it.each<[Country, object, object | undefined]>([
    ['FR', { maxHoursPerCandidatePerYear: null }, { maxHoursPerCandidatePerYear: 0 }],
    ['FR', {}, undefined],
    ['BE', { maxHoursPerCandidatePerYear: 900 }, {}],
  ])('have settings in %s: %j is sent as %j', async (country, given, expected) => {
    const common = { receiveContractConfirmationReminder: true, isFasterInterestedFeedback: false, paidBreak: null };
    logIn(7, country);
    const service = TestBed.inject(CustomerContractSettingsService);
    const saved = firstValueFrom(service.putCustomerContractAdminSettings({ ...common, ...given }));
    if (!expected) return expect(saved).rejects.toThrow('Invalid settings');
    expect(bodyOf('customers/7/contracts/settings/admin')).toEqual({ ...common, ...expected });
  });

  it.each([
    ['LegacyBlanketInterim', undefined, 'Paid', true],
    ['LegacyFixedInterim', 'CancelRequest', 'RequestCancel', true],
    ['LegacyJobDay', 'Offered', 'Accepted', false],
    ['LegacyBlanketInterim', 'Accepted', 'Absent', false],
    ['FixedFreelance', 'Accepted', 'Accepted', false],
  ])('of the kind %s, negotiated as %s and now %s, count: %s', (contractType, negotiationStatus, status, counts) => {
    expect(filterLegacyActiveContracts([{ contractType, negotiationStatus, status }])).toHaveLength(counts ? 1 : 0);
  });
});
