import { computed, Injectable, type Signal, signal } from '@angular/core';
import type { CandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import type { CandidateReview } from '#domain/reviews/candidate-review';
import type { DayAccount, TimesheetDay, TimesheetDayOverview, TimesheetExpense } from './timesheet-records';
import type { CandidateDidNotWorkDetails } from './timesheet-requests';

export interface CandidateReviewDetails {
  readonly candidateId?: number;
  readonly functionId?: number;
  readonly review?: CandidateReview;
}

interface Review {
  /** Only once the day has been handed in. */
  readonly timesheetId?: number;
  readonly isReadonly: boolean;
  readonly dayOverview?: TimesheetDayOverview;
  /** What the worked day is held against: how the other side, or once the person on screen, remembers it. */
  readonly otherAccount?: DayAccount;
  /** The card of the other side: of the customer for candidates, of the candidate for customers. */
  readonly candidateBasicInfo?: CandidateCardConfig;
  /** In euros. */
  readonly tip: number;
  readonly expenses: readonly TimesheetExpense[];
  readonly discountIds: readonly number[];
  /** What the invoice gets less, in euros. */
  readonly timesheetCredit: number;
  readonly candidateReviewDetails?: CandidateReviewDetails;
  readonly candidateDidWork: boolean;
  readonly candidateSaysTheyDidNotWork: boolean;
  readonly candidateDidNotWorkDetails?: CandidateDidNotWorkDetails;
}

const untouched: Review = {
  isReadonly: false,
  tip: 0,
  expenses: [],
  discountIds: [],
  timesheetCredit: 0,
  candidateDidWork: true,
  candidateSaysTheyDidNotWork: false,
};

/**
 * The one review of a day that is open: what all its steps and screens read and write. It lives as long as the app, so
 * whoever opens a day begins with `resetBucket`.
 */
@Injectable({ providedIn: 'root' })
export class SharedTimesheetBucketService {
  private readonly review = signal(untouched);
  private readonly origin = signal('');

  readonly timesheetId = this.pick('timesheetId');
  readonly isReadonly = this.pick('isReadonly');
  readonly dayOverview = this.pick('dayOverview');
  readonly otherAccount = this.pick('otherAccount');
  readonly candidateBasicInfo = this.pick('candidateBasicInfo');
  readonly tip = this.pick('tip');
  readonly expenses = this.pick('expenses');
  readonly discountIds = this.pick('discountIds');
  readonly timesheetCredit = this.pick('timesheetCredit');
  readonly candidateReviewDetails = this.pick('candidateReviewDetails');
  readonly candidateDidWork = this.pick('candidateDidWork');
  readonly candidateSaysTheyDidNotWork = this.pick('candidateSaysTheyDidNotWork');
  readonly candidateDidNotWorkDetails = this.pick('candidateDidNotWorkDetails');

  /** Whether somebody would lose what they have entered. */
  readonly hasInput = computed(() => this.origin() !== inputIn(this.review()));

  /** Forgets the last day whole. */
  resetBucket(): void {
    this.review.set(untouched);
    this.markLoaded();
  }

  /** From here on, what changes was entered by a person. */
  markLoaded(): void {
    this.origin.set(inputIn(this.review()));
  }

  isOfDay(contractDayId: number): boolean {
    return this.dayOverview()?.planned.id === contractDayId;
  }

  setTimesheetId(timesheetId: number): void {
    this.change({ timesheetId });
  }

  setReadonly(isReadonly: boolean): void {
    this.change({ isReadonly });
  }

  setUser(candidateBasicInfo: CandidateCardConfig): void {
    this.change({ candidateBasicInfo });
  }

  setBonus(tip: number): void {
    this.change({ tip });
  }

  setDiscountIds(discountIds: readonly number[]): void {
    this.change({ discountIds });
  }

  setTimesheetCredit(timesheetCredit: number): void {
    this.change({ timesheetCredit });
  }

  setOtherAccount(otherAccount: DayAccount): void {
    this.change({ otherAccount });
  }

  setCandidateDidWork(candidateDidWork: boolean): void {
    this.change({ candidateDidWork });
  }

  setCandidateSaysTheyDidNotWork(candidateSaysTheyDidNotWork: boolean): void {
    this.change({ candidateSaysTheyDidNotWork });
  }

  setCandidateDidNotWorkDetails(candidateDidNotWorkDetails: CandidateDidNotWorkDetails): void {
    this.change({ candidateDidNotWorkDetails });
  }

  setCandidateReviewDetails(details: CandidateReviewDetails): void {
    this.change({ candidateReviewDetails: { ...this.candidateReviewDetails(), ...details } });
  }

  setPlannedHours(planned: TimesheetDay): void {
    this.change({ dayOverview: { ...this.dayOverview(), planned } });
  }

  /** What is not given falls away: a new account of the day takes the place of the former one. */
  setWorkedHours({ slots, remark, hasWorked, counterPartyRemark, notWorkedReason }: DayAccount): void {
    const planned = this.dayOverview()?.planned;
    if (!planned) return;
    const worked = { ...planned, slots, remark, hasWorked, counterPartyRemark, notWorkedReason };
    this.change({ dayOverview: { planned, worked } });
  }

  setExpenses(expenses: readonly TimesheetExpense[]): void {
    this.change({ expenses });
  }

  addExpense(expense: TimesheetExpense): void {
    this.setExpenses([...this.expenses(), expense]);
  }

  updateExpense(expense: Partial<TimesheetExpense> & Pick<TimesheetExpense, 'id'>): void {
    this.setExpenses(this.expenses().map((one) => (one.id === expense.id ? { ...one, ...expense } : one)));
  }

  /** Takes the objection to it back. */
  resetExpense(id: number): void {
    this.updateExpense({ id, dispute: { isDisputed: false } });
  }

  removeExpense(id: number): void {
    this.setExpenses(this.expenses().filter((expense) => expense.id !== id));
  }

  private change(fields: Partial<Review>): void {
    this.review.update((review) => ({ ...review, ...fields }));
  }

  private pick<Name extends keyof Review>(name: Name): Signal<Review[Name]> {
    return computed(() => this.review()[name]);
  }
}

function inputIn({ dayOverview, tip, expenses, discountIds, candidateDidWork, ...review }: Review): string {
  const reasons = candidateDidWork ? undefined : review.candidateDidNotWorkDetails?.comment;
  return JSON.stringify([dayOverview?.worked, tip, expenses, discountIds, candidateDidWork, reasons || undefined]);
}
