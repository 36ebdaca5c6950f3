import { inject, Injectable } from '@angular/core';
import { BrxRouter } from '#core/navigation/brx-router';
import { SessionOwner } from '#core/session/session-owner';

/** Where a login leads: home, and on to the screen at which the last session has ended without its owner. */
@Injectable({ providedIn: 'root' })
export class WayInside {
  private readonly brxRouter = inject(BrxRouter);
  private readonly owner = inject(SessionOwner);

  open(home: string): Promise<void> {
    const screen = this.owner.takeInterruptedScreen(home);
    return screen && screen !== home ? this.brxRouter.setRootAbove([home], screen) : this.brxRouter.setRoot([home]);
  }
}
