import { inject } from '@angular/core';
import { firstValueFrom, forkJoin, of, type Observable } from 'rxjs';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { NegoStatus } from '#core/common/work/nego-status';
import { AuthenticationService } from '#core/session/authentication-service';
import { OAuthScope } from '#core/session/oauth-scope';
import { answerOf } from '#core/transport/answer-of';
import { isAsRead } from '#core/transport/refusal';
import { optionalReadResult } from '#core/transport/rest-results';
import { AutobackupContractService, type AutoBackupInvite } from '#domain/contracts/autobackup-contract-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { SharedCustomerSubfunctionsService } from '#domain/customers/shared-customer-subfunctions-service';
import type { InformationDocument } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { FlowService } from '#shared/flows/flow-service';
import { NoJobFoundModal } from '#shared/work/no-job-found-modal';
import { changedMeanwhile } from '#candidate/jobs/as-read';
import { AcceptInformationDocumentPage } from '#candidate/jobs/accept/accept-information-document-page';
import { askSchooldayReason } from '#candidate/jobs/accept/schoolday-reason';
import { ViewInformationDocumentPage } from '#candidate/jobs/accept/view-information-document-page';
import type { Next } from '../next';
import { Withdrawals } from '../withdrawals';
import { emptyJob, ofCustomer, ofDress, ofPlace, shiftOf } from './empty-job';
import { withoutBenefits } from './freelance-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import { headerOf, stateLines } from './job-header';
import { actionsOf, shiftsTabOf } from './job-tabs';
import type {
  CustomerTabViewModel,
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  ShiftsTabViewModel,
} from './job-view-models';

const statuses = {
  Accepted: NegoStatus.Accepted,
  Invited: NegoStatus.Offered,
  Declined: NegoStatus.Declined,
  Rejected: NegoStatus.Rejected,
};

/** What a yes is about. */
const termsOf = ({ day, location, wage }: AutoBackupInvite) => ({ day, location, wage });

