import { inject, Injectable } from '@angular/core';
import type { JobShift } from '#core/models/job-shift';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { type Refusal, succeed } from '#core/transport/refusal';
import { CustJobService } from '#domain/jobs/cust-job-service';

/** What customers are asked before an offer goes out or is taken back, wherever they do so. */
@Injectable({ providedIn: 'root' })
export class OfferQuestions {
  private readonly alertService = inject(BrxAlertService);
  private readonly jobs = inject(CustJobService);
  private readonly texts = inject(AppTranslateService);
  private readonly trouble = inject(Trouble);

  /** More people than places: does the customer want them all, or just the first to accept? */
  async acceptsFullShifts(shifts: readonly JobShift[]): Promise<boolean> {
    const full = shifts.filter(({ selected = 0, wanted = 0 }) => selected >= wanted);
    if (!full.length) return true;
    const people = (full[0].selected ?? 0) + 1;
    const say = (key: string, params?: object) => this.texts.translate(key, { ...params });
    const { value } = await this.alertService.alertP({
      cssClass: 'alert-buttons-large',
      header: say('fcfs.help.title'),
      message: say('JobManage.fcfshelpmoreposition.message', { cand: people, cand2: people, nr: full[0].wanted }),
      buttons: [
        {
          text: say('fcfs.helpmoreposition.sameposasfav', { fav: people }),
          value: 'sameasfav',
          cssClass: 'alert-button-outline',
        },
        { text: say('fcfs.helpmoreposition.fillfaster'), value: 'fillfaster' },
      ],
    });
    if (value === 'sameasfav') succeed(await this.editShiftsUpdateNr(full));
    return !!value;
  }

  wantsToRevoke(): Promise<boolean> {
    return this.alertService.isSure({
      header: 'JobManage.revokeoffer',
      message: 'jobmanage.revokeoffer.confirmationtext',
      no: 'tk.cancel',
      yes: 'JobManage.revokeoffer',
      isFinal: true,
    });
  }

  /** Why an offer could not be taken back. */
  tellWhyNot(refusal: Refusal): Promise<void> {
    return refusal.message === 'too'
      ? this.alertService.alertOk(this.texts.translate('JobManage.toomany'))
      : this.trouble.tell(refusal);
  }

  /** Makes room in shifts that are full for one person more. */
  private editShiftsUpdateNr(shifts: readonly JobShift[]) {
    return this.jobs.editShifts(shifts.map((shift) => ({ ...shift, nr: (shift.selected ?? 0) + 1 })));
  }
}
