import { ChangeDetectorRef, computed, Directive, inject, signal, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { ViewDidLeave } from '@ionic/angular';
import { map } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { isPastDay } from '#core/common/dates/dates';
import type { HiresCandHighlightStatus } from '#core/common/work/candidate-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import type { CustomerPage } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { Refusal, succeed } from '#core/transport/refusal';
import type { OfferShift } from '#domain/jobs/managed-job';
import { Flow } from '#shared/flows/flow';
import { SuccessPage } from '#shared/frame/success/success-page';
import { RateAppService } from '#shared/phone/rate-app-service';
import { emptyCard, isCardOk, newCardForm } from '../card/payment-card';
import { isInOffer, priceOf, toPeople } from '../offered-people';
import { ReservePaymentController } from '../reserve-payment-controller';

/** What has gone out: the negotiations, and the job that they are about. */
export interface SentOffer {
  readonly negotiations: readonly number[];
  readonly jobId?: number;
  readonly isFreelance?: boolean;
}

/** The last look before an offer goes out: for whom, for what, at which price. */
@Directive()
export abstract class CustomerPaymentPageBase extends BasePage implements ViewDidLeave {
  override readonly ctrl = inject(ReservePaymentController);
  protected readonly activeUser = inject(BX_ACTIVE_USER);
  protected readonly once = inject(Once);
  private readonly flow = inject(Flow, { optional: true });
  private readonly view = inject(ChangeDetectorRef);
  private readonly rateApp = inject(RateAppService);

  protected readonly origin?: CustomerPage;
  /** A mark that they get with the offer. */
  protected readonly candHighlightStatus?: HiresCandHighlightStatus;
  /** The offer expired and goes out once more. */
  protected readonly isResend: boolean = false;

  readonly shifts = signal<readonly OfferShift[]>([]);
  readonly selectedShifts = computed(() => this.shifts().filter(isInOffer));
  readonly people = computed(() => toPeople(this.selectedShifts()));
  readonly isVolunteerJob = computed(() => this.shifts()[0]?.target === JobTarget.Volunteer);
  readonly isJobDay = computed(() => this.shifts()[0]?.type === JobType.Jobday);
  readonly isPaid = computed(() => !this.isVolunteerJob() && !this.isJobDay());
  /** The customer pays by card, here and now. */
  readonly prepaid = signal(false);
  readonly isInvoiced = computed(() => this.isPaid() && !this.prepaid() && !this.ctrl.paysInAdvance);
  readonly aliases = signal<readonly string[]>([]);
  /** A card that is known; empty for a new one. */
  readonly alias = signal('');
  readonly cardForm = newCardForm();
  protected readonly card = toSignal(this.cardForm.valueChanges.pipe(map(() => this.cardForm.getRawValue())), {
    initialValue: emptyCard,
  });
  readonly idverificationAccepted = signal(false);
  /** The customer has agreed with all of them that an offer needs no answer. */
  protected readonly getContracts = signal(false);
  readonly sending = action();

  readonly totalGross = computed(() => priceOf(this.selectedShifts()));
  readonly buttonText: Signal<string> = computed(() => {
    if (this.isJobDay()) return 'payment.MakeInvitation';
    if (this.getContracts()) return 'payment.sendcontract';
    return this.isResend ? 'JobManage.makenewoffer' : 'payment.MakeOffer';
  });
  readonly identityverificationNeeded = computed(
    () =>
      !!this.features['idverification'] && !this.shifts().every(({ identityvalidated }) => identityvalidated === 'Y'),
  );
  readonly canContinue = computed(
    () =>
      this.selectedShifts().length > 0 &&
      (!this.prepaid() || isCardOk(this.card(), !this.alias())) &&
      (!this.identityverificationNeeded() || this.idverificationAccepted()),
  );

  /** Gives what went out. What the backend refuses is thrown. */
  protected abstract send(): Promise<SentOffer>;
  protected refused?(refusal: Refusal): unknown;

  async doPayment(): Promise<void> {
    if (!this.canContinue()) return;
    await this.sending.run(
      async () => {
        // A page that was left open overnight.
        if (this.selectedShifts().some(({ at }) => isPastDay(at)))
          throw new Refusal([{ message: this._('payment.dayPassed') }]);
        const sent = await this.send();
        const canBeSigned = !sent.isFreelance && !this.isJobDay() && sent.negotiations.length > 0;
        return { ...sent, isSigned: canBeSigned && (await quietly(this.isSigned(sent.negotiations))) };
      },
      (sent) => this.goToSuccessScreen(sent),
      this.refused?.bind(this),
    );
  }

  /** Whether everybody has a contract already. An answer tells all shifts for which that person is as far. */
  private async isSigned([first, ...others]: readonly number[]): Promise<boolean> {
    const { status, shifts } = succeed(await this.ctrl.jService.getNegoCandDetail(first, true)).candidate;
    const left = others.filter((id) => !shifts.some(({ negotiation }) => negotiation === id));
    return status === NegoStatus.Accepted && (!left.length || this.isSigned(left));
  }

  private async goToSuccessScreen({
    negotiations,
    jobId,
    isFreelance,
    isSigned,
  }: SentOffer & { readonly isSigned?: boolean }): Promise<void> {
    this.clearCard();
    const highlight = this.candHighlightStatus;
    if (highlight && negotiations.length) void quietly(this.ctrl.setCandidateHighlightStatus(negotiations, highlight));
    this.rateApp.rateAfterOffer(this.activeUser.country);
    const screen = 'offersent';
    const { type: jobtype } = this.shifts()[0];
    const state = { name: this.nameForSuccessScreen(), jobtype, origin: this.origin, jobId, isFreelance, isSigned };
    // There is no way back to an offer that is out.
    if (this.flow) await this.flow.setRoot(SuccessPage, { state: { ...state, screen }, isModal: true });
    else await this.ctrl.success(UserDomain.customer, screen, { state });
  }

  private nameForSuccessScreen(): string {
    const [first, ...others] = this.people();
    return others.length ? `${others.length + 1} ${this._('payment.favorites')}` : first.name;
  }

  ionViewDidLeave(): void {
    this.clearCard();
  }

  /** A page in the background stays in the document, with its fields, and is not drawn anew by itself. */
  private clearCard(): void {
    this.cardForm.reset();
    this.view.detectChanges();
  }
}
