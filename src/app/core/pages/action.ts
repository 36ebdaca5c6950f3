import { computed, ElementRef, inject, signal, untracked } from '@angular/core';
import { isObservable, type Observable } from 'rxjs';
import { answerOf } from '#core/transport/answer-of';
import { AppEvent } from '../common/app/app-event';
import { isServerResponse } from '../common/wire/http-status';
import { Trouble } from '../errors/trouble';
import { EventService } from '../events/event-service';
import { dialogsOnScreen } from '../feedback/dialogs-on-screen';
import { ActiveViews } from '../navigation/active-views';
import { BrxRouter } from '../navigation/brx-router';
import { Refusal, succeed } from '../transport/refusal';
import type { RpcAnswer } from '../transport/rpc-answer';

/** An answer of the legacy road that went well, or whatever else came. */
type Done<Result> = Result extends RpcAnswer<infer _> ? Extract<Result, { readonly status: 'OK' }> : Result;

export interface Action {
  /** Whether it is going on: for the `[loading]` of its buttons. Not while people are still asked about it. */
  (): boolean;
  /**
   * Sends a change, then leads on. Further presses do nothing until the screen has left. Whatever keeps the change
   * from being made is told in words, once the screen shows how things stand now: others may have been quicker, or
   * only the answer got lost. People who have gone elsewhere meanwhile are not led on; the screen there is read anew.
   */
  run<Result>(
    send: () => Promise<Result> | Observable<Result>,
    leadOn?: (result: Done<Result>) => unknown,
    /** In place of the alert with the server's words, while this screen is still open. */
    refused?: (refusal: Refusal) => unknown,
  ): Promise<void>;
}

let running = 0;

/** Whether a change is on its way. It has the screen read anew itself, once its answer is there. */
export const isChanging = (): boolean => running > 0;

/** Why something didn't work is more urgent than what a slow connection brings. */
const patience = 2000;

/**
 * Something that a person does on a screen and that the server has to hear: `readonly sending = action();`
 * A field of the screen, never of a service: that has no element, and outlives the screen.
 */
export function action(): Action {
  const events = inject(EventService);
  const router = inject(BrxRouter);
  const trouble = inject(Trouble);
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const visit = router.top();
  // A dialog or a step of a flow can go while the screen below stays.
  const isHere = () => router.top() === visit && element.isConnected;
  const state = signal<'ready' | 'running' | 'done'>('ready');
  // Until it is out of sight, a screen that leaves takes no second press.
  const isBusy = computed(() => state() === 'running' || (state() === 'done' && !isHere()));
  let dialogsBefore = 0;
  const isAsking = computed(() => state() === 'running' && dialogsOnScreen() > dialogsBefore);

  const run: Action['run'] = async (send, leadOn, refused) => {
    if (isBusy()) return;
    dialogsBefore = untracked(dialogsOnScreen);
    state.set('running');
    running++;
    try {
      const result = await waitFor(send());
      if (isServerResponse(result)) succeed(result as RpcAnswer);
      if (isHere()) await leadOn?.(result as never);
      else if (leadOn) void readAnew();
      state.set('done');
      // The server can be reached again.
      if (ActiveViews.hasFailed(router.top())) void readAnew();
    } catch (error) {
      await Promise.race([readAnew(), new Promise((resolve) => setTimeout(resolve, patience))]);
      state.set('done');
      if (error instanceof Refusal && refused && isHere()) await refused(error);
      else await trouble.tell(error);
    } finally {
      running--;
    }
  };

  /** Else people find what they have just changed as it was, and do it once more. */
  const readAnew = () => ActiveViews.readAnew(router.top());

  /** The app says that it waits, unless a busy button does. */
  async function waitFor<Result>(sent: Promise<Result> | Observable<Result>): Promise<Result | undefined> {
    events.publish(AppEvent.loadingShow);
    try {
      return await (isObservable(sent) ? answerOf(sent) : sent);
    } finally {
      events.publish(AppEvent.loadingHide);
    }
  }
  return Object.assign(() => isBusy() && !isAsking(), { run });
}
