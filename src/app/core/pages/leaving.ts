import { inject, Injectable } from '@angular/core';
import { BrxToastService } from '../feedback/brx-toast-service';
import { BrxAlertService } from '../navigation/brx-alert-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { Once } from '../transport/once';

/** What people hear when they leave something half filled in, or sent without an answer. */
@Injectable({ providedIn: 'root' })
export class Leaving {
  private readonly alerts = inject(BrxAlertService);
  private readonly once = inject(Once);
  private readonly texts = inject(AppTranslateService);
  private readonly toasts = inject(BrxToastService);

  /** Asks before input is lost. What has been sent isn't. */
  mayLoseInput(): Promise<boolean> {
    return this.once.holdBackUntil(this.ask());
  }

  private async ask(): Promise<boolean> {
    const hasArrived = await this.once.hasArrived();
    if (hasArrived) {
      void this.toasts.showToast(this.texts.translate('trouble.arrived'), 'success', { duration: 6000 });
      return true;
    }
    return this.alerts.isSure({
      header: 'tk.flow.leave.title',
      message: hasArrived === undefined ? 'tk.flow.leave.unsure' : 'tk.flow.leave.message',
      no: 'tk.flow.leave.stay',
      yes: 'tk.flow.leave.go',
    });
  }
}
