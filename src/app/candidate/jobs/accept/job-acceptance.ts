import { inject, Injectable, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { HttpStatus } from '#core/common/wire/http-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { Country } from '#core/common/places/country';
import { StorageKey } from '#core/common/app/storage-keys';
import { BrxRouter } from '#core/navigation/brx-router';
import { Doors } from '#core/navigation/doors';
import { AuthenticationService } from '#core/session/authentication-service';
import { OAuthScope } from '#core/session/oauth-scope';
import { Outdated, Refusal, succeed } from '#core/transport/refusal';
import { JobCriteriaService } from '#domain/contracts/job-criteria-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails, VacancyAcceptance } from '#domain/jobs/candidate-job-details';
import type { PendingAcceptance } from '#domain/jobs/pending-acceptance';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { RateAppService } from '#shared/phone/rate-app-service';
import { demandAsRead } from '../as-read';
import { getSelectedNegos, JobDetailController } from '../detail/job-detail-controller';
import type { Next } from '../detail/next';
import { getJobKindFlags } from '../detail/strategies/job-kind';
import { Questions } from '../questions';
import { safetyShoes } from './accept-doors';
import { BeforeAccept } from './before-accept';

const { viewinformationdoc, acceptinformationdoc } = CandidateRoutes;
/** What is asked above the page with the days. */
const furtherSteps: readonly string[] = [safetyShoes.address, viewinformationdoc, acceptinformationdoc];

const askedForReviews: readonly Country[] = [Country.France, Country.Netherlands, Country.Germany];

/** Turns a yes into a contract, once all that belongs to it has been asked. */
@Injectable({ providedIn: 'root' })
export class JobAcceptance {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly beforeAccept = inject(BeforeAccept);
  private readonly brxRouter = inject(BrxRouter);
  private readonly candJobService = inject(CandJobService);
  private readonly criteriaService = inject(JobCriteriaService);
  private readonly ctrl = inject(JobDetailController);
  private readonly doors = inject(Doors);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly questions = inject(Questions);
  private readonly rateAppService = inject(RateAppService);
  private readonly trouble = inject(Trouble);

  /** The jobs for which a yes has failed. */
  readonly refused = signal<readonly number[]>([]);

  /** First the shoes, then the job sheet, then the contract: whatever applies and has not been settled. */
  async proceed(pending: PendingAcceptance): Promise<Next | undefined> {
    const { job, kind, shoeOwner } = pending;
    const needsShoes = job.requiresshoes && !this.ctrl.candidate.hasshoes && !shoeOwner && kind !== 'vacancy';
    if (needsShoes) return () => this.doors.open(safetyShoes, pending);
    const hasToSign = job.infoDocNeedsSigning && !pending.signInformationDocument;
    if (hasToSign) return () => this.ctrl.navManager.candidate.goToViewInfoDoc(pending);
    return this.accept(pending);
  }

  /** The right that a second login gave ends here, whatever comes of it. */
  async accept(pending: PendingAcceptance): Promise<Next | undefined> {
    const accepts = {
      offer: () => this.acceptOffer(pending),
      vacancy: () => this.acceptVacancyAsContract(pending),
      instant: () => this.acceptInstantContractAsVacancy(pending),
    };
    try {
      return await accepts[pending.kind]();
    } catch (error) {
      if (error instanceof Refusal && !(error instanceof Outdated))
        this.refused.update((jobs) => [...jobs, pending.job.jobid]);
      throw error;
    } finally {
      this.authenticationService.clearElevatedPermissions();
    }
  }

  /** What speaks against a yes is about the days: from a further step people come back to them. */
  readonly leadBack = async (refusal: Refusal): Promise<void> => {
    await this.trouble.tell(refusal);
    await this.brxRouter.popSteps(furtherSteps);
  };

  private async acceptOffer(pending: PendingAcceptance): Promise<Next | undefined> {
    const { job, terms = {}, schoolDayWorkReasonId, shoeSize, shoeOwner } = pending;
    const { answer, isFirstTime } = await this.showStrikeAlert(job);
    if (answer !== 'yes') return undefined;
    if (!(await this.beforeAccept.doAskQuestionsBeforeAccepted(job, await isFirstTime()))) return undefined;
    await this.readAgain(pending);
    succeed(
      await this.candJobService.acceptOffer(
        getSelectedNegos(job),
        terms,
        '',
        schoolDayWorkReasonId,
        this.hasShoes(pending),
        shoeSize,
        shoeOwner,
        Boolean(pending.acceptsDangerousOrUnhealthy),
        pending.signInformationDocument,
      ),
    );
    // What was agreed to is not asked again.
    if (Object.keys(terms).length) void quietly(this.ctrl.getCandidate());
    this.trackContractAcceptedEvent(job);
    if (askedForReviews.includes(this.ctrl.candidate.country)) this.rateAppService.rate();
    return this.tellOutcome(job);
  }

  private async acceptInstantContractAsVacancy(pending: PendingAcceptance): Promise<Next | undefined> {
    const { job, shoeSize, shoeOwner } = pending;
    const { answer, isFirstTime } = await this.showStrikeAlert(job);
    if (answer === 'no') return undefined;
    if (!(await this.beforeAccept.doAskQuestionsBeforeAccepted(job, await isFirstTime()))) return undefined;
    const scopes = [OAuthScope.CandidateElevated];
    if (!(await this.authenticationService.getElevatedPermissions(scopes, 'acceptInstantContractAsVacancy')))
      return undefined;
    await this.readAgain(pending);
    succeed(
      await this.candJobService.acceptInstantContractVacancy(
        toVacancyAcceptance(pending),
        Boolean(pending.acceptsDangerousOrUnhealthy),
        this.hasShoes(pending),
        shoeSize,
        shoeOwner,
        pending.signInformationDocument,
      ),
    );
    return this.tellOutcome(job);
  }

  private async acceptVacancyAsContract(pending: PendingAcceptance): Promise<Next | undefined> {
    await this.readAgain(pending);
    const { hasDays, reason } = succeed(
      await this.candJobService.acceptVacancyAsAnOffer(
        toVacancyAcceptance(pending),
        Boolean(pending.acceptsDangerousOrUnhealthy),
        pending.signInformationDocument,
      ),
    );
    // Too many days in a row: there is no contract.
    if (hasDays) return this.questions.explain(`consecutivedays.${reason}`);
    return this.tellOutcome(pending.job);
  }

  private async readAgain({ kind, job }: PendingAcceptance): Promise<void> {
    const { ctrl } = this;
    demandAsRead(job, await (kind === 'offer' ? ctrl.getJobDetails(job.id, 'nego') : ctrl.getVacanciesDetail(job.id)));
  }

  /** While a certificate waits for the company, there is no contract yet. */
  private async tellOutcome(job: CandidateJobDetails): Promise<Next> {
    const [id] = getSelectedNegos(job);
    const now = job.requiredCertificates.length && (await quietly(this.candJobService.getJobDetailsFromNego(id)));
    const isFrozen = now && now.status === HttpStatus.OK && now.jobDetails.status === NegoStatus.Frozen;
    return this.ctrl.done({ screen: isFrozen ? 'canFrozen' : 'canAccepted', jobtype: job.type });
  }

  /** Tells what follows from not coming, but not before the first job at a company. */
  private async showStrikeAlert(job: CandidateJobDetails) {
    let known: Promise<boolean> | undefined;
    const isFirstTime = () =>
      (known ??= firstValueFrom(this.criteriaService.isFirstTimeWithCustomer(job.customerid, this.ctrl.candidate.id)));
    const isTold = this.questions.isKnown(StorageKey.strikeAlert) || !this.ctrl.features['strikes'];
    if (isTold || (await isFirstTime())) return { answer: 'yes', isFirstTime } as const;
    const answer = await this.questions.askUntilKnown(StorageKey.strikeAlert, {
      message: getJobKindFlags(job).isJobDay ? 'jobdetail.strikealert.jobday' : 'jobdetail.strikealert',
      box: 'jobdetail.dontshowagain',
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.accept',
      other: 'jobdetail.strikealert.website',
      onOther: () => this.openUrlService.openUrl(this.ctrl._('strike.website.can.url')),
    });
    return { answer, isFirstTime };
  }

  /** A pair that somebody else provides counts, too. */
  private hasShoes({ shoeOwner }: PendingAcceptance): boolean {
    return Boolean(shoeOwner) || Boolean(this.ctrl.candidate.hasshoes);
  }

  private trackContractAcceptedEvent(job: CandidateJobDetails): void {
    const shift = job.shifts.at(0);
    this.ctrl.trackEvent('contract_accepted', {
      job_id: job.jobid,
      job_type: job.type,
      hire_id: String(shift?.id),
      function_id: job.function,
      function_name: job.name,
      candidate_id: this.ctrl.candidate.id,
      customer_id: job.customerid,
      at_date: String(shift?.at),
      creation_date: String(new Date()),
    });
  }
}

function toVacancyAcceptance({ job, schoolDayWorkReasonId }: PendingAcceptance): VacancyAcceptance {
  // The only shift of a job goes without a tick.
  const shifts = job.shifts.length > 1 ? job.shifts.filter(({ selected }) => selected) : job.shifts;
  return {
    job: job.jobid,
    shifts: shifts.map(({ shift, at, parts }) => ({ id: shift, at, parts })),
    negotiations: shifts.map(({ id, shift }) => ({ id, shift, job: job.jobid })),
    schooldayworkreason: schoolDayWorkReasonId,
    password: '',
  };
}
