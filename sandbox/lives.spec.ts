import { addMinutes, format } from 'date-fns';
import { refusals } from './refusals';
import { openSandbox } from './testing/ask';
import * as freelanceWork from './testing/lives/freelance-work';
import { Life, type Place, type Way } from './testing/lives/life';
import * as regularWork from './testing/lives/regular-work';
import * as tempWork from './testing/lives/temp-work';
import { placeOf } from './world/blanket-vacancies';
import { bring } from './world/history';
import { isAccepted, overlap, termsOf, workedHours, type Negotiation } from './world/jobs';
import { hoursOf, price } from './world/pay';
import { isConfirmed } from './world/work/days';
import { isBusy } from './world/work/needs';

/**
 * A company and its people open their pages and do what these offer, in any order, while two weeks go by.
 *
 * Offered means: it can be done. Whatever a list shows or a page has a button for, the backend takes; the only excuse
 * is that somebody has other work by then. And whatever they do, nobody works or is paid twice for the same hours, and
 * what was agreed only changes with a yes.
 *
 * `LIVES=200 npm test -- services "what is offered"` lives more of them, `SEED=70 LIVES=1` lives one again.
 */
const places: readonly Place[] = [
  { company: 2001, people: [1001, 1002, 3040], subfunction: 111, locationId: 5101 },
  { company: 2004, people: [1004, 1010], subfunction: 411, locationId: 5106 },
  { company: 2002, people: [1005, 1006], subfunction: 311, locationId: 5104 },
  { company: 2005, people: [1007, 1008], subfunction: 111, locationId: 5105 },
];
const { worksAlready, worksThen, worksThenInPart } = refusals;
const excuses = [worksAlready, worksThen, worksThenInPart].flatMap((words) => Object.values(words));

const { sandbox, ask } = await openSandbox('2026-03-09T08:00');

const first = Number(process.env['SEED'] ?? 1);
const lives = Array.from({ length: Number(process.env['LIVES'] ?? 8) }, (_, index) => first + index);

it.each(lives)('life %i: what is offered can be done, and nothing is paid twice', async (number) => {
  const { clock, world } = sandbox;
  const place = places[number % places.length];
  const life = new Life(number, place, sandbox, ask);
  meetForTheFirstTime(place);
  const isFreelance = world.customer(place.company).intentions.includes('Freelance');
  const kinds = [tempWork, tempWork, regularWork, ...(isFreelance ? [freelanceWork, freelanceWork] : [])];

  const steps: string[] = [];
  let agreed = agreements();
  for (let step = 0; step < 200; step++) {
    if (life.chance(0.3) && clock.day() < '2026-03-24')
      clock.stopAt(addMinutes(clock.now(), life.oneOf([1, 20, 60, 180, 480, 960])));
    const who = life.chance(0.4) ? place.company : life.oneOf(place.people);
    const { companyPages, candidatePages } = life.oneOf(kinds);
    const page = life.oneOf(who === place.company ? companyPages : candidatePages);
    const ways: Way[] = [];
    for await (const one of page(life, who)) ways.push(one);
    const way = life.oneOf(ways);
    if (way) {
      const [request, given] = way;
      steps.push(`${format(clock.now(), 'EEE d HH:mm')} ${who} ${request} ${JSON.stringify(given)}`);
      const refusal = await life.ask(who, request, given).then(
        () => '',
        ({ message }: Error) => message,
      );
      const isRefused = refusal && !(excuses.some((one) => refusal.endsWith(one)) && mayClash(given));
      expect(isRefused ? [refusal, ...steps.slice(-12)] : [], 'what is offered can be done').toEqual([]);
      // Whoever got no answer presses again.
      if (life.chance(0.2)) await life.ask(who, request, given).catch(() => undefined);
    }
    const before = agreed;
    agreed = agreements();
    const changed = [...agreed].filter(([one, now]) => now !== (before.get(one) ?? now));
    if (!mayChange.test(way?.[0] ?? '')) expect(changed.length ? [...changed, ...steps.slice(-12)] : []).toEqual([]);
    const wrong = step % 5 ? [] : world.jobs.negotiations.flatMap(faultsOf);
    expect(wrong.length ? [...wrong, ...steps.slice(-12)] : []).toEqual([]);
  }
});

