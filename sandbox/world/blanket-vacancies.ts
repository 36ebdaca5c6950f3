import { addDays, format } from 'date-fns';
import type { ApiOpeningHours } from '#api/core/models/customers';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { round, sum } from '#core/common/values/values';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import { getWeekAndYearISO8601, mondayOfTheWeek } from '#core/common/dates/weeks';
import type { BlanketRoster } from '#domain/vacancies/blanket-job';
import type { Clock } from '../clock';
import { placeWith, sheetsOf } from './companies';
import { find } from './find';
import { subfunctions, type Subfunction } from './functions';
import { paidBreakAt, type Hours, type Job, type Terms } from './jobs';
import { price, pricePerHour, usualWage } from './pay';
import type { Candidate, Customer } from './people';
import type { Address } from './places';
import type { World } from './world';

/** Work over a period: for temps, or for freelancers at fixed or at changing hours. */
export interface BlanketVacancy {
  readonly id: number;
  readonly customer: Customer;
  readonly kind: 'interim' | 'stable' | 'unstable';
  /** As the customer sent it. */
  fields: Readonly<Record<string, unknown>>;
  isOpen: boolean;
  /** Whether everybody whom it suits may find it, or only those who were asked. */
  isForAll: boolean;
  /** One for everybody who was invited. */
  readonly applications: BlanketApplication[];
}

export interface BlanketApplication {
  readonly id: number;
  readonly vacancy: BlanketVacancy;
  readonly candidate: Candidate;
  status: 'Invited' | 'Interested' | 'NotInterested' | 'Accepted' | 'Rejected';
}

export interface BlanketContract {
  readonly id: number;
  readonly customer: Customer;
  readonly candidate: Candidate;
  /** The vacancy's, or what the customer offers without one. */
  readonly work: BlanketWork;
  readonly vacancy?: BlanketVacancy;
  readonly from: string;
  to: string;
  /** As it was offered. It holds for each day. */
  readonly pay: Pay;
  status: 'Offered' | 'Accepted' | 'Declined' | 'Revoke' | 'Resent' | 'TooLate';
  /** Until when the offer stands. */
  readonly answerBy: Date;
  /** The weeks whose days are settled: 202612 is the twelfth of 2026. */
  readonly plannedWeeks: Set<number>;
  /** The last week that the customer was asked to plan. */
  remindedOf?: number;
}

/** What an hour and a day bring. */
export type Pay = Omit<Terms, keyof Hours | 'extras'>;

/** What the fields of work for temps say, among other things. */
export interface BlanketWork {
  readonly title: string;
  readonly description: string;
  readonly customerSubfunctionId: number;
  /** A place of the company, or any other. */
  readonly address: Address | Pick<Address, 'id'>;
  readonly allowedStatutes: readonly { readonly statute: string; readonly requestedGrossPerHour?: number }[];
  readonly clothes?: { readonly dressCode?: string | null };
  readonly languageIds?: readonly number[];
  readonly requiredPeople?: number;
  readonly from: string;
  readonly to: string;
  readonly roster: BlanketRoster;
}

export const workOf = ({ fields }: BlanketVacancy) => fields as unknown as BlanketWork;

export function subfunctionOf({ company }: Customer, { customerSubfunctionId }: BlanketWork): Subfunction {
  return find(sheetsOf(company), customerSubfunctionId).subfunction;
}

/** A place of the company, or any other. */
export function placeOf({ company }: Customer, { address }: BlanketWork): Address {
  return { ...placeWith(company, address.id), ...address } as Address;
}

/** What the customer asks for, whether or not it is out yet. */
export type Regular = Pick<BlanketVacancy, 'customer' | 'kind' | 'fields'>;

/** What all kinds have in common, under one name. */
export interface RegularOutline extends Pick<Job, 'customer' | 'contract' | 'subfunction' | 'address' | 'statutes'> {
  /** yyyy-MM-dd */
  readonly from: string;
  readonly to: string;
}

export function outlineOf({ customer, kind, fields }: Regular): RegularOutline {
  const address = placeOf(customer, fields as unknown as BlanketWork);
  const period = (from: unknown, to: unknown) => ({
    from: dateTimeToDateString(from as string),
    to: to ? dateTimeToDateString(to as string) : 'open',
  });
  if (kind === 'interim') {
    const work = fields as unknown as BlanketWork;
    const subfunction = subfunctionOf(customer, work);
    const statutes = statutesOf(work);
    return { customer, contract: 'Interim', subfunction, address, statutes, ...period(work.from, work.to) };
  }
  const subfunction = find(subfunctions, fields['subfunctionId'] as number);
  const common = { customer, contract: 'Freelance', subfunction, address, statutes: [] } as const;
  return { ...common, ...period(fields['start'], fields['end']) };
}

const statuteLetters: Readonly<Record<string, CandidateStatute>> = {
  Normal: CandidateStatute.Normal,
  Student: CandidateStatute.Student,
  Flex: CandidateStatute.Flex,
};

export const statutesOf = ({ allowedStatutes }: BlanketWork): CandidateStatute[] =>
  allowedStatutes.map(({ statute }) => statuteLetters[statute]);