/** A day on which somebody else has fallen out. */
export class AutobackupContractStrategy extends JobDetailsStrategy {
  readonly type = 'autobackupContract';
  private readonly authenticationService = inject(AuthenticationService);
  private readonly contractService = inject(AutobackupContractService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly customerSubfunctions = inject(SharedCustomerSubfunctionsService);
  private readonly flows = inject(FlowService);
  private readonly modals = inject(BrxModalService);
  private readonly subfunctions = inject(SharedSubFunctionsInterimService);
  private readonly withdrawals = inject(Withdrawals);
  private invite!: AutoBackupInvite;

  /** Freelancers fall out, too. */
  override get contractType() {
    return this.invite.contractType === ApiContractType.FixedFreelance ? 'Freelance' : 'Interim';
  }

  getDetails(autobackupId: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.unlessGone(async () => {
      const invite = await firstValueFrom(this.contractService.getAutoBackupContractInvite(autobackupId));
      this.invite = invite;
      const { customerId, subfunctionId, customerSubfunctionId, day } = invite;
      const [customer, [subfunction], sheet] = await firstValueFrom(
        forkJoin([
          this.customerService.get(customerId),
          this.subfunctions.getInterimSubFunctionsById([subfunctionId]),
          // Some work has no job sheet.
          customerSubfunctionId
            ? this.customerSubfunctions
                .getCustomerSubfunctionBasic(customerId, customerSubfunctionId)
                .pipe(optionalReadResult())
            : of(null),
        ]),
      );
      const nett = invite.wage ?? 0;
      // Another candidate has it, or the company looks no further.
      const isOver = invite.status !== 'Active' && invite.autoBackupDayInviteStatus === 'Invited';
      const status = isOver ? NegoStatus.TooLate : statuses[invite.autoBackupDayInviteStatus];
      return {
        ...emptyJob,
        ...ofCustomer(customer),
        ...(this.contractType === 'Freelance' && withoutBenefits),
        ...ofPlace(invite.location),
        ...ofDress(invite.dressCode),
        id: invite.id,
        jobid: 0,
        why: 'B',
        at: day.at,
        status,
        nett,
        name: subfunction?.name ?? '',
        function: subfunction?.functionId ?? 0,
        subfunction: subfunctionId,
        pc: subfunction?.jointCommittee ?? '',
        description: invite.description ?? '',
        distance: invite.distanceToWork ?? undefined,
        requiresshoes: Boolean(sheet?.requiresShoes),
        workStatute: invite.workStatute === 'Regular' ? CandidateStatute.Normal : null,
        shifts: [shiftOf({ id: invite.id, at: day.at, slots: day.slots, nett })],
      };
    });
  }

  getMissingRequirements(candidateId: number, id: number): Observable<readonly MissingRequirement[]> {
    return this.contractService.getMissingInformation(id, candidateId);
  }

  override async acceptOffer(id: number): Promise<Next | undefined> {
    const { features, candidate } = this.jobDetailCtrl;
    if (this.invite.status !== 'Active') {
      await this.modals.modal(NoJobFoundModal);
      return () => this.jobDetailCtrl.goBack();
    }
    // Who comes back from a login has the screen read anew.
    const read = termsOf(this.invite);
    const scopes = [OAuthScope.CandidateElevated];
    const agreed = candidate.profiles?.at(0)?.attr;
    const hasNewTerms = Boolean(agreed?.brxagree || agreed?.brxagreeterms) && !agreed?.idvalidationagreedate;
    if (
      (features['passwordrequiredonaccept'] || hasNewTerms) &&
      !(await this.authenticationService.getElevatedPermissions(scopes, 'acceptContract'))
    )
      return undefined;
    try {
      const isSchoolDay = features['minorschoolvalidation'] && this.invite.hasSchoolDayShift;
      const schoolDayWorkReasonId = isSchoolDay ? await askSchooldayReason(this.modals) : 0;
      if (schoolDayWorkReasonId === undefined) return undefined;
      const answer = this.invite.infoDocNeedsSigning ? await this.signInformationDocument() : 'Accept';
      if (answer === 'Decline') {
        await this.declineOffer(id);
        return this.jobDetailCtrl.done({ screen: 'declinedJob' });
      }
      if (!answer) return undefined;
      const acceptance = { candidateId: candidate.id, schoolDayWorkReasonId };
      // No more than that is read anew: the first who says yes has the job.
      const now = await this.jobDetailCtrl.unlessGone(() =>
        firstValueFrom(this.contractService.getAutoBackupContractInvite(id)),
      );
      if (now && !isAsRead(termsOf(now), read)) throw changedMeanwhile();
      await this.answer(id, NegoStatus.Accepted, () => this.contractService.acceptAutoBackupInvite(id, acceptance));
    } finally {
      this.authenticationService.clearElevatedPermissions();
    }
    this.jobDetailCtrl.trackEvent('contract_accepted', {
      job_id: id,
      job_type: 'autobackup',
      function_id: this.jobDetails()?.function,
      candidate_id: candidate.id,
      customer_id: this.invite.customerId,
      at_date: this.invite.day.at,
      creation_date: String(new Date()),
    });
    return this.jobDetailCtrl.done({ screen: 'candidateAcceptedAutobackupOffer' });
  }

  /** Nothing if people go back. */
  private async signInformationDocument(): Promise<'Accept' | 'Decline' | undefined> {
    const { customerId, subfunctionId } = this.invite;
    let document: InformationDocument | undefined;
    const ask = (read: InformationDocument) => {
      document = read;
      return this.flows.current!.push(AcceptInformationDocumentPage, {
        next: async (answer) => {
          const isSure = answer === 'Accept' || (await this.withdrawals.isSureToDecline(this.jobDetails()!));
          if (isSure) await this.flows.current?.complete(answer);
        },
      });
    };
    const result = await this.flows.start(ViewInformationDocumentPage, { customerId, subfunctionId, next: ask });
    if (result.type === 'cancelled' || !document) return undefined;
    if (result.value === 'Decline') return 'Decline';
    const { id, type } = document;
    await answerOf(this.candJobService.signInformationDocument(customerId, subfunctionId, id, type));
    return 'Accept';
  }

  override declineOffer(id: number): Promise<unknown> {
    return this.answer(id, NegoStatus.Declined, () => this.contractService.declineAutoBackupInvite(id));
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const states = stateLines(job.status, false);
    const config = { ...states.offerAccepted.config, canCancel: false };
    const contractTooLate = { ...states.contractTooLate, transKey: 'tk.autoBackup.over' };
    return { ...headerOf(job), ...states, contractTooLate, offerAccepted: { ...states.offerAccepted, config } };
  }

  protected override customerTabOf(job: CandidateJobDetails): CustomerTabViewModel {
    const tab = super.customerTabOf(job);
    return { ...tab, paymentSpeed: { ...tab.paymentSpeed, isShown: (job.paymentspeed ?? 0) > 0 } };
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    return shiftsTabOf(job, () => true);
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return { ...actionsOf(job), acceptAutobackup: { isAvailable: job.status === NegoStatus.Offered } };
  }
}
