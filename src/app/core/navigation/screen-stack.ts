import { inject, Injectable } from '@angular/core';
import { BrxRouter } from './brx-router';

/** What a screen goes back in: the app's router, or whatever the modal around it provides. */
@Injectable({ providedIn: 'root', useFactory: () => inject(BrxRouter) })
export abstract class ScreenStack {
  abstract canPop(): boolean;
  abstract pop(): Promise<unknown>;
  /** The input of the screen that is being built. */
  abstract getCurrentState<State>(): State | undefined;
}
