import { isFlexiBufferingInfoNeeded, isJobFlexiBufferingInfoNeeded } from './flexi-buffering';

describe('the notice about flexi-jobbers', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 30) }));
  afterEach(() => vi.useRealTimers());

  it.each([
    ['F', '2026-12-31', false],
    ['F', '2027-1-1', true],
    ['L', '2027-1-1', true],
    ['S', '2027-1-1', false],
    ['F', '2026-9-30', false],
  ])('for statute %s on %s is needed: %s', (candstatute, at, isNeeded) => {
    expect(
      isFlexiBufferingInfoNeeded([
        { candstatute: 'N', at: '2026-12-31' },
        { candstatute, at },
      ]),
    ).toBe(isNeeded);
  });

  it('concerns Belgian jobs that flexi-jobbers may do', () => {
    const job = { country: 'BE', allowflex: true, shifts: [{ at: '2027-1-1' }] };
    expect(isJobFlexiBufferingInfoNeeded(job)).toBe(true);
    expect(isJobFlexiBufferingInfoNeeded({ ...job, country: 'FR' })).toBe(false);
    expect(isJobFlexiBufferingInfoNeeded({ ...job, allowflex: false })).toBe(false);
  });
});
