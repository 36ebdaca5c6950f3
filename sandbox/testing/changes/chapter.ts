import type { Endpoints } from '#api/endpoints';
import type { ParametersOf } from '#api/runtime/endpoint';
import type { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import type { NegoStatus } from '#core/common/work/nego-status';
import { start } from '#sandbox/world/first-jobs';
import { bring } from '#sandbox/world/history';
import type { Negotiation } from '#sandbox/world/jobs';
import type { Intention } from '#sandbox/world/people';
import type { Upload } from '#sandbox/world/uploads';
import type { World } from '#sandbox/world/world';

export const [emma, hugo, priya, murat] = [1001, 1004, 1005, 1008];
export const [sofie, ruben, julien, katrin] = [2001, 2002, 2004, 2005];

/** Values that stand nowhere else. */
export const marks = new Set<string>();
export const mark = <Value extends string | number>(value: Value): Value => {
  marks.add(String(value));
  return value;
};
let last = 70_000;
export const number = () => mark(++last);
/** Euros, few enough to be charged. */
export const amount = () => mark(Number(`31.${++last}`));
/** Minutes of an evening, when there is no other work. */
export const evening = () => mark(Number(`1031.${++last}`));
export const text = () => mark(`Zq${++last}`);
export const day = () => mark(new Date(Date.UTC(2031, 0, ++last % 10_000)).toISOString().slice(0, 10));
export const file = (): Upload => ({ fileName: text(), type: 'image/png', content: Buffer.from('a picture') });

export interface Change {
  readonly by: number;
  readonly request: string;
  readonly given: object;
}
type Received<T> = { [Key in keyof T]: NonNullable<T[Key]> extends Blob ? Upload : T[Key] };
/** A request of the newer road, which has types. */
export const rest = <Name extends keyof Endpoints>(
  by: number,
  request: Name,
  given: Partial<Received<ParametersOf<Endpoints[Name]>>>,
): Change => ({ by, request, given });
export const legacy = (by: number, request: string, given: object): Change => ({ by, request, given });

/** Two people in a country, and all that one of them sends with content of its own. Later steps see what earlier ones made. */
export interface Chapter {
  readonly pair: readonly [candidate: number, customer: number];
  readonly changes: (world: World) => Generator<Change>;
  /** What never comes back, and why. */
  readonly lost?: Readonly<Record<string, string>>;
}

/** In radians. */
const positions = { BE: { latitude: 0.888, longitude: 0.082 }, FR: { latitude: 0.7985, longitude: 0.0842 } };
export const place = (country: 'BE' | 'FR') => ({
  street: text(),
  number: text(),
  bus: text(),
  zipcode: text(),
  city: text(),
  country,
  ...positions[country],
});

export const plan = { parts: [{ start: 600, stop: 960 }] };

/** A day of work between the two of a chapter, some days from now. */
export function work(
  world: World,
  contract: Intention,
  status?: NegoStatus,
  hire?: HireStatus,
  distance = 9,
  type: JobType = JobType.Normal,
): Negotiation {
  const [candidate, customer] = contract === 'Interim' ? [emma, sofie] : [hugo, julien];
  const words = { en: 'Work', nl: 'Werk', fr: 'Travail', de: 'Arbeit' };
  const common = { title: words, description: words, days: [distance], type };
  const job = start(world, world.customer(customer), contract, { ...common, hours: plan.parts }, 0);
  return bring(world, job, world.candidate(candidate), status, hire)[0];
}
