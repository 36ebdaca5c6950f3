import { toInterimPlanningEntries } from './interim-planning-entry';

const planned = [{ start: 540, stop: 1020 }];
const confirmed = [{ start: 540, stop: 960 }];
const shift = {
  negotiationId: 7,
  at: '2026-03-10',
  parts: planned,
  plannedParts: planned,
  hasBreak: false,
  nett: 90,
  jobId: 3,
};
const contract = { id: 1, status: 'Accepted', customerId: 5 };

it.each([
  [
    'a shift that nobody has confirmed',
    { ...contract, ...shift, contractType: 'LegacyFixedInterim', confirmedParts: [] },
    { id: 7, jobType: 'N', hireStatus: 'Accepted', parts: planned, nett: 90, nettPerHour: 0, showHourlyWage: false },
  ],
  [
    'the days of regular work, also one of sickness, but none that was called off',
    {
      ...contract,
      contractType: 'LegacyBlanketInterim',
      feePerHour: 13.5,
      hires: [
        { ...shift, status: 'LegallyAbsent', confirmedParts: confirmed },
        { ...shift, negotiationId: 8, status: 'CancelledByCustomer' },
        { ...shift, negotiationId: 9 },
        { ...shift, negotiationId: 10, status: 'Ill', negotiationStatus: 'Ill' },
      ],
    },
    { id: 7, jobType: 'N', hireStatus: 'LegallyAbsent', parts: confirmed, nettPerHour: 13.5, showHourlyWage: true },
    { id: 9, hireStatus: 'Accepted', parts: planned },
    { id: 10, hireStatus: 'Ill', negoStatus: 'Ill' },
  ],
  ['a job day', { ...contract, ...shift, contractType: 'LegacyJobDay' }, { jobType: 'D', parts: planned }],
] as const)('plans %s', (_, component, ...expected) =>
  expect(toInterimPlanningEntries(component)).toMatchObject(expected),
);

it('leaves out what freelancers do', () =>
  expect(toInterimPlanningEntries({ ...contract, contractType: 'FixedFreelance' })).toEqual([]));
