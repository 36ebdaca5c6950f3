import { computed, Injectable, type Signal, signal } from '@angular/core';
import type { CandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import type { CandidateReview } from '#domain/reviews/candidate-review';
import type { SpreadDiscount } from '#shared/money/discounts/spread-payment';
import { areSameAccounts } from './same-accounts';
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
  /** Since when the customer pays for it. */
  readonly approvedAt?: Date;
  readonly dayOverview?: TimesheetDayOverview;
  /** What the worked day is held against: how the other side, or once the person on screen, remembers it. */
  readonly otherAccount?: DayAccount;
  /** The card of the other side: of the customer for candidates, of the candidate for customers. */
  readonly candidateBasicInfo?: CandidateCardConfig;
  /** In euros. */
  readonly tip: number;
  readonly expenses: readonly TimesheetExpense[];
  readonly discounts: readonly SpreadDiscount[];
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
  discounts: [],
  timesheetCredit: 0,
  candidateDidWork: true,
  candidateSaysTheyDidNotWork: false,
};

interface OpenReview {
  readonly review: Review;
  /** What people had entered when it was loaded. */
  readonly origin: string;
}

/**
 * The review of a day: what all its steps and screens read and write. A notification can open a second day over the
 * first. Each has a review of its own, that of the screen on which people look at the day.
 */
@Injectable({ providedIn: 'root' })
export class SharedTimesheetBucketService {
  private readonly reviews = signal<ReadonlyMap<number, OpenReview>>(new Map());
  private readonly visit = signal(0);
  private readonly opened = computed(() => this.reviews().get(this.visit()) ?? fresh);
  private readonly review = computed(() => this.opened().review);
  /** The screen that shows the day. */
  readonly owner = this.visit.asReadonly();

  readonly timesheetId = this.pick('timesheetId');
  readonly isReadonly = this.pick('isReadonly');
  readonly approvedAt = this.pick('approvedAt');
  readonly dayOverview = this.pick('dayOverview');
  readonly otherAccount = this.pick('otherAccount');
  readonly candidateBasicInfo = this.pick('candidateBasicInfo');
  readonly tip = this.pick('tip');
  readonly expenses = this.pick('expenses');
  readonly discounts = this.pick('discounts');
  readonly discountIds = computed(() => this.discounts().map(({ id }) => id));
  readonly timesheetCredit = this.pick('timesheetCredit');
  readonly candidateReviewDetails = this.pick('candidateReviewDetails');
  readonly candidateDidWork = this.pick('candidateDidWork');
  readonly candidateSaysTheyDidNotWork = this.pick('candidateSaysTheyDidNotWork');
  readonly candidateDidNotWorkDetails = this.pick('candidateDidNotWorkDetails');

  /** Whether somebody would lose what they have entered. */
  readonly hasInput = computed(() => this.opened().origin !== inputIn(this.review()));
  /** Whether the customer's answer contradicts the candidate. Only so does a comment reach the other side. */
  readonly objects = computed(() => {
    if (!this.candidateDidWork()) return !this.candidateSaysTheyDidNotWork();
    const [worked, declared] = [this.dayOverview()?.worked, this.otherAccount()];
    const hasOtherAccount = !!worked && !!declared && (!!worked.remark || !areSameAccounts(worked, declared));
    return hasOtherAccount || this.expenses().some(({ dispute }) => dispute.isDisputed);
  });

  /** From here on it is the day of this screen that all read and write. */
  turnTo(visit: number): void {
    this.visit.set(visit);
  }

  /** Writes to the day of a screen, though people may look at another by now. */
  fill(visit: number, write: () => void): void {
    const shown = this.visit();
    this.visit.set(visit);
    write();
    this.visit.set(shown);
  }

  forget(visit: number): void {
    this.reviews.update((reviews) => new Map([...reviews].filter(([one]) => one !== visit)));
  }

  /** Forgets the day whole. */
  resetBucket(): void {
    this.keep(fresh);
  }

  /** From here on, what changes was entered by a person. */
  markLoaded(): void {
    this.keep({ review: this.review(), origin: inputIn(this.review()) });
  }

  setTimesheetId(timesheetId: number): void {
    this.change({ timesheetId });
  }

  setReadonly(isReadonly: boolean): void {
    this.change({ isReadonly });
  }

  setApprovedAt(approvedAt: Date | undefined): void {
    this.change({ approvedAt });
  }

  setUser(candidateBasicInfo: CandidateCardConfig): void {
    this.change({ candidateBasicInfo });
  }

  setBonus(tip: number): void {
    this.change({ tip });
  }

  setDiscounts(discounts: readonly SpreadDiscount[]): void {
    this.change({ discounts });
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
    this.keep({ ...this.opened(), review: { ...this.review(), ...fields } });
  }

  private keep(opened: OpenReview): void {
    this.reviews.update((reviews) => new Map(reviews).set(this.visit(), opened));
  }

  private pick<Name extends keyof Review>(name: Name): Signal<Review[Name]> {
    return computed(() => this.review()[name]);
  }
}

function inputIn({ dayOverview, tip, expenses, discounts, candidateDidWork, ...review }: Review): string {
  const reasons = candidateDidWork ? undefined : review.candidateDidNotWorkDetails?.comment;
  const codes = discounts.map(({ id }) => id);
  return JSON.stringify([dayOverview?.worked, tip, expenses, codes, candidateDidWork, reasons || undefined]);
}

const fresh: OpenReview = { review: untouched, origin: inputIn(untouched) };
