import { inject, Injectable } from '@angular/core';
import { BlanketSending } from '../roster/blanket-sending';
import { JobCreateController } from '../wizard/job-create-controller';
import { Receivers } from '../wizard/receivers';
import { CustomerPromoPageService } from './customer-promo-page-service';

/** The last question about a job is who shall hear of it. Then it goes out. */
@Injectable({ providedIn: 'root' })
export class SendButtons {
  private readonly blanketSending = inject(BlanketSending);
  private readonly ctrl = inject(JobCreateController);
  private readonly customerPromoPageService = inject(CustomerPromoPageService);
  private readonly receivers = inject(Receivers);
  private readonly draft = this.ctrl.draft;

  /** Gives what is left to do, and nothing if people think better of it. */
  async showSendButtons(): Promise<(() => Promise<void>) | undefined> {
    const hasPool = !!this.ctrl.customer.hasfavs && !this.draft.isJobDay();
    const chosen = await this.receivers.choose(hasPool);
    if (!chosen) return undefined;
    const selectingPool = chosen === 'favorites';
    const jobType = this.draft.jobType();
    const job = await this.customerPromoPageService.handlePromoPages(this.draft.job(), jobType, { selectingPool });
    if (!job) return undefined;
    return async () => {
      this.draft.set({ job });
      if (selectingPool) return this.ctrl.goSelectFavorites();
      await (jobType === 'blanket' ? this.blanketSending.invite([]) : this.ctrl.inviteAll());
      await this.ctrl.goThankYou();
    };
  }
}
