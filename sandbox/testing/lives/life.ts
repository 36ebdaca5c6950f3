import { addDays, format } from 'date-fns';
import { endpoints } from '#api/endpoints';
import type { Endpoint } from '#api/runtime/endpoint';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { Sandbox } from '#sandbox/sandbox';
import { startOf, type Hours } from '#sandbox/world/jobs';
import type { Answer, Ask } from '../ask';

/** A way on that a page shows: the request that its button sends. */
export type Way = readonly [request: string, given: object];

/** Asks what somebody's page asks, and gives what can be done there. */
export type Page = (life: Life, who: number) => AsyncGenerator<Way>;

/** Where a life is lived. */
export interface Place {
  readonly company: number;
  readonly people: readonly number[];
  readonly subfunction: number;
  readonly locationId: number;
}

/** Everything that is left to chance. The same number gives the same life. */
export class Life {
  private seed: number;

  constructor(
    number: number,
    readonly place: Place,
    readonly sandbox: Sandbox,
    private readonly send: Ask,
  ) {
    this.seed = number * 7919;
  }

  readonly chance = (share: number): boolean => this.random() < share;
  readonly oneOf = <One>(list: readonly One[]): One => list[Math.floor(this.random() * list.length)];
  readonly some = <One>(list: readonly One[], share = 0.6): One[] => list.filter(() => this.chance(share));

  /** One of the next days. */
  readonly day = (): string => this.dayIn(this.oneOf([1, 2, 3, 4, 5, 6]));
  readonly dayIn = (days: number): string => format(addDays(this.sandbox.clock.now(), days), 'yyyy-MM-dd');
  readonly isAhead = (hours: Hours): boolean => startOf(hours) > this.sandbox.clock.now();

  /** Some hours, now and then with a break and more after it. */
  readonly hours = (): ShiftPart[] => {
    const start = 60 * this.oneOf([7, 9, 9, 12, 13, 18]);
    const stop = start + 60 * this.oneOf([3, 4, 5]);
    return [{ start, stop }, ...this.some([{ start: stop + 30, stop: stop + 150 }], 0.3)];
  };

  /** Newer requests name somebody in the address, and have a name of their own for what goes along. */
  readonly ask = (who: number, request: string, { body, ...given }: Answer = {}): Promise<Answer> => {
    const line = (endpoints as Readonly<Record<string, Endpoint>>)[request];
    const [name = 'body'] = Object.keys(line?.shape.body ?? {});
    const period = line && { from: '2026-03-01', to: '2026-04-30' };
    const asker = line && { id: who, customerid: who, candidateid: who };
    return this.send(who, request, { ...period, ...asker, ...given, ...(body && { [name]: body }) });
  };

  /** Whether the company has got as many jobs out as it can look after. */
  readonly isBusy = async (who: number): Promise<boolean> =>
    (await this.ask(who, 'customerVacanciesGetVacancies')).length > 3;

  private random(): number {
    this.seed = (this.seed * 48271) % 2147483647;
    return this.seed / 2147483647;
  }
}
