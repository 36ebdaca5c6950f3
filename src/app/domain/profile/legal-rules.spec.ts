/*
 * Checks the legal rules of a profile against tables of input and expected result: work status,
 * hours, French intentions, German taxes and repeated requests for flexible hours. The rules get
 * what the cases vary as arguments, even today's date, so the cases need no mocks and share no
 * state.
 */
import { CandidateStatute, MaritalStatuses } from '#core/common/work/candidate-kinds';
import { mayRequestFlexibleContract } from './flexible-contract';
import { type FrenchIntentions, planIntentions } from './french-intentions';
import { isAnsweredBy, readHours, toStatute, toStatuteAnswers } from './statute-answers';
import { findTaxFaults, withChildren, withTaxDefaults } from './tax-rules';

describe('The work status', () => {
  const { Student, StudentHoursNoMed, StudentNoHours, StudentNoHoursNoMed, Flex, FlexNoAgree } = CandidateStatute;
  // Each letter is turned into answers and back. Hours that are undefined differ from 0: the last
  // row has to stay Student, not become StudentNoHours.
  it.each([
    { letter: Student, hours: 12 },
    { letter: StudentHoursNoMed, hours: 12 },
    { letter: StudentNoHours, hours: 0 },
    { letter: StudentNoHoursNoMed, hours: 0 },
    { letter: Flex, hours: 0 },
    { letter: FlexNoAgree, hours: 0 },
    { letter: Student, hours: undefined },
  ])('is $letter again for whoever has $hours hours and answers as before', ({ letter, hours }) => {
    expect(toStatute(toStatuteAnswers(letter), hours)).toBe(letter);
  });

  it('stays that of a working student until something is answered in another way', () => {
    const answers = toStatuteAnswers(CandidateStatute.WorkStudent);
    expect(answers.isStudent).toBe(true);
    expect(isAnsweredBy(CandidateStatute.WorkStudent, answers)).toBe(true);
    expect(isAnsweredBy(CandidateStatute.WorkStudent, { ...answers, formOK: true })).toBe(false);
  });

  // Comma and point both separate decimals, and what can't be read gives NaN. toBe compares with
  // Object.is, so NaN matches NaN here, which === would deny.
  it.each([
    ['600', 600],
    ['12.5', 12.5],
    ['0,25', 0.25],
    ['', NaN],
    ['1234', NaN],
    ['12.12345', NaN],
    ['-1', NaN],
  ])('reads the hours "%s" as %d', (text, hours) => expect(readHours(text)).toBe(hours));
});

describe('French intentions', () => {
  const both = (interimIntent: FrenchIntentions['interimIntent'], freelanceIntent: 'enable' | 'disable') => ({
    interimIntent,
    freelanceIntent,
  });
  // toEqual also compares the order. Whoever swaps one kind of work for the other gets the new one
  // switched on before the old one goes off, so no step leaves them with neither.
  it.each([
    { from: both('normal', 'disable'), to: both('disable', 'enable'), steps: ['freelanceOn', 'interimOff'] },
    { from: both('disable', 'disable'), to: both('student', 'enable'), steps: ['freelanceOn', 'interimOn', 'student'] },
    { from: both('student', 'disable'), to: both('normal', 'disable'), steps: ['regular'] },
    { from: both('disable', 'enable'), to: both('normal', 'disable'), steps: ['regular', 'interimOn', 'freelanceOff'] },
    { from: both('disable', 'disable'), to: both(undefined, 'disable'), steps: [] },
  ])('change in the order $steps', ({ from, to, steps }) => expect(planIntentions(from, to)).toEqual(steps));
});

describe('German taxes', () => {
  // The official number never exceeds the new number of children: 2 of 3 becomes 1 when one child
  // is left. It follows from 0 to 3 only where there were no children before.
  it.each([
    { children: 0, official: 0, next: 3, expected: 3 },
    { children: 3, official: 2, next: 1, expected: 1 },
    { children: 1, official: 1, next: 4, expected: 1 },
    { children: 2, official: 0, next: 2, expected: 0 },
    { children: 2, official: 0, next: 3, expected: 0 },
  ])('knows $expected of $next children after $official of $children', ({ children, official, next, expected }) => {
    const info = withTaxDefaults({ children, officialChildren: official }, true);
    expect(withChildren(info, next).officialChildren).toBe(expected);
  });

  it('keeps somebody who belongs to no church out of one', () => {
    expect(withTaxDefaults({ church: 'none' }, true).church).toBe('none');
    expect(withTaxDefaults({}, true).church).toBeUndefined();
    expect(withTaxDefaults({}, false).church).toBe('none');
  });

  it('refuses tax class 1 to those who live in a marriage or registered partnership', () => {
    const isRefused = (maritalStatus: MaritalStatuses) =>
      findTaxFaults(withTaxDefaults({ maritalStatus, children: 2, taxBracket: 1 }, true)).invalidTaxMaritalCombination;
    // Going through all values of the enum also proves that every other status is accepted, and a
    // status added later is tested too.
    expect(Object.values(MaritalStatuses).filter(isRefused)).toEqual(['M', 'C']);
  });
});

// The first two rows are one day apart and hold the limit: 28 February is too early after 31
// January, 1 March is not.
it.each([
  ['2026-01-31', '2026-02-28', false],
  ['2026-01-31', '2026-03-01', true],
  ['2025-12-01', '2026-02-01', true],
  [null, '2026-02-01', true],
])('lets people who asked for flexible hours on %s ask again on %s: %s', (asked, today, expected) => {
  expect(mayRequestFlexibleContract(asked, new Date(today))).toBe(expected);
});