/** Everything before is forgotten but for one day, on which all did well. */
function meetForTheFirstTime({ company, people, subfunction }: Place): void {
  const { blanketContracts, blanketVacancies, dossiers, invoices, jobs } = sandbox.world;
  const [model] = jobs.list.filter(({ customer, contract }) => customer.id === company && contract === 'Interim');
  const { autoBackups, list, meetings, negotiations } = jobs;
  for (const records of [autoBackups, blanketContracts, blanketVacancies, invoices, list, meetings, negotiations])
    records.length = 0;
  const shifts = [{ at: '2026-03-02', parts: [{ start: 540, stop: 840 }], nr: people.length }];
  const work = sandbox.world.subfunctions.find(({ id }) => id === subfunction)!;
  const day = jobs.create({ ...model, subfunction: work, type: 'N', shifts });
  for (const id of people) {
    bring(sandbox.world, day, sandbox.world.candidate(id), 'A', 'P');
    dossiers.candidate(id).hasAutoBackup = true;
  }
  dossiers.customer(company).hasAutoBackup = true;
}

/** Days that are offered together go together: one of them has to be at the time of other work. */
function mayClash(given: object): boolean {
  const numbers = JSON.stringify(given).match(/\d+/g)?.map(Number);
  const days = sandbox.world.jobs.negotiations.filter(({ id }) => numbers?.includes(id));
  return days.length < 2 || days.some((day) => isBusy(day.candidate, termsOf(day), sandbox.world, day));
}

/** Somebody has said yes to it, or the company may say so alone. */
const mayChange = /respondeditnego|AcceptEditRequest|fixedContractBEExtend/;

/** When, where and for how much people have agreed to work. Job days go as the company wants. */
function agreements(): Map<object, string> {
  const { blanketContracts, jobs } = sandbox.world;
  const days = jobs.negotiations.filter((one) => isAccepted(one) && one.job.type !== 'D');
  const contracts = blanketContracts.filter(({ status }) => status === 'Accepted');
  return new Map<object, string>([
    ...days.map((one) => [one, JSON.stringify([termsOf(one), one.job.address])] as const),
    ...contracts.map(
      (one) => [one, JSON.stringify([one.pay, one.work.roster, placeOf(one.customer, one.work)])] as const,
    ),
  ]);
}

/** What must never be, whatever has happened. */
function faultsOf(one: Negotiation): string[] {
  const { invoices, jobs } = sandbox.world;
  const { candidate, hire, job, shift } = one;
  const isPaid = (nego: Negotiation) => invoices.some(({ negotiation }) => negotiation === nego);
  const others = jobs.ofCandidate(candidate).filter((other) => other !== one);
  const bills = invoices.filter(({ negotiation }) => negotiation === one);
  const isDue =
    job.contract === 'Freelance'
      ? hire?.sheet?.approvedAt && hire.sheet.hasWorked
      : isConfirmed(one) && termsOf(one).wage > 0;
  const due = job.contract === 'Freelance' ? hoursOf(workedHours(one)) * termsOf(one).wage : price(workedHours(one));
  const faults = {
    'works twice at once':
      isAccepted(one) && others.some((other) => isAccepted(other) && overlap(termsOf(one), termsOf(other))),
    'is paid twice for the same hours':
      isPaid(one) && others.some((other) => isPaid(other) && overlap(workedHours(one), workedHours(other))),
    'is one too many': isAccepted(one) && jobs.accepted(shift).length > shift.nr,
    'has a wrong invoice': isDue
      ? bills.length !== 1 || Math.abs(bills[0].work - due) > 0.01
      : bills.length > 0 && one.status !== 'K',
  };
  return Object.entries(faults).flatMap(([fault, isSo]) =>
    isSo ? `${candidate.firstName} ${fault}: ${JSON.stringify([one.status, termsOf(one), hire])}` : [],
  );
}
