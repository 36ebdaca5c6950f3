import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import { HireStatus } from '#core/common/work/hire-status';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import type { Action } from '#core/pages/action';
import { BaseController } from '#core/pages/base-controller';
import { look } from '#core/transport/once';
import { type Refusal, SentBefore, succeed } from '#core/transport/refusal';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { ClockOutShift } from '#domain/jobs/clock-records';
import { clockOut } from '#shared/doors/candidate/clockinout';
import { RateAppService } from '#shared/phone/rate-app-service';
import { avgRating } from '../shared/customer-rating';
import { getResultMessage } from '../shared/result-message';
import { isSettled } from '../shared/time-at-work';
import {
  clockOutConfirmation,
  clockOutDetail,
  clockOutFeedback,
  type ClockOutResult,
  clockOutSuccess,
} from './clock-out-doors';

/** Nothing is left to do. */
const settled = ['feedback.alreadygiventocustomer.text', 'clockinout.alreadydone'];

/** The end of a day's work: the hours, what is paid on top, and the result. */
@Injectable({ providedIn: 'root' })
export class ClockInOutController extends BaseController {
  readonly lsClockOutScan = 'clockoutscane';
  /** What candidates were saying of a company when they stepped back to their hours, by negotiation. */
  readonly opinions = new Map<number, Partial<ClockOutShift>>();
  private readonly alerts = inject(BrxAlertService);
  private readonly doors = inject(Doors);
  private readonly jobs = inject(CandJobService);
  private readonly rateApp = inject(RateAppService);

  async openClockInOut(negotiation: number): Promise<void> {
    await this.doors.open(clockOut, { negotiation });
  }

  async openClockOutDetail(shift: ClockOutShift, isQRConfirmation = false): Promise<void> {
    await this.doors.open(isQRConfirmation ? clockOutConfirmation : clockOutDetail, { shift, isQRConfirmation });
  }

  /** For those who want their hours confirmed by the company's code. */
  openClockOutDtlToConfHours(opening: Action, { negotiation, nett }: ClockOutResult): Promise<void> {
    return opening.run(
      () => this.getShiftDetails(negotiation),
      // The shift knows only what the planned hours bring.
      (shift) => this.openClockOutDetail({ ...shift, nett }, true),
    );
  }

  async openRatingScreen(shift: ClockOutShift): Promise<void> {
    await this.doors.open(clockOutFeedback, { shift });
  }

  async getShiftDetails(negotiation: number): Promise<ClockOutShift> {
    const { shift } = succeed(await this.jobs.getShiftDetailsForNego(negotiation));
    return { ...shift, break: shift.minbreak || 30 };
  }

  setClockOutLocalStorageVariable(value: 'Y' | 'N'): void {
    localStorage.setItem(this.lsClockOutScan, value);
  }

  getClockOutLocalStorageVariable(): string | null {
    return localStorage.getItem(this.lsClockOutScan);
  }

  async openClockOutSuccessScreen(result: ClockOutResult): Promise<void> {
    await this.doors.open(clockOutSuccess, result);
  }

  doClockOut(sending: Action, shift: ClockOutShift, withReview = false): Promise<void> {
    return sending.run(
      () =>
        this.jobs.doClockInOut(this.setExtraValue({ ...shift, status: HireStatus.ClockedOut, newparts: shift.parts })),
      ({ newFee, shiftConfirmed }) => {
        const { negotiation, commercialname, automateadvances, nett, showqronhometoconfirmhours } = shift;
        if (withReview && this.brxApp.candidate?.country === Country.Belgium) this.rateApp.checkRatingAndRate(shift);
        return this.openClockOutSuccessScreen({
          negotiation,
          commercialname,
          automateadvances,
          nett: newFee ?? nett,
          showQrOption: showqronhometoconfirmhours && !shiftConfirmed,
        });
      },
      (refusal) => this.handleClockInError(refusal, shift),
    );
  }

  /** What was settled before is told, and leads home. All else can be mended and sent again. */
  private async handleClockInError(refusal: Refusal, { negotiation }: ClockOutShift): Promise<void> {
    const key = getResultMessage(refusal);
    const isKnown = settled.includes(key) || refusal instanceof SentBefore;
    const visit = this.brxRouter.top();
    // The company may have been faster.
    const isOver = quietly(look(async () => isSettled(await this.getShiftDetails(negotiation))));
    const message = this.getErrorMessage({ message: key });
    await this.alerts.alertOk(isKnown ? { header: this._('clockinout.title'), message } : message);
    // Until that is known, people may have gone elsewhere by themselves.
    if (isKnown || ((await isOver) && this.brxRouter.top() === visit)) await this.goRoot();
  }

  doConfirmHoursViaQr(sending: Action, shift: ClockOutShift, qrCode: string): Promise<void> {
    const { id, negotiation, parts, hasbreak, fee, customername, automateadvances } = shift;
    return sending.run(
      () => this.jobs.confirmHireViaQr(id, qrCode, { parts, paidbreak: fee?.info?.paidbreak, hasbreak }),
      ({ newFee = 0 }) =>
        this.openClockOutSuccessScreen({ negotiation, automateadvances, commercialname: customername, nett: newFee }),
      (refusal) => this.handleClockInError(refusal, shift),
    );
  }

  private setExtraValue(hire: ClockOutShift): ClockOutShift {
    const isCold = hire.flags.temperature && [hire.extraone, hire.extratwo, hire.extrathree].some(Number);
    const rating = avgRating(hire);
    return { ...hire, extratype: isCold ? 'T' : hire.extratype, rating, score: rating };
  }
}
