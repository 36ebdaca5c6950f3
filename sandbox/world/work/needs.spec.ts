import { Clock } from '#sandbox/clock';
import { noWishes, type Job, type Wishes } from '../jobs';
import { World } from '../world';
import { missingFor } from './needs';

const clock = new Clock();
clock.stopAt('2026-03-09T08:00');
const world = new World(clock);
const [english, dutch, german, polish] = [1, 2, 4, 9];
const [spreadsheets, till] = [1, 3];
const [licenceB, licenceC] = [3, 5];
const [foodSafety, forklift] = [1, 3];

const asking = (wishes: Partial<Wishes>, demands = {}): Job => {
  const [job] = world.jobs.madeBy(world.customer(2001));
  return { ...job, wishes: { ...noWishes, ...wishes }, subfunction: { ...job.subfunction, demands } };
};
const trade = (more: Partial<Job['subfunction']>): Job => {
  const job = asking({});
  return { ...job, subfunction: { ...job.subfunction, ...more } };
};
const expired = { certificateId: forklift, status: 'Approved', expiresAt: '2026-03-08' };
const skills = (...ids: number[]) => ids.map((id) => ({ id, level: null }));

it.each<[string, Job, string[]]>([
  ['nothing', asking({}), []],
  ['one of her languages', asking({ languages: skills(polish, dutch) }), []],
  ['languages that she lacks', asking({ languages: skills(german, polish) }), ['staat: Duits of Pools.']],
  [
    'a language that she speaks too little',
    asking({ languages: [{ id: dutch, level: 'E' }] }),
    ['staat: Nederlands (4 sterren).'],
  ],
  ['software, of which she knows some', asking({ software: skills(spreadsheets, till) }), ['staat: Kassasysteem.']],
  ['equipment', asking({ equipment: [{ equipment: 'L', required: true }] }), ['staat: Laptop.']],
  ['one of her licences', asking({}, { licences: [licenceC, licenceB] }), []],
  ['a licence that has run out', asking({}, { licences: [licenceC] }), ['staat: C.']],
  ['all of some certificates', asking({}, { certificates: [foodSafety, forklift] }), ['staat: Heftruck.']],
  ['what the trade asks for', trade({ certificates: [forklift] }), ['staat: Heftruck.']],
])('work that asks for %s says what is missing', (_, job, missing) => {
  Object.assign(world.dossiers.candidate(1001), {
    languages: skills(english, dutch).map(({ id }) => ({ languageId: id, score: 3 })),
    software: [{ softwareId: spreadsheets, score: 1 }],
    equipment: [],
    certificates: [{ certificateId: foodSafety, status: 'Approved', expiresAt: '2026-03-09' }, expired],
    licences: {
      driverLicences: [{ driverLicenceId: licenceB }, { driverLicenceId: licenceC, dateOfExpiry: '2026-03-08' }],
    },
  });
  const said = missingFor(world.candidate(1001), job, world).map(({ message }) => message);
  expect(said).toEqual(missing.map((end) => expect.stringContaining(end)));
});
