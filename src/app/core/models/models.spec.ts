import { Candidate } from './candidate';
import { Customer } from './customer';

describe('Candidate', () => {
  it('reads flags as booleans, but leaves the terms as text', () => {
    const candidate = new Candidate({ id: 4, cansms: 'N', terms: 'N', hasowncar: 'Y', password: 'secret' });
    expect(candidate).toMatchObject({ cansms: false, terms: 'N', hasowncar: true });
    expect(candidate).not.toHaveProperty('password');
  });

  it('is ready when one of its profiles is, and takes the country of the first', () => {
    const profiles = [
      { country: 'NL', ready: 'N', profilecomplete: 'N' },
      { country: 'BE', ready: 'Y', profilecomplete: 'N' },
    ];
    expect(new Candidate({ id: 4, ready: 'N', profiles })).toMatchObject({
      ready: true,
      profilecomplete: false,
      country: 'NL',
    });
  });

  it.each([
    ['Y', true],
    ['y', true],
    ['N', false],
    [undefined, false],
  ])('knows from %s whether the address is confirmed', (emailok, expected) => {
    expect(new Candidate({ id: 4, emailok }).emailOK()).toBe(expected);
  });

  it.each([
    [0, 'Y'],
    [850, 'N'],
    [undefined, 'N'],
  ])('with an income of %s last year has the flag %s', (lastyearincome, hasIncome) => {
    expect(new Candidate({ id: 4, lastyearincome }).hasIncome).toBe(hasIncome);
  });

  it('counts a birthday only once it has come', () => {
    const candidate = new Candidate({ id: 4, dateofbirth: '2000-06-15' });
    expect(candidate.dateofbirth).toEqual(new Date(2000, 5, 15));
    expect([new Date(2026, 5, 14), new Date(2026, 5, 15)].map((day) => candidate.getAge(day))).toEqual([25, 26]);
  });

  it('saves flags from a copy that leaves the live person alone', () => {
    const live = new Candidate({ id: 4, profiles: [{ country: 'BE', ready: 'Y' }] });
    const copy = new Candidate(live, false);
    copy.setToYN();
    expect((copy.profile as { ready: unknown } | undefined)?.ready).toBe('Y');
    expect(live.profile?.ready).toBe(true);
  });
});

describe('Customer', () => {
  it('keeps codes that are more than yes or no', () => {
    const customer = new Customer({ id: 9, timeregistration: 'W', companyclothes: 'Y' });
    expect(customer).toMatchObject({ timeregistration: 'W', companyclothes: true });
    customer.setToYN();
    expect(customer).toMatchObject({ timeregistration: 'W', companyclothes: 'Y' });
  });

  it('leaves the labels that the live customer has chosen alone when it is copied', () => {
    const live = new Customer({ id: 9, labels: [{ id: 1 }] });
    live.labels[0].selected = true;
    expect(new Customer(live, false).labels[0].selected).toBe(false);
    expect(live.labels[0].selected).toBe(true);
  });

  it('groups functions by sector and names joint committees by either list', () => {
    const functions = [
      { id: 4, sectorName: 'Retail' },
      { id: 9, sectorName: 'Events' },
      { id: 5, sectorName: 'Retail' },
    ];
    const customer = new Customer({ id: 9, functions, jcs: [], pcs: [{ id: 1, flags: { carwash: 'Y' } }] });
    expect(customer.sectors).toEqual([
      { name: 'Retail', functionIds: [4, 5] },
      { name: 'Events', functionIds: [9] },
    ]);
    expect(customer.jcs[0].hasFlag('carwash')).toBe(true);
  });
});
