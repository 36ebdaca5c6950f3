import { judgeWorklog, toWorklog, type WorklogAnswers } from './worklog-state';

const belgian = { code: 'BE', name: 'Belgium', eea: true };
const turk = { code: 'TR', name: 'Türkiye', eea: false };
const answers = (given: Partial<WorklogAnswers>): WorklogAnswers => ({
  brellixOnlyEmployer: false,
  amountWorked: 0,
  amountWorkPlannedNextWeek: 0,
  ...given,
});

it.each([
  { name: 'an EEA national below 70 days', nationality: belgian, amountWorked: 69, reached: false, hours: false },
  { name: 'an EEA national with 70 days', nationality: belgian, amountWorked: 70, reached: true, hours: true },
  { name: 'others below 240 half days', nationality: turk, amountWorked: 239, reached: false, hours: false },
  {
    name: 'others with 240 half days',
    nationality: turk,
    amountWorked: 240,
    reached: true,
    hours: false,
    warned: true,
  },
])('knows the limit of $name', ({ nationality, amountWorked, reached, hours, warned = false }) => {
  expect(judgeWorklog(answers({ nationality, amountWorked }), 'worklog')).toMatchObject({
    hasReachedThreshold: reached,
    asksPlannedHours: hours,
    showWarning: warned,
    isValid: true,
  });
});

it('sends only what was asked', () => {
  const onlyHere = answers({ nationality: turk, brellixOnlyEmployer: true, amountWorked: 5, intention: false });
  expect(toWorklog(onlyHere, 'intention')).toEqual({
    nationality: 'TR',
    isBrellixOnlyEmployer: true,
    intention: false,
  });
  const elsewhere = answers({ nationality: belgian, amountWorked: 70, amountWorkPlannedNextWeek: 8 });
  expect(toWorklog(elsewhere, 'worklog')).toEqual({
    nationality: 'BE',
    isBrellixOnlyEmployer: false,
    intention: true,
    counterOthers: 70,
    hoursPlannedNextWeek: 8,
  });
});
