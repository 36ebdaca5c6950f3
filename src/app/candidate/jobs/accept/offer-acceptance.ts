import { computed, inject, Injectable, signal } from '@angular/core';
import { Country } from '#core/common/places/country';
import { AuthenticationService } from '#core/session/authentication-service';
import { OAuthScope } from '#core/session/oauth-scope';
import { succeed } from '#core/transport/refusal';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { Job } from '#domain/jobs/job';
import type { PendingAcceptance } from '#domain/jobs/pending-acceptance';
import { CandidateTaxService, type CandidateTaxInformation } from '#domain/profile/candidate-tax-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { JobDetailController } from '../detail/job-detail-controller';
import type { Next } from '../detail/next';
import { agreements } from './agreements';
import { CandidateTaxIdModal, type TaxIdOutcome } from './candidate-tax-id-modal';
import { JobAcceptance } from './job-acceptance';
import { askSchooldayReason } from './schoolday-reason';

/** The way from a screen with offered shifts to the yes: what has to be ticked and answered. One for each such screen. */
@Injectable()
export class OfferAcceptance {
  private readonly acceptance = inject(JobAcceptance);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly ctrl = inject(JobDetailController);
  private readonly modals = inject(BrxModalService);
  private readonly taxService = inject(CandidateTaxService);

  readonly agreements = agreements();
  /** German candidates without a number pay the most tax. */
  private readonly taxInfo = signal<CandidateTaxInformation | undefined>(undefined);
  readonly missingTaxInfo = computed(() => {
    const info = this.taxInfo();
    return info && info.taxBracket !== 6 && !info.taxId ? info : undefined;
  });

  async readTaxInfo(job: CandidateJobDetails): Promise<void> {
    if (this.ctrl.candidate.country !== Country.Germany || !Job.isPaid(job)) return;
    this.taxInfo.set(succeed(await this.taxService.getTaxInformation()).result ?? undefined);
  }

  async openTaxIdScreen(isSaved = true): Promise<void> {
    const buttonType = isSaved ? 'save' : 'fillinlater';
    const taxId = this.missingTaxInfo()?.taxId;
    const outcome = await this.modals.openModal<TaxIdOutcome>(CandidateTaxIdModal, { taxId, buttonType });
    if (outcome) this.taxInfo.set(undefined);
  }

  /** The job has the shifts that are wanted, and no others. */
  async accept(kind: PendingAcceptance['kind'], job: CandidateJobDetails): Promise<Next | undefined> {
    let next: Next | undefined;
    try {
      next = await this.askAndAccept(kind, job);
      return next;
    } finally {
      // Nothing was signed: the next try has to ask for a login again.
      if (!next) this.authenticationService.clearElevatedPermissions();
    }
  }

  /** Whatever has to be asked for a yes, in this order. */
  private async askAndAccept(kind: PendingAcceptance['kind'], job: CandidateJobDetails): Promise<Next | undefined> {
    if (kind === 'offer') {
      const scopes = [OAuthScope.CandidateElevated];
      const needsLogin = this.agreements.passwordNeeded();
      if (needsLogin && !(await this.authenticationService.getElevatedPermissions(scopes, 'acceptContract')))
        return undefined;
      if (this.missingTaxInfo()) await this.openTaxIdScreen(false);
    }
    const schoolDayWorkReasonId = await this.getSchooldayWorkReasonIfApplicable(job);
    if (schoolDayWorkReasonId === undefined) return undefined;
    return this.acceptance.proceed({ kind, job, terms: this.agreements.terms(), schoolDayWorkReasonId });
  }

  /** 0 when nobody has to give one, nothing when it was not given. */
  private async getSchooldayWorkReasonIfApplicable(job: CandidateJobDetails): Promise<number | undefined> {
    const ids = job.shifts.map(({ id }) => id);
    const isSchoolDay = job.schooldayshifts.some(({ negotiation }) => ids.includes(negotiation));
    return isSchoolDay && this.ctrl.features['minorschoolvalidation'] ? askSchooldayReason(this.modals) : 0;
  }
}
