import { computed, signal, type WritableSignal } from '@angular/core';
import { parseApiDate } from '#core/common/dates/dates';
import { HireStatus } from '#core/common/work/hire-status';
import { JobTarget } from '#core/common/work/job-kinds';
import { getPartsDurationH, sameHours, type ShiftPart } from '#core/common/dates/shift-timing';
import { deepCopy } from '#core/common/values/values';
import type { ShiftManageShift } from '#domain/jobs/hours-to-confirm';
import { hasPossibleHours } from '#domain/jobs/shift-checks';
import type { EditableShift } from '#shared/work/shift-times/shift-hours';
import type { Hire } from './hire';

/** Did not come, or both sides knew of it. */
export type AbsentReason = 'U' | 'L';

/** What the customer says of somebody's day, until it is sent. */
export class HireDraft {
  readonly ispresent = signal(true);
  readonly absentreason = signal<AbsentReason | ''>('');
  /** The hours are corrected. Switched off, what was registered is confirmed, if there is something. */
  readonly overtime: WritableSignal<boolean>;
  /** The editor writes into it. */
  readonly hours: EditableShift;
  readonly hasHours: WritableSignal<boolean>;
  private readonly isRegistered: boolean;
  private readonly wasAsPlanned: boolean;
  readonly paidbreak: WritableSignal<string>;
  readonly mealvouchermeals: WritableSignal<boolean>;
  readonly mealvoucheramount: WritableSignal<number>;
  readonly updatefeedback = signal(false);
  readonly givetip = signal(false);
  readonly tip = signal(0);
  readonly extratype: WritableSignal<string>;
  readonly extras: WritableSignal<Pick<Hire, 'extraone' | 'extratwo' | 'extrathree'>>;
  readonly hasSeenIdentity: WritableSignal<boolean>;
  readonly discountIds = signal<readonly number[]>([]);

  readonly needsIdentity = computed(
    () => this.ispresent() && !!this.features['idverification'] && this.shift.identityvalidatedby <= 0,
  );
  readonly isPaid: boolean;
  readonly canTip = computed(() => !!this.features['tip'] && this.isPaid && this.shift.gross > 0);
  /** The work costs what was planned. */
  private readonly hasPlannedPrice = computed(
    () =>
      this.ispresent() &&
      !this.overtime() &&
      this.paidbreak() === this.shift.paidbreak &&
      this.wasAsPlanned &&
      !Object.values(this.extras()).some(Number),
  );
  /** Only then does the planned price still hold. */
  readonly isAsPlanned = computed(() => this.hasPlannedPrice() && !this.tip() && !this.discountIds().length);
  /** What discounts are taken off. Nobody can say what an unknown price leaves of them. */
  readonly toPay = computed(() => (this.hasPlannedPrice() ? this.shift.gross + this.tip() : Infinity));
  /** The next step is the rating, which then sends the hours, too. */
  readonly needsRating = computed(() => this.ispresent() && (this.shift.needreview || this.updatefeedback()));

  private readonly isComplete = computed(
    () =>
      (!this.givetip() || this.tip() > 0) &&
      (this.ispresent() ? (this.overtime() ? this.hasHours() : this.isRegistered) : !!this.absentreason()),
  );
  readonly canContinue = computed(() => this.isComplete() && (!this.needsIdentity() || this.hasSeenIdentity()));
  readonly canContinueProlong = computed(() => this.isComplete() && !this.needsIdentity());

  constructor(
    private readonly shift: ShiftManageShift,
    private readonly features: Readonly<Record<string, boolean>>,
  ) {
    const { at, actualparts, extraone, extratwo, extrathree, hasbreak, minbreak } = shift;
    const parts = actualparts.length ? (deepCopy(actualparts) as ShiftPart[]) : [{ start: 0, stop: 0 }];
    this.hours = { at, parts, hasbreak, minbreak };
    this.isPaid = shift.target !== JobTarget.Volunteer;
    this.wasAsPlanned = sameHours(shift.parts, actualparts);
    this.isRegistered = getPartsDurationH(shift.at, actualparts) > 0;
    this.overtime = signal(!this.isRegistered);
    this.hasHours = signal(this.isRegistered);
    this.paidbreak = signal(shift.paidbreak);
    this.mealvouchermeals = signal(shift.mealvouchermeals);
    this.mealvoucheramount = signal(shift.mealvoucheramount);
    this.extratype = signal(shift.shouldbedriver ? 'D' : 'N');
    this.extras = signal({ extraone, extratwo, extrathree });
    this.hasSeenIdentity = signal(shift.identityvalidated === 'Y');
  }

  /** Feedback, tip and identity are only of people who came, so a change forgets them. */
  updateHireStatus(ispresent: boolean): void {
    this.ispresent.set(ispresent);
    this.absentreason.set('');
    this.updatefeedback.set(false);
    this.givetip.set(false);
    this.tip.set(0);
    this.hasSeenIdentity.set(false);
    this.discountIds.set([]);
  }

  /** The editor says what is wrong with them. */
  checkHours(): void {
    this.hasHours.set(hasPossibleHours({ parts: this.hours.parts as ShiftPart[] }));
  }

  setGivetip(givetip: boolean): void {
    this.givetip.set(givetip);
    if (!givetip) this.tip.set(0);
  }

  /** The key of what speaks against these figures. */
  validate(): string | undefined {
    const { at, flags, mealvoucheramount } = this.shift;
    if (!this.ispresent()) return undefined;
    const { extraone, extratwo, extrathree } = this.extras();
    if (flags.temperature && getPartsDurationH(at, this.parts()) < extraone + extratwo + extrathree)
      return 'ShiftManage.temperaturehours';
    const hasTooFewMeals = this.mealvouchermeals() && this.mealvoucheramount() < mealvoucheramount;
    return flags.mealvoucheramount && hasTooFewMeals ? 'mealvoucher.cannotbelessthandefault' : undefined;
  }

  toHire(userId: number): Hire {
    const { shift } = this;
    const { negotiation, needreview, minshift, minbreak, mincombinedshift, maxhoursallowed } = shift;
    const parts = this.parts();
    return {
      id: userId,
      negotiation,
      parts,
      newparts: parts,
      at: parseApiDate(shift.at),
      needreview,
      minshift,
      minbreak,
      mincombinedshift,
      maxhoursallowed,
      headstart: shift.headstart ?? 0,
      ...this.extras(),
      hasbreak: this.overtime() ? this.hours.hasbreak : shift.hasbreak,
      nocompliance: shift.nocompliance,
      overtime: this.overtime(),
      status: this.ispresent() ? HireStatus.ConfirmedByCustomer : HireStatus.Absent,
      absentreason: this.absentreason(),
      paidbreak: this.paidbreak(),
      extratype: this.extratype(),
      mealvouchermeals: this.mealvouchermeals(),
      mealvoucheramount: this.mealvoucheramount(),
      tip: this.tip(),
      identityvalidated: this.hasSeenIdentity() ? 'Y' : shift.identityvalidated,
      password: '',
    };
  }

  private parts(): readonly ShiftPart[] {
    return this.overtime() ? (this.hours.parts as ShiftPart[]) : this.shift.actualparts;
  }
}
