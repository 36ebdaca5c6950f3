import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { Country } from '#core/common/places/country';
import { NegoStatus } from '#core/common/work/nego-status';
import { JobType } from '#core/common/work/job-kinds';
import type { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Job } from '#domain/jobs/job';
import { checkCertificates } from '#shared/doors/customer/candidate-detail';
import { offerAvailableDays, prolongJob } from '#shared/doors/customer/job-create';
import { BanCandidateModal, type BanResult } from '#customer/shared/ban-candidate/ban-candidate-modal';
import { idsToResend, negotiationsOf } from '#customer/shared/applicant/applicant';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { JobManageController } from '../job-manage-controller';
import { OfferChecks } from './offer-checks';

const { Accepted, Frozen, Interested, Offered } = NegoStatus;

/** What the customer can do about a candidate of a job now: offer, take back, turn down, prolong. */
@Component({
  selector: 'brx-offer-actions',
  imports: [Button, Icon, TranslatePipe],
  template: `
    @if (canReject() && !(inTable() && canOffer())) {
      <bxs-button class="text-only no-padding danger" [about]="name()" [loading]="sending()" (click)="reject()">
        {{ 'payment.Reject' | translate }}
      </bxs-button>
    }
    @if (canOffer()) {
      <bxs-button
        [about]="name()"
        [id]="'btnmakeoffer' + cand().id"
        [class]="cand().status === 'I' ? 'thin' : 'thin outline'"
        [disabled]="!chosen().length"
        [loading]="sending()"
        (click)="makeOffer()"
      >
        {{ offerText() | translate }}
        @if (!inTable() && cand().shifts.length > 1) {
          ({{ chosen().length }})
        }
      </bxs-button>
    }
    @if (awaitsCheck()) {
      <bxs-button class="thin" [about]="name()" [loading]="sending()" (click)="checkCertificate()">
        {{ 'jobmanage.checkCertificate' | translate }}
      </bxs-button>
    }
    @if (canRevoke()) {
      <bxs-button
        class="text-only danger"
        [about]="name()"
        [id]="'btnrevokeoffer' + cand().id"
        [disabled]="!chosen().length"
        [loading]="sending()"
        (click)="revokeOffer()"
      >
        {{ (isJobDay() ? 'JobManage.revokeinvitation' : 'JobManage.revokeoffer') | translate }}
      </bxs-button>
    }
    @if (canProlong()) {
      <bxs-button class="outline secondary thin" [about]="name()" (click)="doProlong()">
        <bxs-icon name="plus" /> {{ 'jobdetail.prolong' | translate }}
      </bxs-button>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      align-items: center;
      justify-content: flex-end;
      padding: var(--space-2) var(--space-4) var(--space-3);
    }

    :host(:empty) {
      display: none;
    }
  `,
})
export class OfferActions {
  private readonly ctrl = inject(JobManageController);
  private readonly doors = inject(Doors);
  private readonly offerChecks = inject(OfferChecks);
  private readonly questions = inject(OfferQuestions);

  readonly cand = input.required<Candidate>();
  /** The shifts that an offer takes. */
  readonly chosen = input.required<readonly JobShift[]>();
  readonly name = input.required<string>();
  readonly isFreelance = input.required<boolean>();
  /** There is time and room for one. */
  readonly canOffer = input.required<boolean>();
  /** A line of the table has one button; the profile has the others. */
  readonly inTable = input(false, { transform: booleanAttribute });
  /** The backend knows something new. */
  readonly changed = output();

  /** One for all buttons: a card does one thing at a time. */
  protected readonly sending = action();

