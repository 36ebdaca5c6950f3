import { inject, Injectable, InjectionToken, Injector, runInInjectionContext } from '@angular/core';
import { AppEvent } from '../common/app/app-event';
import { Trouble } from '../errors/trouble';
import { EventService } from '../events/event-service';
import { ComingDialogs } from '../feedback/coming-dialogs';
import { BrxRouter } from './brx-router';
import type { Door } from './door';

/** Asks something first, or shows a dialog instead of a page. Runs where services can be injected. */
type Flow<Input, Result> = (input: Input) => Promise<Result | undefined>;
export type FlowEntry = readonly [path: string, load: () => Promise<Flow<unknown, unknown>>];

/** A line of an area's table: what answers at a door. */
export const flow = <Input, Result>(door: Door<Input, Result>, load: () => Promise<Flow<Input, Result>>) =>
  [door.path, load] as FlowEntry;

/** The lines of all areas. */
export const DOOR_FLOWS = new InjectionToken<readonly FlowEntry[]>('DOOR_FLOWS', { factory: () => [] });

/** Opens the screens and dialogs of all areas, without knowing any of them. */
@Injectable({ providedIn: 'root' })
export class Doors {
  private readonly brxRouter = inject(BrxRouter);
  private readonly comingDialogs = inject(ComingDialogs);
  private readonly events = inject(EventService);
  private readonly injector = inject(Injector);
  private readonly trouble = inject(Trouble);
  private readonly flows = new Map(inject(DOOR_FLOWS));
  private readonly opening = new Set<string>();

  /** Waits until the dialog is closed, or until the page is shown. */
  async open<Input, Result>(
    door: Door<Input, Result>,
    ...[input]: [Input] extends [void] ? [] : [input: Input]
  ): Promise<Result | undefined> {
    const load = this.flows.get(door.path);
    if (!load) return this.show(door, input as Input);
    // A second tap, while the flow still asks the server or loads its dialog.
    if (this.opening.has(door.path)) return undefined;
    this.opening.add(door.path);
    const end = this.pass(load, input).finally(() => this.opening.delete(door.path));
    this.comingDialogs.expect(end);
    return end as Promise<Result>;
  }

  private async pass(load: FlowEntry[1], input: unknown): Promise<unknown> {
    // Until a dialog or page is there, the press would seem to have done nothing.
    this.events.publish(AppEvent.loadingShow);
    try {
      const run = await load().catch((error: unknown) => this.trouble.tell(error));
      return run && (await runInInjectionContext(this.injector, () => run(input)));
    } finally {
      this.events.publish(AppEvent.loadingHide);
    }
  }

  /** The page itself, without its flow: for the flow, once it has asked its questions. */
  async show<Input>(door: Door<Input, unknown>, input: Input): Promise<undefined> {
    await this.brxRouter.navigateTo(...door.wayWith(input));
    return undefined;
  }
}
