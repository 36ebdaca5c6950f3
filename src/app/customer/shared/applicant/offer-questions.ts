import { inject, Injectable } from '@angular/core';
import type { DateValue } from '#core/common/dates/dates';
import type { JobShift } from '#core/models/job-shift';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { type Refusal, succeed } from '#core/transport/refusal';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { Formats } from '#shared/formats/formats';

interface Day {
  readonly at: DateValue;
}

/** What customers are asked before an offer goes out or is taken back, wherever they do so. */
@Injectable({ providedIn: 'root' })
export class OfferQuestions {
  private readonly alertService = inject(BrxAlertService);
  private readonly formats = inject(Formats);
  private readonly jobs = inject(CustJobService);
  private readonly texts = inject(AppTranslateService);
  private readonly trouble = inject(Trouble);

  /** False when the person has other work at that time. The customer is told on which days, and can leave them out. */
  async areFree(shifts: readonly Day[]): Promise<boolean> {
    const isTaken = async (days: readonly Day[]) =>
      succeed(await this.jobs.checkOfferForOverLappingShifts(days)).overlap;
    if (!(await isTaken(shifts))) return true;
    // That answer is about all of them.
    const answers = shifts.length > 1 ? await quietly(Promise.all(shifts.map((day) => isTaken([day])))) : undefined;
    const days = shifts.filter((_, index) => answers?.[index]).map(({ at }) => this.formats.date(at, 'short'));
    await this.alertService.alertOk({
      header: this.formats.names(days),
      message: this.texts.translate('sendOffer.jobHasOverlappingShifts'),
    });
    return false;
  }

  /** More people than places: false when the customer doesn't want that. */
  async acceptsFullShifts(shifts: readonly JobShift[]): Promise<boolean> {
    const full = shifts.filter(({ selected = 0, wanted = 0 }) => selected >= wanted);
    const taken = full.filter(({ accepted = 0, wanted = 0 }) => accepted >= wanted);
    const offered = full.filter((shift) => !taken.includes(shift));
    if (taken.length && !(await this.wantsMorePlaces(taken))) return false;
    const answer = offered.length ? await this.askHowMany(offered) : 'fillfaster';
    const growing = answer === 'sameasfav' ? full : taken;
    if (answer && growing.length) await this.addPlaces(growing);
    return !!answer;
  }

  /** Nobody else can accept once a place is taken. */
  private wantsMorePlaces(taken: readonly JobShift[]): Promise<boolean> {
    return this.alertService.isSure({
      header: 'fcfs.help.title',
      message: 'JobManage.full.message',
      params: { days: this.formats.eachDay(taken.map(({ at }) => at)) },
      no: 'tk.cancel',
      yes: 'JobManage.full.add',
    });
  }

  /** Them all, or just the first to accept? */
  private async askHowMany(full: readonly JobShift[]): Promise<string | undefined> {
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
    return value;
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

  /** Room for one person more. The hours of the plan stay: what one of them was offered may differ. */
  private async addPlaces(full: readonly JobShift[]): Promise<void> {
    const { shifts } = await this.jobs.getFullJob(full[0].job!);
    const growing = shifts.filter(({ id }) => full.some((one) => one.id === id));
    const withRoom = growing.map((shift) => ({ ...shift, nr: Math.max(shift.wanted, shift.selected + 1) }));
    succeed(await this.jobs.editShifts(withRoom));
  }
}
