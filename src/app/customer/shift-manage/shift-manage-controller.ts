import { inject, Injectable } from '@angular/core';
import { map, switchMap } from 'rxjs';
import { firstStart, getPartsDuration, lastStop, type ShiftPart } from '#core/common/dates/shift-timing';
import { PaidBreakType } from '#core/common/money/paid-break';
import { Country } from '#core/common/places/country';
import { CandidateType } from '#core/common/work/candidate-type';
import { HireStatus, MissedHireStatus } from '#core/common/work/hire-status';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { writeFlags } from '#core/common/wire/wire-flags';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { OAuthScope } from '#core/session/oauth-scope';
import { answerOf } from '#core/transport/answer-of';
import { Once } from '#core/transport/once';
import { Outdated, type Refusal, SentBefore, succeed } from '#core/transport/refusal';
import { CustomerCreditService } from '#domain/finance/customer-credit-service';
import { SharedCustomerFinanceSettingsService } from '#domain/finance/shared-customer-finance-settings-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { RatedAgain, ShiftManageShift, ShiftScore } from '#domain/jobs/hours-to-confirm';
import { jobFlags } from '#domain/jobs/job-flags';
import { PaymentService } from '#domain/payment/payment-service';
import { SharedCandidateQualityService } from '#domain/reviews/shared-candidate-quality-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { prolongJob } from '#shared/doors/customer/job-create';
import { endJobDay } from '#shared/doors/customer/shift-manage';
import { CostCenterErrorModal } from '#shared/money/cost-center-error-modal';
import { RateAppService } from '#shared/phone/rate-app-service';
import type { Hire } from './confirm-hours/hire';
import { feedbackOverview, feedbackRating, hoursToConfirm } from './shift-doors';

const { Absent, ClockedIn, ConfirmedByCandidate, ConfirmedByCustomer, Paid } = HireStatus;
const ended: readonly HireStatus[] = [ConfirmedByCustomer, ConfirmedByCandidate, ...MissedHireStatus, Paid];

export const noScore: ShiftScore = { score1: 0, score2: 0, score3: 0, score4: 0, score5: 0, score: 0, feedback: '' };

/** A day of work and how the customer ends it. */
export interface EndedShift {
  readonly hire: Hire;
  readonly shift: ShiftManageShift;
  readonly score: ShiftScore;
  readonly discountIds: readonly number[];
  /** Missing while nobody knows it. */
  readonly toPay?: number;
  /** Opened from the things to do: it leads back there, not to the calendar. */
  readonly fromHome?: boolean;
}

/** What the customer thinks of somebody who has worked. */
export interface Opinion {
  readonly scores: ShiftScore;
  readonly isFavorite: boolean;
  readonly istopper: boolean;
  readonly banlink: boolean;
  readonly traitIds: readonly number[];
  readonly traitNames: string;
}

/** From shifts to their hours, ratings and prolongations. */
@Injectable({ providedIn: 'root' })
export class ShiftManageController extends BaseController {
  readonly brxModalService = inject(BrxModalService);
  /** Ratings that weren't sent, because the customer stepped back to the hours; by negotiation. */
  readonly opinions = new Map<number, Opinion>();
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly credits = inject(CustomerCreditService);
  private readonly custJobService = inject(CustJobService);
  private readonly doors = inject(Doors);
  private readonly financeSettingsService = inject(SharedCustomerFinanceSettingsService);
  private readonly once = inject(Once);
  private readonly paymentService = inject(PaymentService);
  private readonly qualityService = inject(SharedCandidateQualityService);
  private readonly rateAppService = inject(RateAppService);
  private readonly trouble = inject(Trouble);

  /** Who has come to work is known by the whole name. */
  nameOnDay({ firstname, callingname, lastname }: ShiftManageShift): string {
    return this.nameOf({ firstname, callingname, lastname, hascontractwithcust: true });
  }

  /** Companies that divide costs can't confirm hours here, and are told so. */
  async stopsAtCostCenters(): Promise<boolean> {
    const settings$ = this.financeSettingsService.getCustomerFinanceSettings();
    const settings = await answerOf(settings$);
    if (settings?.useCostCenters) await this.brxModalService.openModal(CostCenterErrorModal);
    return !!settings?.useCostCenters;
  }

