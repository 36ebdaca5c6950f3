import type { ApiApplication } from '#api/core/models/vacancies';
import { byJob, mapFreelanceOfferCard, mapWaitingForOfferInterimCard } from './application-cards';

const customer = { id: 3, cieName: 'Zon bv', commercialName: 'Zon', logoUrl: null, showHourlyWage: false };
const work = [{ id: 7, name: 'Waiter' }];
const on = (day: number, nett: number, fields: Partial<ApiApplication> = {}): ApiApplication => ({
  id: day,
  vacancyType: 'LegacyFixedInterim',
  customerId: 3,
  subfunctionId: 7,
  at: `2026-03-${day}`,
  parts: [{ start: 480, stop: 960 }],
  nett,
  ...fields,
});

describe('cards of applications', () => {
  it('put the days of a job in order and add up what they bring', () => {
    const card = mapWaitingForOfferInterimCard([on(12, 90), on(10, 80), on(11, 85)], [customer], work)!;
    expect([card.id, card.from.getDate(), card.to!.getDate()]).toEqual([10, 10, 12]);
    expect([card.wage, card.showShifts]).toEqual([{ type: 'nett', amount: 255 }, true]);
  });

  it('keep an offer apart from days of the same job that wait for a certificate', () => {
    const days = ['Frozen', 'Offered', 'Offered'].map((negotiationStatus, id) => ({ id, jobId: 5, negotiationStatus }));
    expect(byJob([...days, { id: 3, jobId: 6 }]).map((group) => group.map(({ id }) => id))).toEqual([[0], [1, 2], [3]]);
  });

  it('show no hours when the days differ, and no pay to volunteers', () => {
    const days = [on(10, 80, { target: 'Volunteer' }), on(11, 80, { parts: [] })];
    const card = mapWaitingForOfferInterimCard(days, [customer], work)!;
    expect([card.showShifts, card.wage]).toEqual([false, undefined]);
  });

  it('break a day’s pay down to the hour for customers who speak of hours', () => {
    const hourly = { ...customer, showHourlyWage: true };
    const card = mapWaitingForOfferInterimCard([on(10, 80), on(11, 80)], [hourly], work)!;
    expect(card.wage).toEqual({ type: 'nettPerHour', amount: 10 });
    // Work whose hours are still open comes with an hour's pay.
    const open = mapWaitingForOfferInterimCard(
      [on(10, 14.5, { vacancyType: 'LegacyAvailabilityVacancy' })],
      [hourly],
      work,
    )!;
    expect(open.wage).toEqual({ type: 'nettPerHour', amount: 14.5 });
  });

  it('are left out for temps whose customer or work is unknown, and stay for freelancers', () => {
    expect(mapWaitingForOfferInterimCard([on(10, 80)], [], work)).toBeUndefined();
    expect(mapWaitingForOfferInterimCard([on(10, 80)], [customer], [])).toBeUndefined();
    const days = [120, undefined, 130].map((wage) => ({ id: 1, at: '2026-03-10', slots: [], status: '', wage: wage! }));
    const offer = { id: 9, contractType: 'FixedFreelance', status: 'Offered', contractDays: days } as const;
    expect(mapFreelanceOfferCard(offer, [], [])).toMatchObject({ customerName: '-', wage: 250, type: 'offerReceived' });
    // Accepted, but the company has still to look at a certificate.
    expect(mapFreelanceOfferCard({ ...offer, status: 'Accepted' }, [], []).type).toBe('offerFrozen');
  });
});
