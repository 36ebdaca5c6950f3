import { Customer } from '#core/models/customer';
import { Job } from '../jobs/job';
import {
  getBlanketFreelanceStableCreateReqBody,
  getBlanketFreelanceUnstableCreateReqBody,
  type BlanketFreelanceJob,
} from './freelance/blanket-freelance-request';
import { BlanketVacancyServerFormatMapper } from './blanket-vacancy-server-format-mapper';
import { toFixedFreelanceVacancyCreationData } from './freelance/fixed-freelance-job';
import { sanitizeMotive } from './motive';

const info = { startDate: '2026-03-08T23:00:00.000Z', endDate: '2026-06-01T22:00:00.000Z', nrOfPeopleNeeded: 2 };

describe('requests for vacancies', () => {
  const mapper = new BlanketVacancyServerFormatMapper();
  const customer = new Customer({ id: 7, subfunctions: [{ id: 11, customerSubfunctionId: 7011 }] });

  it('turn a job into regular work', () => {
    const fields = { subfunction: 11, sameloc: 'C', carpooltime: 30, locationId: 5, team: 0, languages: [{ id: '3' }] };
    const job = new Job({ ...fields, allowstudent: true, rgphstudent: 14, shouldbedriver: true }, customer);
    expect(mapper.mapJobAndBlanketInfoToCreateBlanketVacaServerFormat(job, info)).toMatchObject({
      address: { isCarpoolAddress: true, carpoolTime: 30, id: 5 },
      customerSubfunctionId: 7011,
      allowedStatutes: [{ statute: 'Student', requestedGrossPerHour: 14 }],
      team: null,
      shouldBeDriver: true,
      languageIds: [3],
      requiredPeople: 2,
      // On the same day wherever the candidate's phone is.
      from: '2026-03-09T11:00:00.000Z',
      candidateIds: [],
    });
  });

  it('keep the restrictions of a job that still holds letters', () => {
    const job = new Job({ shouldbedriver: 'N', allownormal: 'N', allowflex: 'N', allowstudent: 'Y' }, customer);
    expect(mapper.mapJobAndBlanketInfoToCreateBlanketVacaServerFormat(job, info)).toMatchObject({
      allowedStatutes: [{ statute: 'Student' }],
      shouldBeDriver: false,
    });
  });

  const replacement = { initials: 'AB', function: 'Waiter', expectedReturnDate: new Date(2026, 2, 29) };
  it.each([
    [1, { reasonId: 4, reasonDetails: 'Season' }],
    [3, { reasonDetails: 'Season' }],
    [9, {}],
    [
      2,
      {
        reasonId: 4,
        replacementInfo: {
          expectedReturnDate: '2026-03-29T11:00:00.000Z',
          functionToReplace: 'Waiter',
          initials: 'AB',
        },
      },
    ],
  ])('send with motive %i only what belongs to it', (motiveId, details) => {
    expect(sanitizeMotive(motiveId, 'Season', 4, replacement)).toEqual({ motiveId, ...details });
  });

  it('give each worked day of a freelancer its hours, and vehicles in the form of their address', () => {
    const parts = [{ start: 480, stop: 720, break: 0 }];
    const job: BlanketFreelanceJob = {
      days: [
        { dayOfWeek: 'monday', parts },
        { dayOfWeek: 'friday', parts: [] },
      ],
      vehicles: [{ vehicle: 'B', required: false }],
      start: info.startDate,
      end: info.endDate,
      hoursPerWeek: 4,
    };
    const slots = [{ from: 480, to: 720, break: null }];
    expect(getBlanketFreelanceStableCreateReqBody(job)).toMatchObject({
      roster: { monday: slots, tuesday: null, friday: null, sunday: null },
      vehicles: [{ type: 'B', required: false }],
      hoursPerWeek: 4,
    });
    expect(getBlanketFreelanceUnstableCreateReqBody(job).vehicles).toEqual([{ type: 'Bike', required: false }]);
  });

  it('ask for software only when a level was chosen, and for languages always', () => {
    const skills = [
      { id: '1', level: null },
      { id: 2, level: 'E' },
    ];
    const parts = [{ start: 480, stop: 720, break: 0 }];
    const body = toFixedFreelanceVacancyCreationData({
      software: skills,
      languages: skills,
      shifts: [{ at: '2026-03-09', parts, amountOfCandidates: 3 }],
    });
    expect(body).toMatchObject({
      software: [{ id: 2, level: 'Expert' }],
      languages: [
        { id: 1, level: 'Beginner' },
        { id: 2, level: 'Expert' },
      ],
      days: [{ numberOfPeople: 3, slots: [{ from: 480, to: 720, break: null }] }],
      applyToAllDays: false,
    });
  });
});
