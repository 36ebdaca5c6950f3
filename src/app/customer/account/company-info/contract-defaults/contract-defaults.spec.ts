import { paidBreakOptions } from '#customer/shared/paid-break-options';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { Customer } from '#core/models/customer';
import { mealVoucherFault } from './allowances/meal-vouchers';
import { chooseCommittees, makeGermanCommittee, PcType } from './committees/joint-committees';
import { areHoursMissing, isScaleMissing, scalesOf, withScales } from './committees/scales';
import { createUpdateFunctionsObject } from './functions-update';
import { isExternalServiceMissing } from './safety/staff-safety';

const committee = (code: string, type: 'W' | 'B' | '*', fields: object = {}): CustomerJointCommittee =>
  new Customer({ jcs: [{ id: 7, customer: 1, code, wt: code, pc: code, type, ...fields }] }).jcs[0];
const master = (code: string, id = 1) => ({ id, code, name: code, ispcwhite: true, ispcblue: true });

describe('Limits of wages and allowances', () => {
  it.each([
    { value: '8.00', part: '1.09', fault: undefined },
    { value: '8,00', part: '1,09', fault: undefined },
    { value: 8, part: 1.08, fault: 'part' },
    { value: '8', part: '1,05', fault: 'part' },
    { value: '1,00', part: '1.09', fault: 'value' },
    { value: '12.345', part: '2', fault: 'format' },
    { value: '100', part: '2', fault: 'format' },
    { value: null, part: '2', fault: 'value' },
  ])('Belgium: a voucher of $value, of which people pay $part: $fault', ({ value, part, fault }) => {
    const vouchers = { mvbluevalueperday: value, mvblueemployeespart: part } as object;
    expect(mealVoucherFault({ ...vouchers, mealvoucherblue: true }, 'blue')).toBe(fault);
    expect(mealVoucherFault({ ...vouchers, mealvoucherblue: false }, 'blue')).toBeUndefined();
  });

  it.each([
    { codes: ['302'], people: 4, isMissing: false },
    { codes: ['302'], people: 5, isMissing: true },
    { codes: ['302', '200'], people: 2, isMissing: true },
    { codes: ['118.03'], people: 0, isMissing: true },
    { codes: [], people: 50, isMissing: false },
    { codes: ['302'], people: 5, status: 'Manual' as const, isMissing: false },
    { codes: ['302'], people: 5, externalServiceId: 1, isMissing: false },
  ])(
    'Belgium: $people people in $codes need an external service: $isMissing',
    ({ codes, people, isMissing, ...lmra }) => {
      const jcs = codes.map((code) => committee(code, 'B'));
      expect(isExternalServiceMissing({ jcs, lmra: { totalWorkingPeople: people, ...lmra } })).toBe(isMissing);
    },
  );

  it.each([
    { country: 'Belgium', flag: 'scalebakeries', type: 'B', field: 'scale', isMissing: true },
    { country: 'Belgium', flag: 'scalelife', type: 'B', field: 'scale', isMissing: true },
    { country: 'Belgium', flag: 'scalelife', type: 'W', field: 'scale', isMissing: false },
    { country: 'Belgium', flag: 'scaleentertainment', type: 'W', field: 'scale', isMissing: true },
    { country: 'elsewhere', flag: 'scaleentertainment', type: '*', field: 'scale', isMissing: false },
  ] as const)('$country: a committee $type with $flag lacks its scale: $isMissing', ({ flag, type, isMissing }) => {
    const jcs = [committee('1', type, { flags: { [flag]: 'Y' } })];
    expect(isScaleMissing(jcs, scalesOf(jcs))).toBe(isMissing);
  });

  it('the Netherlands: without a collective agreement the week needs its hours', () => {
    const jcs = [committee('000', '*', { flags: { nocaonl: 'Y' } })];
    expect(areHoursMissing(jcs, scalesOf(jcs))).toBe(true);
    const [saved] = withScales(jcs, { ...scalesOf(jcs), nojcOption: 38 });
    expect(saved.workhoursperweek).toBe(38);
  });

  it.each([
    ['BE', ['F', 'L', 'N']],
    ['NL', ['F', 'L', 'N']],
    ['FR', ['F', 'L', 'N']],
    ['DE', ['F', 'N']],
  ])('%s pays breaks as %s', (country, codes) => {
    expect(paidBreakOptions(country).map(({ value }) => value)).toEqual(codes);
  });

  it('Germany: the letter of the wage table is the scale', () => {
    const made = makeGermanCommittee(master('004'), { id: 1, code: '004M', description: 'Hotels' }, 1);
    expect(made).toMatchObject({ wt: '004M', scale: 'M', pc: '004', type: '*' });
  });
});

describe('Choosing joint committees', () => {
  const jcs = [committee('200', 'W', { id: 3 }), committee('999', '*'), committee('302', 'B', { id: 5, evtype: 'A' })];

  it('keeps those of the other collar, those that are not on offer, and what is known of those that stay', () => {
    const offered = [master('200'), master('302', 12), master('201', 13)];
    const blue = chooseCommittees({ id: 1, jcs }, offered, offered.slice(1), PcType.Blue);
    expect(blue.map(({ code, type, id, evtype }) => [code, type, id, evtype])).toEqual([
      ['200', 'W', 3, undefined],
      ['999', '*', 7, undefined],
      ['302', 'B', 5, 'A'],
      ['201', 'B', 13, 'B'],
    ]);
    const white = chooseCommittees({ id: 1, jcs }, offered, [], PcType.White);
    expect(white.map(({ code }) => code)).toEqual(['999', '302']);
  });

  it('saves all of them, and vouchers that nobody gets as nothing', () => {
    const customer = new Customer({ id: 1, jcs, mealvoucherwhite: 'N', mvwhitevalueperday: '8,50' });
    const choices = { isPublicTransportAvailable: null, hasMealVouchers: true };
    const saved = createUpdateFunctionsObject(customer, choices) as { pcs: object[] };
    expect(saved.pcs).toHaveLength(3);
    expect(saved).toMatchObject({ mvwhitevalueperday: '0.00', mealvoucherwhite: 'N', paidbreak: 'N' });
  });
});
