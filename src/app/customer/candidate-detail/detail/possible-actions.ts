import { computed, inject, Injectable, signal } from '@angular/core';
import { sum } from '#core/common/values/values';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { AppController } from '#core/pages/app-controller';
import { Job } from '#domain/jobs/job';
import { canGetOffer, countdownOf, isOpen } from '#customer/shared/applicant/applicant';
import { SeenCandidate } from './seen-candidate';

const { Frozen, Interested, TooLate } = NegoStatus;

/** What a customer can do with somebody now. */
@Injectable()
export class PossibleActions {
  private readonly ctrl = inject(AppController);
  private readonly seen = inject(SeenCandidate);

  readonly gross = computed(() => {
    const candidate = this.seen.candidate();
    if (!this.seen.isFreelance) {
      // What was offered or agreed holds as a whole.
      const shifts = canGetOffer(candidate) ? this.seen.chosenShifts() : candidate.shifts;
      return this.showCodesAction() ? sum(shifts.map(({ gross = 0 }) => gross)) : 0;
    }
    if (!this.seen.component()) return sum(candidate.shifts.map(({ gross = 0 }) => gross));
    return sum(this.seen.contractDays(), ({ wage, status }) => (status === 'NotWorked' ? 0 : wage));
  });
  readonly showCodesAction = computed(() => {
    const { job, isFromPeople, isPlannedMeeting, isFromChat, navdataType, isFreelance } = this.seen;
    const isPaid = !Job.isVolunteerJob(job) && job.type !== JobType.Availability && job.type !== JobType.Jobday;
    return isPaid && !isFromPeople && !isPlannedMeeting && !isFromChat && !navdataType && !isFreelance;
  });
  readonly canReject = computed(() => {
    const { status, shifts } = this.seen.candidate();
    const isWaiting = status === Interested && shifts.some(isOpen);
    return (!this.seen.isFromPeople && isWaiting) || this.seen.blanketApplication?.status === 'Interested';
  });
  readonly showOfferButton = computed(() => {
    const { job, isFromPeople } = this.seen;
    const { status } = this.seen.candidate();
    const { accepted, wanted, selected = 0 } = job;
    const hasRoom = accepted === undefined || wanted === undefined || selected < wanted;
    const isWanted = !isFromPeople && (status === Interested || status === TooLate);
    return isWanted && hasRoom && this.seen.chosenShifts().some(isOpen) && this.seen.wantsSameWork();
  });
  readonly mustCheckCertificate = computed(() => this.seen.candidate().status === Frozen && !this.seen.isFromPeople);
  readonly offerText = computed(() => {
    if (Job.isJobday(this.seen.job)) return 'JobManage.sendinvitation';
    return this.seen.candidate().status === Interested ? 'payment.MakeOffer' : 'JobManage.makenewoffer';
  });
  readonly showCreateOfferButton = computed(() => {
    const { ready, isapproved } = this.ctrl.customer;
    return this.seen.isFromPeople && ready && !!isapproved && this.seen.wantsSameWork();
  });
  readonly canInvite = computed(() => !this.seen.isBlocked() && !!this.seen.readiness()?.canBeInvited);

  private readonly isExpired = signal(false);
  readonly deadline = computed(() => {
    const candidate = this.seen.candidate();
    if (candidate.status !== Interested || this.isExpired()) return undefined;
    return countdownOf(candidate, this.ctrl.customer);
  });
  onExpire(): void {
    this.isExpired.set(true);
  }
}
