import { inject, Injectable } from '@angular/core';
import { BrxRouter } from '#core/navigation/brx-router';
import { SessionOwner } from '#core/session/session-owner';

/** Where a login leads: home, or back to the screen at which the last session has ended without its owner. */
@Injectable({ providedIn: 'root' })
export class WayInside {
  private readonly brxRouter = inject(BrxRouter);
  private readonly owner = inject(SessionOwner);

  async open(home: string): Promise<void> {
    const { address = '', screens = [] } = this.owner.takeInterruption() ?? {};
    const [role] = home.split('/');
    const isElsewhere = address.startsWith(`/${role}/`) && address.split('?')[0] !== `/${home}`;
    await (isElsewhere ? this.brxRouter.reopen(address, screens, home) : this.brxRouter.setRoot([home]));
  }
}
