import { CustomerSubfunctionState } from '#core/common/work/subfunction-kinds';
import { Customer } from '#core/models/customer';
import { Job } from './job';

const customer = new Customer({
  id: 7,
  country: 'BE',
  functions: [
    { id: 4, name: 'Service', pc: '302', sectorName: 'Hospitality' },
    { id: 5, name: 'Kitchen', pc: '303', sectorName: 'Hospitality' },
  ],
  jcs: [{ code: '302', flags: { medicalrequired: 'Y', mobility: 'Y' } }],
  residencelocation: { street: 'Vismarkt', nr: '12', zip: '3000', city: 'Leuven', country: 'BE' },
});

describe('Job', () => {
  it.each([
    ['C', 0, 60],
    ['C', 45, 45],
    ['N', 45, 0],
  ])('at place "%s" has a carpool time of %i as %i', (sameloc, carpooltime, expected) => {
    expect(new Job({ sameloc, carpooltime }, false).carpooltime).toBe(expected);
  });

  it('keeps what was switched off when it is copied, and its customer only when asked to', () => {
    const job = new Job({ eachdaysame: false, applyToAllDays: false }, customer);
    expect(new Job(job, false)).toMatchObject({ eachdaysame: false, applyToAllDays: undefined, customer });
    expect(new Job(job).customer).toBeUndefined();
    expect(Job.emptyJob().eachdaysame).toBe(true);
  });

  it('takes place at its customer’s, at each copy anew', () => {
    const job = new Job({ sameloc: 'Y', street: 'Elsewhere', country: 'FR' }, customer);
    expect(job).toMatchObject({ street: 'Vismarkt', city: 'Leuven', country: 'BE' });
    const homeless = new Customer({ residencelocation: { street: '', nr: '', zip: '', city: '' } });
    expect(new Job(job, homeless).serialize()).toMatchObject({ street: 'Vismarkt', city: 'Leuven' });
  });

  const flags = ['hasdress', 'shouldbedriver', 'nomedicalreq', 'allownormal', 'allowstudent', 'allowflex'];
  const record = (...values: unknown[]) => Object.fromEntries(flags.map((name, index) => [name, values[index]]));
  it.each([
    ['letters', ['Y', 'N', 'N', 'Y', 'N', 'N'], [true, false, false, true, false, false]],
    ['booleans', [false, false, true, false, true, false], [false, false, true, false, true, false]],
    ['nothing', [], [false, false, false, true, true, true]],
  ])('reads its flags from %s', (_, given, read) => {
    expect(new Job(record(...given), false).fromYN()).toMatchObject(record(...read));
  });

  it('sends flags as it means them, whether they are booleans or still letters', () => {
    const job = new Job(record(true, 'N', false, 'N', true, 'N'), customer);
    const sent = record('Y', 'N', 'N', 'N', 'Y', 'N');
    expect(job.serialize()).toMatchObject(sent);
    const { nomedicalreq: nostringmedicalreq, ...others } = sent;
    expect(job.toICreateJob()).toMatchObject({ ...others, nostringmedicalreq, flexistatutelegallypossible: false });
  });

  it('is sent without changing itself', () => {
    const job = new Job({ studentjob: true, allowstudent: true }, customer);
    expect(job.serialize()).toMatchObject({ target: 'S', customer: 7, allowstudent: 'Y' });
    expect(job).toMatchObject({ customer, allowstudent: true });
    expect(job.target).toBeUndefined();
  });

  it('is created with a replacement only when that is complete', () => {
    const replacement = { initials: 'AB', function: 'Waiter', expectedReturnDate: new Date(2026, 5, 1) };
    const create = (fields: object) => new Job(fields, customer).toICreateJobV2();
    expect(create({ replacement, motive: 2 })).toMatchObject({ replacement, motive: 2, tool: 'N', customer: 7 });
    expect(create({ replacement: { ...replacement, initials: '' }, motive: 0 })).toMatchObject({
      replacement: null,
      motive: null,
    });
  });

  it('asks for each language at its first level', () => {
    const languages = [{ id: 1, level: 'E' }, { id: 2 }, { id: 1, level: 'B' }];
    expect(new Job({ languages }, customer).toICreateJob().languages).toEqual([
      { id: 1, selected: true, level: 'E' },
      { id: 2, selected: true, level: null },
      { id: 1, selected: true, level: 'E' },
    ]);
  });

  const signed = {
    functionId: 4,
    state: CustomerSubfunctionState.Approved,
    signedOn: '2025-01-01',
    customerSubfunctionId: 0,
    name: '',
  };
  const choices = [
    { ...signed, id: 11 },
    { ...signed, id: 12, default: true },
    { ...signed, id: 13, default: true },
    { ...signed, id: 14, default: true, defaultPc: true, signedOn: undefined },
    { ...signed, id: 15, functionId: 5 },
  ];
  it.each([
    ['the only default', [0, 1, 4], 12],
    ['none of two equal defaults', [0, 1, 2], 0],
    ['the first when there is no default', [0, 4], 11],
    ['none that is not signed', [3], 0],
  ])('chooses as sub-function %s', (_, offered, chosen) => {
    const job = new Job({ function: 4, nomedicalreq: true, shouldbedriver: true }, customer);
    job.selectSubfunction(offered.map((index) => choices[index]));
    expect(job).toMatchObject({ subfunction: chosen, nomedicalreq: false, shouldbedriver: false });
  });

  it('is called by its title and its function', () => {
    expect(new Job({ function: 4, title: 'Terrace' }, customer).functionName()).toBe('Terrace (Service)');
    expect(new Job({ function: 4 }, customer).functionTitle()).toBe('Service');
    expect(new Job({ functionname: 'Cook', title: 'Terrace' }).functionName()).toBe('Terrace (Cook)');
    expect(new Job({ title: 'Terrace' }).functionName()).toBe('Terrace');
    expect(Job.functionName([], 12)).toBe('function[12]');
  });

  it.each([
    [480, 1020, true],
    [0, 1020, false],
  ])('with the type "A" from %i to %i is for certain hours: %s', (start, stop, isWindow) => {
    const job = { type: 'A', shifts: [{ parts: [{ start, stop }] }] };
    expect([Job.isAvailabilityWindowJob(job), Job.isAvailabilityJob(job)]).toEqual([isWindow, !isWindow]);
  });
});