  async getDetail(negotiationId: number) {
    return succeed(await this.custJobService.getNegoShiftForFeedback(negotiationId));
  }

  async openConfirmHours(negotiationId: number, fromHome = false): Promise<void> {
    if (await this.stopsAtCostCenters()) return undefined;
    const detail = await this.getDetail(negotiationId);
    const { shift } = detail;
    if (isEnded(shift)) return this.showFeedbackAlert(shift);
    if (shift.type === JobType.Jobday) return this.doors.open(endJobDay, { date: shift.at, shift: shift.id, fromHome });
    return this.doors.show(hoursToConfirm, { negotiationId, fromHome, detail });
  }

  async openRatingScreen(negotiationId: number): Promise<void> {
    const { shift } = await this.getDetail(negotiationId);
    if (shift.score > 0) return this.showFeedbackAlert(shift);
    // Open hours are confirmed together with the stars.
    return isEnded(shift) ? this.doors.open(feedbackRating, { shift }) : this.openConfirmHours(negotiationId);
  }

  async showFeedbackAlert(shift: ShiftManageShift): Promise<void> {
    const { value } = await this.alertService.alertP({
      header: this._('feedback.alreadygiventocandidate.title'),
      message: this._('feedback.alreadygiventocandidate.text'),
      buttons: [
        { text: this._('feedback.alreadydone.showFeedback'), value: 'showfeedback', cssClass: 'alert-button-outline' },
        { text: this._('tk.ok'), value: 'OK' },
      ],
    });
    if (value === 'showfeedback') await this.doors.open(feedbackOverview, shift);
  }

  /**
   * Sends the hours and gives what the day costs. Confirming an identity asks for a fresh login: without one nothing is
   * sent, and nothing returned.
   */
  async endShift(ended: EndedShift, needsSignIn: boolean): Promise<number | undefined> {
    if (!needsSignIn) return this.sendEnd(ended);
    let price: number | undefined;
    const send = async () => (price = await this.sendEnd(ended));
    await this.authenticationService.withElevatedPermissions(OAuthScope.CustomerElevated, 'endShift', send);
    return price;
  }

  private async sendEnd({ hire, shift, score, discountIds, toPay, fromHome }: EndedShift): Promise<number> {
    const { negotiation } = hire;
    const sent =
      hire.status === Absent ? { ...hire, ...noScore, paidbreak: PaidBreakType.unpaid } : withColdHours(hire, shift);
    let now: ShiftManageShift | undefined;
    const answer = await this.once.create({
      content: ['hours', negotiation],
      // `find` can't tell whether all of these were sent, so a second try must have the same.
      details: [sent, score, discountIds],
      isUnique: true,
      send: async () => {
        // Until somebody has clocked out, what is registered grows with every minute.
        const isOut = now?.hirestatus !== ClockedIn;
        if (now && isOut && registeredIn(now) !== registeredIn(shift)) throw new OtherHours(negotiation, fromHome);
        const isPaid = hire.status !== Absent && shift.target !== JobTarget.Volunteer;
        if (isPaid && (await this.credits.isLessThanShown(this.customer.id, toPay))) throw new LessCredit();
        return succeed(await this.paymentService.endShift(writeFlags(sent, jobFlags), score, discountIds));
      },
      find: async () => {
        now = (await this.getDetail(negotiation)).shift;
        return isEnded(now) ? [{ id: negotiation, isOther: !isEndedAs(now, sent) }] : [];
      },
    });
    // The answer got lost, and with it the price.
    return 'hire' in answer ? answer.hire.newGross : 0;
  }

  /**
   * Hours can't be confirmed twice: what arrived first counts, whatever was changed before the second press. If the
   * candidate has registered others, the customer sees those before anything is paid.
   */
  async sayWhyNotEnded(refusal: Refusal): Promise<void> {
    await this.trouble.tell(refusal);
    if (refusal instanceof SentBefore || refusal instanceof OtherHours) await this.goRoot();
    if (refusal instanceof OtherHours) await this.openConfirmHours(refusal.negotiation, refusal.fromHome);
  }

