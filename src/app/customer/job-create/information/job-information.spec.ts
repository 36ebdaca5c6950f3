import { Customer } from '#core/models/customer';
import { Job } from '#domain/jobs/job';
import { isJobInfoOK, jobAddressOK } from '../wizard/job-info-rules';
import { toJobAddress } from './job-address';
import { namesOfSome, selectableStatutes, targetFor } from './selectable-statutes';

const job = (fields: object) =>
  Object.assign(Job.emptyJob(), { function: 1, subfunction: 2, description: 'Bar', isJobsheetValid: true }, fields);
const noStatute = { allowflex: false, allownormal: false, allowstudent: false };

it.each([
  { fields: {}, isOK: true },
  { fields: { description: ' ' }, isOK: false },
  { fields: { subfunction: -1 }, isOK: false },
  { fields: { hasdress: true }, isOK: false },
  { fields: { hasdress: true, dress: 'Black' }, isOK: true },
  { fields: noStatute, isOK: false },
  { fields: { isJobsheetValid: false }, isOK: false },
  { fields: { ...noStatute, isJobsheetValid: false, hasCheckedFreelanceRisk: true }, isOK: true },
  { fields: { sameloc: 'C', carpooltime: 0 }, isOK: false },
])('a job with $fields can go on: $isOK', ({ fields, isOK }) => {
  expect(isJobInfoOK(job(fields))).toBe(isOK);
});

it.each([
  [{ sameloc: 'Y' }, true],
  [{ sameloc: 'N' }, false],
  [{ sameloc: 'N', locationId: 4 }, true],
  [{ sameloc: 'C', locationId: 4, carpooltime: 0 }, false],
  [{ sameloc: 'N', street: 'Meir', nr: '1', city: 'Antwerpen', zip: '2000', longitude: 4.4, latitude: 0 }, false],
  [{ sameloc: 'N', street: 'Meir', nr: '1', city: 'Antwerpen', zip: '2000', longitude: 4.4, latitude: 51.2 }, true],
])('the place %o is found: %s', (place, isOK) => {
  expect(jobAddressOK(job(place))).toBe(isOK);
});

it('keeps of a chosen place what it has, and leaves the rest empty', () => {
  const bare = { number: null, bus: null, zipcode: null, city: null, additionalInformation: null, hash: null };
  const place = { ...bare, street: 'Zuidkade', country: 'LU', longitude: 4.4, latitude: 51.2 };
  const address = toJobAddress({ ...place, locationName: null, saveAsWorkAddress: null });
  expect(address).toMatchObject({ street: 'Zuidkade', nr: '', bus: '', zip: '', city: '', country: 'BE' });
  expect(jobAddressOK(job({ ...address, sameloc: 'N' }))).toBe(false);
});

it.each([
  [['student'], 'S'],
  [['student', 'normal'], 'N'],
  [['flex'], 'N'],
])('a job for %o has the target %s, whatever was chosen before', (allowed, target) => {
  const statutes = Object.fromEntries(allowed.map((one) => [`allow${one}`, true]));
  for (const before of ['S', 'N', undefined])
    expect(targetFor(job({ ...noStatute, ...statutes, target: before }))).toBe(target);
  expect(targetFor(job({ ...noStatute, ...statutes, target: 'V' }))).toBe('V');
});

it('names those whose wage it is only beside others', () => {
  expect(namesOfSome(['flex', 'student'], job({}))).toEqual(['CreateJob.Flex', 'tk.student']);
  expect(namesOfSome(['flex', 'student'], job({ allownormal: false }))).toEqual([]);
});

it('offers the statutes that the customer, the work and the law allow', () => {
  const features = { allownormal: true, allowflex: true, allowstudent: true };
  const work = { id: 2, pc: '302', canFlex: false, allowStudent: true };
  const offered = (fields: object, given = {}) => {
    const customer = new Customer({ subfunctions: [work], jcs: [{ code: '302', flags: { allowoverruleflex: 'Y' } }], ...fields }); // prettier-ignore
    return Object.values(selectableStatutes(job(given), customer, features));
  };
  expect(offered({})).toEqual([true, false, true]);
  expect(offered({ overruleflex: 'Y' })).toEqual([true, true, true]);
  expect(offered({ allowedstatutes: ['N'] })).toEqual([true, false, false]);
  // A job that is out keeps what it has.
  expect(offered({ allowedstatutes: ['N'] }, { id: 5, allowstudent: true })).toEqual([true, false, true]);
});
