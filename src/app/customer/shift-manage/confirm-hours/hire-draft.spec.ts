import type { ShiftManageShift } from '#domain/jobs/hours-to-confirm';
import { HireDraft } from './hire-draft';

const features = { idverification: true, tip: true };
const agreed = [{ start: 480, stop: 960 }];

const draftOf = (fields: Partial<ShiftManageShift> = {}) =>
  new HireDraft(
    {
      at: '2026-03-09',
      parts: agreed,
      actualparts: agreed,
      paidbreak: 'N',
      flags: {},
      gross: 100,
      extraone: 0,
      extratwo: 0,
      extrathree: 0,
      identityvalidated: 'N',
      identityvalidatedby: 2001,
      ...fields,
    } as ShiftManageShift,
    features,
  );

it('waits for a tip, a reason and a look at the identity card', () => {
  const known = draftOf();
  expect([known.canContinue(), known.canContinueProlong()]).toEqual([true, true]);
  known.setGivetip(true);
  expect(known.canContinue()).toBe(false);
  known.tip.set(2.5);
  expect(known.canContinue()).toBe(true);
  known.updateHireStatus(false);
  expect([known.tip(), known.canContinue()]).toEqual([0, false]);
  known.absentreason.set('U');
  expect(known.canContinue()).toBe(true);

  const unknown = draftOf({ identityvalidatedby: 0 });
  expect(unknown.canContinue()).toBe(false);
  unknown.hasSeenIdentity.set(true);
  expect([unknown.canContinue(), unknown.canContinueProlong()]).toEqual([true, false]);
});

it('takes no day without hours, and none that overlap', () => {
  const open = draftOf({ actualparts: [{ start: 0, stop: 0 }] });
  expect([open.overtime(), open.canContinue()]).toEqual([true, false]);
  open.overtime.set(false);
  expect(open.canContinue()).toBe(false);

  const draft = draftOf();
  draft.overtime.set(true);
  for (const parts of [
    [{ start: 540, stop: 540 }],
    [
      { start: 480, stop: 840 },
      { start: 780, stop: 1020 },
    ],
  ]) {
    draft.hours.parts = parts;
    draft.checkHours();
    expect(draft.canContinue()).toBe(false);
  }
  draft.overtime.set(false);
  expect(draft.canContinue()).toBe(true);
});

it.each<[string, (draft: HireDraft) => void]>([
  ['an absence', (draft) => draft.updateHireStatus(false)],
  ['other hours', (draft) => draft.overtime.set(true)],
  ['a paid break', (draft) => draft.paidbreak.set('Y')],
  ['kilometres', (draft) => draft.extras.update((extras) => ({ ...extras, extraone: 12 }))],
  ['a tip', (draft) => draft.tip.set(5)],
  ['a discount', (draft) => draft.discountIds.set([1])],
])('no longer tells the price of the plan after %s', (_, change) => {
  const draft = draftOf();
  expect(draft.isAsPlanned()).toBe(true);
  change(draft);
  expect(draft.isAsPlanned()).toBe(false);
});

it('tells what is left of a discount only where the price is known', () => {
  const draft = draftOf();
  draft.tip.set(5);
  expect(draft.toPay()).toBe(105);
  draft.overtime.set(true);
  expect(draft.toPay()).toBe(Infinity);
});

it('sends corrected hours only while they are switched on', () => {
  const draft = draftOf();
  draft.hours.parts = [{ start: 480, stop: 1020 }];
  draft.overtime.set(true);
  expect(draft.toHire(1)).toMatchObject({ parts: [{ start: 480, stop: 1020 }], overtime: true, status: 'E' });
  draft.overtime.set(false);
  expect(draft.toHire(1)).toMatchObject({ parts: agreed, newparts: agreed });
});

it.each([
  [
    'nine cold hours of eight',
    { flags: { temperature: true }, extraone: 5, extratwo: 4 },
    'ShiftManage.temperaturehours',
  ],
  ['eight cold hours of eight', { flags: { temperature: true }, extraone: 4, extratwo: 4 }, undefined],
  [
    'fewer meals than agreed',
    { flags: { mealvoucheramount: true }, mealvouchermeals: true, mealvoucheramount: 1 },
    'mealvoucher.cannotbelessthandefault',
  ],
  ['no meals at all', { flags: { mealvoucheramount: true }, mealvouchermeals: false, mealvoucheramount: 1 }, undefined],
] as const)('checks %s', (_, fields, objection) => {
  const draft = draftOf(fields);
  draft.mealvoucheramount.set(0);
  expect(draft.validate()).toBe(objection);
});