  /** A shift with what both sides have said of it. */
  async getFeedback({ negotiation, candid, id }: Pick<ShiftManageShift, 'negotiation' | 'candid' | 'id'>) {
    const [{ hire }, { candidate }] = await Promise.all([
      this.custJobService.getHire(negotiation).then(succeed),
      this.custJobService.getCandidate(candid, id).then(succeed),
    ]);
    return { hire, candidate };
  }

  async submitRatings(hire: RatedAgain, score: ShiftScore): Promise<void> {
    succeed(await this.custJobService.submitRatings(hire, score));
  }

  /** The day is already rated by now, so a failure here only shows a warning. */
  async updateTraitsOfReview({ candid, negotiation }: ShiftManageShift, traitIds: readonly number[]): Promise<void> {
    if (!traitIds.length) return;
    const review$ = this.qualityService.getCandidateReviewsByNegotiationId(candid, negotiation);
    const named$ = review$.pipe(
      switchMap(({ id }) => this.candidateService.createCandidateReview(candid, traitIds, id)),
      map(() => true),
    );
    if (!(await quietly(named$))) void this.showToast('shiftManage.qualitiesNotSaved', true, 'warning');
  }

  /** Leads on once the day has ended. */
  async showEnd({ hire, shift, score, fromHome }: EndedShift, price: number, prolong = false): Promise<void> {
    if (prolong) {
      await this.goRoot();
      void this.showToast('ShiftManage.hoursconfirmed', true);
      return this.doors.open(prolongJob, { jobId: shift.job, candidates: [toCandidate(shift)] });
    }
    // Back to the same day in the calendar, where others may wait for their hours.
    const shiftDate = fromHome ? undefined : shift.at;
    if (hire.status === Absent) {
      const { absentreason } = hire;
      await this.success(UserDomain.customer, 'candabsent', { state: { absentreason, shiftDate } });
      return undefined;
    }
    if (this.customer.country === Country.Belgium) this.rateAppService.checkRatingAndRate(score);
    const isVolunteerWork = shift.target === JobTarget.Volunteer;
    await this.success(UserDomain.customer, 'cusfeedback', { state: { price, shiftDate, isVolunteerWork } });
    return undefined;
  }
}

/** There is less to pay the hours with than the page of the hours has told. */
export class LessCredit extends Outdated {
  constructor() {
    super('shiftManage.lessCredit');
  }
}

/** They were registered since the customer has read the day. */
class OtherHours extends Outdated {
  constructor(
    readonly negotiation: number,
    readonly fromHome?: boolean,
  ) {
    super();
  }
}

/** What the candidate says of the day. */
const registeredIn = ({ actualparts, extraone, extratwo, extrathree }: ShiftManageShift): string =>
  JSON.stringify([
    actualparts.map(({ start, stop, break: pause }) => [start, stop, pause ?? 0]),
    extraone,
    extratwo,
    extrathree,
  ]);

export const isEnded = ({ hirestatus }: ShiftManageShift): boolean => ended.includes(hirestatus);

/** With the same hours, wherever the backend has put the break. A colleague may have counted others. */
function isEndedAs({ hirestatus, at, actualparts }: ShiftManageShift, { status, absentreason, parts }: Hire): boolean {
  // The reason of an absence is its state.
  if (status === Absent) return hirestatus === absentreason;
  if (MissedHireStatus.includes(hirestatus)) return false;
  const toText = (worked: readonly ShiftPart[]) =>
    [firstStart([...worked]), lastStop([...worked]), getPartsDuration(at, worked)].join();
  return toText(actualparts) === toText(parts);
}

function withColdHours(hire: Hire, { flags }: ShiftManageShift): Hire {
  const hasHours = !!(hire.extraone || hire.extratwo || hire.extrathree);
  return flags.temperature && hasHours ? { ...hire, extratype: 'T' } : hire;
}

function toCandidate(shift: ShiftManageShift): Candidate {
  const { candid: id, firstname, lastname, callingname, idvalidated, identityvalidated, candpicturl } = shift;
  const { favoritetype: type = CandidateType.None } = shift;
  return new Candidate({
    id,
    firstname,
    lastname,
    callingname,
    idvalidated,
    identityvalidated,
    type,
    candpicturl,
    candpicttinyurl: candpicturl,
  });
}
