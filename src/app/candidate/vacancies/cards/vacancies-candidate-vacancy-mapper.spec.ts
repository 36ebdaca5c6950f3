import type { ApiCustomerSummary } from '#api/core/models/customers';
import type { SharedVacanciesCandidateInvite } from '#domain/vacancies/shared-vacancies-candidate-invites-service';
import {
  type EnrichedGroupedInvite,
  idsToDecline,
  VacanciesCandidateVacancyMapper as mapper,
} from './vacancies-candidate-vacancy-mapper';

const day = { id: 1, inviteId: 5, at: new Date(2026, 2, 7), slots: [], nett: 80, wage: 100 };
const invite: SharedVacanciesCandidateInvite = {
  id: 5,
  vacancyId: 123,
  customerId: 3,
  subfunctionId: 7,
  vacancyType: 'FixedInterim',
  address: { city: 'Leuven' },
  distance: 2,
  days: [day],
  wagePerHour: 15,
  nettPerHour: 13,
};
const customer: ApiCustomerSummary = {
  id: 3,
  cieName: 'Zon bv',
  commercialName: 'Brasserie Zon',
  logoUrl: null,
  showHourlyWage: false,
};
const row = (fields: Partial<SharedVacanciesCandidateInvite>, followed: number[] = []) => {
  const [temps, freelancers] = [[{ id: 7, name: 'Waiter' }], [{ id: 7, name: 'Barman' }]];
  const invites = [{ ...invite, ...fields }];
  return mapper.mapSharedVacanciesCandidateInvitesToVacanciesCandidateVacancies(
    invites,
    [customer],
    temps,
    freelancers,
    false,
    followed,
  )[0];
};

describe('VacanciesCandidateVacancyMapper', () => {
  it('looks for work under the kind of contract', () => {
    expect([row({}).name, row({ vacancyType: 'FixedFreelance' }).name]).toEqual(['Waiter', 'Barman']);
  });

  it('keeps the row of a customer that nobody knows', () => {
    const { commercialName, customerId, logoUrl, id } = row({ customerId: 4 });
    expect([id, commercialName, customerId, logoUrl]).toEqual([5, '', undefined, undefined]);
  });

  it('speaks of the hour where hours are still open, and tells what reaches the candidate', () => {
    expect([row({}).showHourlyWage, row({}).wagePerHour]).toEqual([false, 15]);
    const open = row({ vacancyType: 'AvailabilityInterim' });
    expect([open.showHourlyWage, open.wagePerHour]).toEqual([true, 13]);
  });

  it('gives a followed customer a heart, unless there is a contract at once', () => {
    expect([row({}, [3]).icon, row({ isInstantContract: true }, [3]).icon, row({}).icon]).toEqual([
      'heart',
      'none',
      'none',
    ]);
    expect(row({ isInstantContract: true }, [3]).isFavorite).toBe(true);
  });

  it('lets people decline all dates of a job day, which are invites of their own', () => {
    const days = [day, { ...day, inviteId: 6 }];
    const decline = (vacancyType: 'JobDay' | 'FixedInterim') =>
      idsToDecline(vacancyType, 5, row({ vacancyType, days }).schedule);
    expect([decline('JobDay'), decline('FixedInterim')]).toEqual([[5, 6], [5]]);
  });

  describe('for groups', () => {
    const single = { ...invite, isInstantContract: false, wagePerHour: 15, nettPerHour: 13, totalHours: 8 };
    const toCard = (fields: Partial<EnrichedGroupedInvite> = {}) => {
      const group: EnrichedGroupedInvite = {
        ...invite,
        hasMultipleInvites: true,
        contractType: 'Interim',
        city: 'Leuven',
        wage: 200,
        nett: 160,
        paidBreakType: null,
        vacancyWeight: 1,
        nrOfDays: 2,
        invites: [
          { ...single, vacancyWeight: 3 },
          { ...single, id: 6, vacancyWeight: 1, days: [day, day] },
        ],
        ...fields,
      };
      const map = mapper.mapSharedVacanciesCandidateGroupedInvitesToVacanciesCandidateGroupedVacancies;
      return map([group], false, [], 'https://host', 456, 'nl_BE')[0];
    };

    it('adds up all days, in the order of their weight', () => {
      expect(toCard().invites.map(({ id, totalWage }) => [id, totalWage])).toEqual([
        [6, 160],
        [5, 80],
      ]);
      expect(toCard({ vacancyType: 'FixedFreelance' }).invites[0].totalWage).toBe(200);
      expect(toCard({ vacancyType: 'AvailabilityInterim' }).invites[0].totalWage).toBeUndefined();
    });

    it('shares the first invite by a link that the app reads back', () => {
      expect(toCard().shareData!.shareUrl).toBe('https://host/nl_BE/appurl/job-123-456');
      expect(toCard({ vacancyType: 'FixedFreelance' }).shareData!.shareUrl).toContain('/vacancy-123-456');
      expect(toCard({ invites: [{ ...single, vacancyWeight: 1, days: [] }] }).shareData).toBeUndefined();
    });
  });
});