/** As jobs name it: for all, and for each work status. */
export function wagesOf({ allowedStatutes }: BlanketWork): Pick<Job, 'wage' | 'details'> {
  const own = allowedStatutes.map(({ statute, requestedGrossPerHour }) => [
    `rgph${statute.toLowerCase()}`,
    requestedGrossPerHour,
  ]);
  return { wage: allowedStatutes[0]?.requestedGrossPerHour || usualWage, details: Object.fromEntries(own) };
}

/** What anybody gets. */
export function payOf(customer: Customer, work: BlanketWork): Pay {
  return { contract: 'Interim', country: customer.country, wage: wagesOf(work).wage, paidBreak: paidBreakAt(customer) };
}

/**
 * The hours of the roster in the week of this Monday. Where only their number was agreed, they are spread over the days
 * on which the company is open, but not too thinly.
 */
function agreedWeek({ roster }: BlanketWork, monday: Date, openingHours?: ApiOpeningHours): Hours[] {
  const days = weekDaysFromMonday.map((name, distance) => ({
    name,
    at: format(addDays(monday, distance), 'yyyy-MM-dd'),
  }));
  if (roster.type === 'fixed')
    return days.flatMap(({ name, at }) => {
      const parts = roster[name]?.parts ?? [];
      return parts.length ? [{ at, parts }] : [];
    });
  const { hoursPerWeek, startHour: start, workInWeek, workInWeekend } = roster;
  const chosen = days.filter((_, distance) => (distance < 5 ? workInWeek : workInWeekend));
  const open = chosen.filter(({ name }) => openingHours?.[name]);
  const possible = open.length ? open : chosen;
  const worked = possible.slice(0, Math.max(1, Math.floor(hoursPerWeek / shortestDay)));
  const minutes = Math.min(longestDay, Math.round((hoursPerWeek / worked.length) * 60));
  return worked.map(({ at }) => ({ at, parts: [{ start, stop: start + minutes }] }));
}

/** The same as far as the contract runs, in the week of this date. */
export function agreedDays(
  { work, from, to }: Pick<BlanketContract, 'work' | 'from' | 'to'>,
  date: Date,
  openingHours?: ApiOpeningHours,
): Hours[] {
  const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
  return agreedWeek(work, mondayOfTheWeek(date), openingHours).filter(({ at }) => first <= at && at <= last);
}

/** Whether the week of this date has its days already. */
export const isPlanned = ({ plannedWeeks }: BlanketContract, date: Date): boolean =>
  plannedWeeks.has(getWeekAndYearISO8601(date));

/** Hours for which it is worth coming. */
const shortestDay = 3;
/** Minutes. */
const longestDay = 8 * 60;

/** In euros for the customer, and the candidate's wage before taxes. */
export function pricesOf(work: BlanketWork, pay: Pay) {
  return { grossPerHour: pay.wage, feePerHour: pricePerHour(pay), feePerWeek: pricePerWeek(work, pay) };
}

/** A Monday in a week in which no clock changes. */
const usualMonday = new Date(2026, 0, 12);

/** A week without holidays. */
function pricePerWeek(work: BlanketWork, { doubleOnHolidays: _, ...pay }: Pay): number {
  const days = agreedWeek(work, usualMonday);
  if (work.roster.type === 'fixed')
    return round(
      sum(days, (day) => price({ ...pay, ...day })),
      2,
    );
  return round(pricePerHour(pay) * work.roster.hoursPerWeek + (pay.travelFee ?? 0) * days.length, 2);
}

const mornings = {
  title: {
    en: 'Filling shelves before we open',
    nl: 'Rekken vullen voor we opengaan',
    fr: 'Garnir les rayons avant l’ouverture',
    de: 'Regale füllen, bevor wir öffnen',
  },
  description: {
    en: 'Three mornings a week, always with the same team.',
    nl: 'Drie ochtenden per week, altijd met hetzelfde team.',
    fr: 'Trois matinées par semaine, toujours avec la même équipe.',
    de: 'Drei Vormittage pro Woche, immer mit demselben Team.',
  },
};

/** Three mornings a week for three months. */
export function morningWork({ company, language }: Customer, clock: Clock): BlanketWork {
  const { locations, subfunctions } = company;
  const morning = { parts: [{ start: 360, stop: 660 }], hasBreak: false };
  return {
    title: mornings.title[language],
    description: mornings.description[language],
    customerSubfunctionId: subfunctions.at(-1)!.id,
    address: { id: locations[0].id },
    allowedStatutes: [{ statute: 'Normal', requestedGrossPerHour: 13.5 }],
    languageIds: [3],
    requiredPeople: 1,
    from: clock.at(14, 12).toISOString(),
    to: clock.at(98, 12).toISOString(),
    roster: { type: 'fixed', monday: morning, wednesday: morning, friday: morning },
  };
}

/** A grocer looks for somebody, and one of the neighbours would like to. */
export function firstBlanketVacancies(world: World, clock: Clock): BlanketVacancy[] {
  const customer = world.customer(2003);
  const vacancy: BlanketVacancy = {
    id: world.newId(),
    customer,
    kind: 'interim',
    fields: { ...morningWork(customer, clock) },
    isOpen: true,
    isForAll: true,
    applications: [],
  };
  vacancy.applications.push({ id: world.newId(), vacancy, candidate: world.candidate(1003), status: 'Interested' });
  return [vacancy];
}
