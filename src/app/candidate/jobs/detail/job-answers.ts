import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { ContractPhasesNL } from '#core/common/work/dutch-contracts';
import { JobType } from '#core/common/work/job-kinds';
import { StorageKey } from '#core/common/app/storage-keys';
import { quietly } from '#core/errors/quietly';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { CandidateTaxNlService } from '#domain/documents/candidate-tax-nl-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { Job } from '#domain/jobs/job';
import { daysOf } from '#domain/jobs/job-days';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { OfferAcceptance } from '../accept/offer-acceptance';
import { JobInterest } from '../interest/job-interest';
import { Questions } from '../questions';
import { AnswerChecks } from './answer-checks';
import { JobDetailController } from './job-detail-controller';
import type { Next } from './next';
import type { OpenedJob } from './opened-job';
import { TaxbreakSignModal } from './taxbreak-sign-modal';

/** The two ways of saying yes to a job: "I would like to" and "I will". */
@Injectable({ providedIn: 'root' })
export class JobAnswers {
  private readonly checks = inject(AnswerChecks);
  private readonly ctrl = inject(JobDetailController);
  private readonly interest = inject(JobInterest);
  private readonly modals = inject(BrxModalService);
  private readonly questions = inject(Questions);
  private readonly taxService = inject(CandidateTaxNlService);
  private readonly workHistoryService = inject(SharedCandidateWorkHistoryService);

  async onInterestedClicked(opened: OpenedJob, isInstant: boolean): Promise<Next | undefined> {
    const { strategy } = opened;
    const job = strategy.jobDetails()!;
    const chosen = strategy.getSelectedShifts();
    if (!chosen.length && strategy.type !== 'blanketVacancy') return this.questions.explain('jobdetail.chooseashift');
    const away = quietly(this.checks.isAway(chosen));
    const obstacle = await this.checks.findObstacle(opened);
    if (obstacle) return obstacle;
    if (job.requiresshoes && !this.ctrl.candidate.hasshoes)
      await this.questions.explain('jobdetails.interested.safetyshoes.info');
    if (
      (await away) &&
      !(await this.questions.isSure({
        message: 'jobdetail.notavailableforalldays',
        no: 'jobdetail.alert.dismiss',
        yes: 'tk.continue',
      }))
    )
      return undefined;

    if (strategy.type === 'FixedFreelanceVacancy') return this.applyAsFreelancer(opened, isInstant);
    if (isInstant || (strategy.type === 'fixedVacancy' && daysOf(job).length > 1)) return this.toShifts(opened);
    return this.interest.showInterest({
      job,
      totalSelectedShifts: chosen.length,
      lastShiftDate: chosen.at(-1)?.at ?? strategy.jobHeader()!.date.end ?? job.at,
      send: () => strategy.showInterest(chosen.map(({ id }) => id)),
    });
  }

  private async applyAsFreelancer({ strategy }: OpenedJob, isInstant: boolean): Promise<Next | undefined> {
    const job = strategy.jobDetails()!;
    const days = strategy.getSelectedShifts().map(({ id }) => id);
    // A contract is more than an interest: who once said "don't ask again" there is asked here.
    if (!(await (isInstant ? this.showAcceptOfferAlert() : this.interest.isSure(job)))) return undefined;
    const yes = isInstant ? 'tk.jobDetails.signInstantContract.button' : undefined;
    if (!(await this.interest.doAskQuestionsBeforeInterested(job, days.length, false, yes))) return undefined;
    await strategy.showInterest(days, isInstant ? job : undefined);
    return isInstant ? strategy.tellOutcome(job.jobid) : this.ctrl.done({ screen: 'canInterested' });
  }

  async handleAccept(opened: OpenedJob): Promise<Next | undefined> {
    const { strategy, id } = opened;
    const obstacle = await this.checks.findObstacle(opened);
    if (obstacle) return obstacle;
    if (!strategy.acceptOffer) return this.toShifts(opened);
    if (strategy.asksBeforeAccepting && !(await this.showAcceptOfferAlert())) return undefined;
    return strategy.acceptOffer(id);
  }

  /** The only shift of an offer, on whose page all has been ticked. */
  async acceptHere(opened: OpenedJob, offer: OfferAcceptance): Promise<Next | undefined> {
    const obstacle = await this.checks.findObstacle(opened);
    if (obstacle) return obstacle;
    const job = opened.strategy.jobDetails()!;
    await quietly(offer.readTaxInfo(job));
    return offer.accept('offer', { ...job, shifts: daysOf(job).map((shift) => ({ ...shift, selected: true })) });
  }

  async acceptVacancyAsOffer(opened: OpenedJob): Promise<Next | undefined> {
    if (!opened.strategy.getSelectedShifts().length) return this.questions.explain('jobdetail.chooseashift');
    return (await this.checks.findObstacle(opened, true)) ?? this.toShifts(opened, true);
  }

  private async showAcceptOfferAlert(): Promise<boolean> {
    const answer = await this.questions.askUntilKnown(StorageKey.acceptOfferAlert, {
      header: 'jobdetail.acceptoffer',
      message: 'jobdetail.areyousureyouwanttoacceptfor',
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.accept',
      box: 'jobdetail.dontshowagainquestion',
    });
    return answer === 'yes';
  }

  /** Dutch candidates first choose whether they want their tax break: the wage depends on it. */
  private async toShifts({ strategy, id }: OpenedJob, isVacaAsOffer = false): Promise<Next | undefined> {
    const job = strategy.jobDetails()!;
    const hasTax = this.ctrl.features['taxbreak'] && Job.isPaid(job);
    if (hasTax && !(await firstValueFrom(this.taxService.getTaxes())).length) {
      if ((await this.modals.openModal<boolean>(TaxbreakSignModal)) !== false) return undefined;
      this.ctrl.hasToRefetchJobDetails = true;
    }
    const shifts = job.shifts.map((shift) => ({ ...shift, selected: strategy.isSelected(shift) }));
    return () =>
      this.ctrl.navManager.candidate.goToJobShifts({
        job: { ...job, shifts },
        inviteId: strategy.type === 'fixedVacancy' ? id : undefined,
        negoStatus: job.status,
        isVacaAsOffer,
        instantContract: job.isInstantContract,
      });
  }

  /** Top candidates whom the company trusts have a contract as soon as they say yes. */
  async isVacancyAsAnOffer(job: CandidateJobDetails): Promise<boolean> {
    const { candidate, features } = this.ctrl;
    const isOpen = job.istopper && !job.status && job.type !== JobType.Availability;
    if (!features['topper'] || !isOpen || job.paymentmethod !== PaymentMethod.PostPaid) return false;
    if (features['idverification']) {
      if (!candidate.profiles?.at(0)?.attr?.idvalidationagreedate || !features['taxbreak']) return false;
    }
    if (!features['workhistory'] || candidate.contractphase !== ContractPhasesNL.A) return true;
    return this.workHistoryService.knowsWeeks(candidate.id, job.customerid, job.subfunction);
  }
}
