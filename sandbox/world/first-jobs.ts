import { subDays } from 'date-fns';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { bring } from './history';
import { noWishes, type Job, type NewJob } from './jobs';
import type { Customer, Intention } from './people';
import type { Words } from './places';
import type { World } from './world';

const { Flex, Normal, Student } = CandidateStatute;

type Hours = NewJob['shifts'][number]['parts'];

const early: Hours = [{ start: 7 * 60, stop: 12 * 60 }];
const day: Hours = [
  { start: 9 * 60, stop: 12 * 60 + 30 },
  { start: 13 * 60, stop: 17 * 60 },
];
const evening: Hours = [{ start: 17 * 60, stop: 23 * 60 }];
const night: Hours = [{ start: 20 * 60, stop: 25 * 60 + 30 }];

const dress: Words = {
  en: 'Black trousers and closed shoes',
  nl: 'Zwarte broek en dichte schoenen',
  fr: 'Pantalon noir et chaussures fermées',
  de: 'Schwarze Hose und geschlossene Schuhe',
};

export interface Plan {
  readonly title: Words;
  readonly description: Words;
  /** Counted from today. */
  readonly days: readonly number[];
  readonly hours: Hours;
  readonly type?: JobType;
  /** How far it has come with everybody it suits. Without one they have just been invited. */
  readonly status?: NegoStatus;
  readonly hire?: HireStatus;
}

/** For each customer: work to find, to answer, to look forward to, and to look back on. */
export const plans: readonly Plan[] = [
  {
    title: {
      en: 'A hand for the weekend',
      nl: 'Extra handen in het weekend',
      fr: 'Un coup de main ce week-end',
      de: 'Unterstützung am Wochenende',
    },
    description: {
      en: 'Two busy days, a small team and a meal in between.',
      nl: 'Twee drukke dagen, een klein team en een maaltijd tussendoor.',
      fr: 'Deux journées animées, une petite équipe et un repas entre les deux.',
      de: 'Zwei volle Tage, ein kleines Team und dazwischen ein Essen.',
    },
    days: [5, 6],
    hours: day,
  },
  {
    title: { en: 'Early start', nl: 'Vroeg uit de veren', fr: 'Début matinal', de: 'Früh anfangen' },
    description: {
      en: 'You begin when the town is still quiet and have the afternoon off.',
      nl: 'Je begint als de stad nog slaapt en hebt de namiddag vrij.',
      fr: 'Tu commences quand la ville dort encore et tu as ton après-midi.',
      de: 'Du beginnst, wenn die Stadt noch schläft, und hast den Nachmittag frei.',
    },
    days: [3],
    hours: early,
  },
  {
    title: { en: 'Party till late', nl: 'Feest tot in de late uurtjes', fr: 'Soirée tardive', de: 'Feier bis spät' },
    description: {
      en: 'A private party for eighty guests. A taxi takes you home.',
      nl: 'Een privéfeest voor tachtig gasten. Een taxi brengt je thuis.',
      fr: 'Une fête privée de quatre-vingts invités. Un taxi te ramène.',
      de: 'Eine private Feier mit achtzig Gästen. Ein Taxi bringt dich heim.',
    },
    days: [8],
    hours: night,
  },
  {
    title: { en: 'A lively evening', nl: 'Een drukke avond', fr: 'Une soirée animée', de: 'Ein lebhafter Abend' },
    description: {
      en: 'All tables are taken and everybody wants to be served at once.',
      nl: 'Alles is volgeboekt en iedereen komt tegelijk.',
      fr: 'Tout est complet et tout le monde arrive en même temps.',
      de: 'Alles ist ausgebucht, und alle kommen gleichzeitig.',
    },
    days: [7],
    hours: evening,
    status: NegoStatus.Interested,
  },
  {
    title: { en: 'Back with us', nl: 'Weer bij ons', fr: 'De retour chez nous', de: 'Wieder bei uns' },
    description: {
      en: 'You did well with us, so we ask you first.',
      nl: 'Je deed het goed bij ons, dus vragen we jou eerst.',
      fr: 'Ton travail nous a plu, alors nous pensons d’abord à toi.',
      de: 'Du hast bei uns überzeugt, deshalb fragen wir dich zuerst.',
    },
    days: [4],
    hours: day,
    status: NegoStatus.Offered,
  },
  {
    title: { en: 'See you tomorrow', nl: 'Tot morgen', fr: 'À demain', de: 'Bis morgen' },
    description: {
      en: 'Ask for Sam at the door. Lockers are at the back.',
      nl: 'Vraag aan de deur naar Sam. De lockers zijn achteraan.',
      fr: 'Demande Sam à l’entrée. Les casiers sont au fond.',
      de: 'Frag am Eingang nach Sam. Die Spinde sind hinten.',
    },
    days: [1],
    hours: day,
    status: NegoStatus.Accepted,
    hire: HireStatus.GrossBlocked,
  },
  {
    title: { en: 'Spring cleaning', nl: 'Grote schoonmaak', fr: 'Grand nettoyage', de: 'Großputz' },
    description: {
      en: 'Everything out, everything clean, everything back.',
      nl: 'Alles eruit, alles schoon, alles weer terug.',
      fr: 'On sort tout, on nettoie tout, on range tout.',
      de: 'Alles raus, alles sauber, alles zurück.',
    },
    days: [-1],
    hours: early,
    status: NegoStatus.Accepted,
    hire: HireStatus.ClockedOut,
  },
  {
    title: { en: 'Open day', nl: 'Opendeurdag', fr: 'Portes ouvertes', de: 'Tag der offenen Tür' },
    description: {
      en: 'Welcoming neighbours, pouring coffee, answering questions.',
      nl: 'Buren ontvangen, koffie schenken, vragen beantwoorden.',
      fr: 'Accueillir les voisins, servir le café, répondre aux questions.',
      de: 'Nachbarn begrüßen, Kaffee ausschenken, Fragen beantworten.',
    },
    days: [-3],
    hours: day,
    status: NegoStatus.Accepted,
    hire: HireStatus.ConfirmedByCustomer,
  },
];