  protected readonly isJobDay = computed(() => Job.isJobday(this.ctrl.job()));
  /** A freelancer without a contract on this card: there is nothing to take back or to send once more. */
  private readonly isOnlyApplicant = computed(() => this.isFreelance() && !this.cand().componentId);
  protected readonly offerText = computed(() => {
    const { sendinstantcontract, status } = this.cand();
    if (this.isJobDay()) return 'JobManage.sendinvitation';
    if (sendinstantcontract) return 'payment.sendcontract';
    return status === Interested ? 'JobManage.makeoffer' : 'JobManage.makenewoffer';
  });
  protected readonly canRevoke = computed(() => {
    const { features, customer } = this.ctrl;
    if (customer.country === Country.Germany || this.cand().status !== Offered || this.isOnlyApplicant()) return false;
    return this.isJobDay() || (!!features['revokeoffer'] && !!features['edithire']);
  });
  /** Accepted, but the company has to look at a certificate before there is a contract. */
  protected readonly awaitsCheck = computed(() => this.cand().status === Frozen);
  protected readonly canReject = computed(() => this.cand().status === Interested);
  protected readonly canProlong = computed(() => this.cand().status === Accepted);

  protected makeOffer(): Promise<void> {
    const offer = {
      candidate: this.cand(),
      shifts: this.chosen().map((shift) => ({ ...shift, chosen: true })),
      isFreelance: this.isFreelance(),
      origin: CustomerPage.applications,
    };
    return this.sending.run(
      () => this.offerChecks.mayOffer(offer),
      (may) => {
        if (!may) return undefined;
        const { candidate, shifts } = offer;
        if (this.ctrl.job().type === JobType.Availability) return this.offerDays(shifts);
        if (candidate.status === Interested || this.isOnlyApplicant()) return this.ctrl.showReservePayment(offer);
        return this.ctrl.resendOffer(idsToResend(candidate, shifts, offer.isFreelance), offer);
      },
    );
  }

  /** The wizard leads back to this list. */
  private async offerDays(shifts: readonly JobShift[]): Promise<void> {
    await this.doors.open(offerAvailableDays, { job: this.ctrl.job(), shifts, candidate: this.cand() });
    this.changed.emit();
  }

  protected checkCertificate(): Promise<void> {
    const { subfunction: subfunctionId } = this.ctrl.job();
    const person = { candidateId: this.cand().id, subfunctionId, isFreelance: this.isFreelance() };
    return this.sending.run(
      () => this.doors.open(checkCertificates, person),
      () => this.changed.emit(),
    );
  }

  protected async revokeOffer(): Promise<void> {
    if (!(await this.questions.wantsToRevoke())) return;
    const { componentId, shifts } = this.cand();
    await this.sending.run(
      (): Promise<unknown> =>
        this.isFreelance()
          ? this.ctrl.revokeFreelanceOffer(componentId!)
          : this.ctrl.revokeOffer(negotiationsOf(shifts)),
      () => {
        void this.ctrl.showToast('jobmanage.revokeoffer.successToast', true);
        return this.ctrl.goBack();
      },
      (refusal) => this.questions.tellWhyNot(refusal),
    );
  }

  protected async reject(): Promise<void> {
    const ban = await this.ctrl.brxModalService.modal<BanResult>(
      BanCandidateModal,
      { candidatename: this.name(), canBanCandidate: !this.isFreelance() && this.ctrl.features['bancandfromapplying'] },
      { cssClass: 'popup-modal' },
    );
    if (!ban) return;
    const { shifts } = this.cand();
    await this.sending.run(
      (): Promise<unknown> =>
        this.isFreelance()
          ? this.ctrl.rejectFreelanceApplication(this.cand())
          : this.ctrl.rejectCandidate(negotiationsOf(shifts), ban.banlink, ban.banremark),
      () => {
        void this.ctrl.showToast('jobmanage.reject.successToast', true);
        this.changed.emit();
      },
    );
  }

  protected doProlong(): Promise<unknown> {
    const { id: jobId, subfunction: subfunctionId } = this.ctrl.job();
    const freelance = this.isFreelance() ? { subfunctionId } : undefined;
    return this.doors.open(prolongJob, { jobId, candidates: [this.cand()], freelance });
  }
}
