import { inject, Injectable } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import {
  ActionSheetController,
  AlertController,
  LoadingController,
  ModalController,
} from '../feedback/overlay-controllers';
import { ActiveViews } from '../navigation/active-views';
import { BrxRouter } from '../navigation/brx-router';
import { RavolaReceiverService } from '../partner-bank/ravola-receiver-service';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { AuthenticationService } from '../session/authentication-service';

const pauseBetweenBacks = 500;

/** Does what the partner bank's own app asks of us: go back, or open a page. */
@Injectable({ providedIn: 'root' })
export class PartnerBankEvents {
  private readonly actionSheets = inject(ActionSheetController);
  private readonly alerts = inject(AlertController);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly loadings = inject(LoadingController);
  private readonly modals = inject(ModalController);
  private readonly platform = inject(BrxPlatformService);
  private readonly receiver = inject(RavolaReceiverService);
  private lastRavolaBackEventTime = Date.now();

  /** Screens open below dialogs: `clearTheWay` closes them, unless people stay there. */
  start(clearTheWay: () => Promise<boolean>): void {
    this.receiver.initialize();
    this.receiver.goBack$$.subscribe(() => this.handleRavolaBackEvent(false));
    this.receiver.navigateToPage$$.subscribe(async (route) => {
      // A newcomer has to register first.
      if (this.authenticationService.userState && (await clearTheWay())) await this.brxRouter.navigateTo(route);
    });
  }

  async handleRavolaBackEvent(isSimulated: boolean): Promise<void> {
    if ((isSimulated && this.brxApp.isProductionApp()) || !this.platform.isRavola()) return;
    const now = Date.now();
    if (now - this.lastRavolaBackEventTime < pauseBetweenBacks)
      return this.log('Prevent spamming - Not enough time has passed since last call');
    this.lastRavolaBackEventTime = now;

    if (await this.loadings.getTop()) return this.log('Loading is open');
    const sheet = await this.actionSheets.getTop();
    if (sheet) {
      this.log('Action sheet is open');
      await sheet.dismiss();
    } else if (await this.alerts.getTop()) {
      this.log('Alert is open');
    } else {
      const picker = await this.modals.getTop();
      const page = ActiveViews.getActiveViews().at(-1);
      this.log(picker ? 'Picker is open' : (page?.screenName ?? 'No page is open'));
      // In a modal as at the back button of a phone: one step back, or closed.
      if (picker) document.dispatchEvent(new Event('backbutton'));
      else await page?.goBack();
    }
  }

  /** For testers without the bank's app: as if it had asked for the account. */
  handleSimulatedRavolaNavigateAccountEvent(): void {
    if (!this.brxApp.isProductionApp() && this.platform.isRavola())
      this.receiver.navigateToPage$$.next(['customer/account']);
  }

  private log(finding: string): void {
    console.log(`Ravola back event - ${finding}`);
  }
}