const standIn: Plan = {
  title: { en: 'Standing in', nl: 'Inspringen', fr: 'Remplacement', de: 'Einspringen' },
  description: {
    en: 'Somebody can’t come. Can you take over?',
    nl: 'Er is iemand uitgevallen. Kun jij inspringen?',
    fr: 'Quelqu’un a dû annuler. Tu peux prendre la relève ?',
    de: 'Jemand ist ausgefallen. Kannst du einspringen?',
  },
  days: [2],
  hours: evening,
};

export function firstJobs(world: World): void {
  for (const customer of world.customers) {
    for (const contract of customer.intentions)
      plans.forEach((plan, index) => {
        // Some are freelancers there by day.
        const isLate = plan.hire && contract === 'Interim' && customer.intentions.includes('Freelance');
        const job = start(world, customer, contract, isLate ? { ...plan, hours: evening } : plan, index);
        for (const candidate of world.jobs.matching(job)) {
          const { status, hire } = candidate.isNewcomer ? {} : plan;
          bring(world, job, candidate, status, hire && hireStatus(hire, contract));
        }
      });
    if (customer.country === 'BE') lookForStandIn(world, customer);
  }
}

/** Freelancers confirm their days themselves. */
function hireStatus(status: HireStatus, contract: Intention): HireStatus {
  return contract === 'Freelance' && status === HireStatus.ClockedOut ? HireStatus.GrossBlocked : status;
}

/** One neighbour has fallen out, though in good time, and another is asked to take over. */
function lookForStandIn(world: World, customer: Customer): void {
  const job = start(world, customer, 'Interim', standIn, 0);
  const [first, second] = world.jobs.matching(job);
  const [cancelled] = bring(world, job, second, NegoStatus.CancelledByCandidate, HireStatus.CancelledByCandidate);
  cancelled.since = subDays(world.beganAt, 7);
  world.jobs.autoBackups.push({ id: world.newId(), cancelled, status: 'Active', invited: [first] });
}

export function start(world: World, customer: Customer, contract: Intention, plan: Plan, index: number): Job {
  const { title, description, days, hours } = plan;
  const { subfunctions, locations } = customer.company;
  const { type = JobType.Normal } = plan;
  return world.jobs.create({
    customer,
    contract,
    type,
    subfunction: subfunctions[index % subfunctions.length].subfunction,
    title: title[customer.language],
    description: description[customer.language],
    dress: dress[customer.language],
    address: locations[0],
    wage: type === JobType.Jobday ? 0 : contract === 'Freelance' ? 28 : 15.5,
    statutes: customer.country === 'BE' ? [Normal, Student, Flex] : [Normal, Student],
    isInstantContract: index === 1,
    mustAcceptAllDays: false,
    wishes: noWishes,
    shifts: days.map((distance) => ({ at: world.clock.day(distance), parts: hours, nr: 2 })),
  });
}
