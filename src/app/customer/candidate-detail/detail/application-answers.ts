import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidateType } from '#core/common/work/candidate-type';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { BlanketApplicationsService } from '#domain/vacancies/blanket-application-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { offerAvailableDays } from '#shared/doors/customer/job-create';
import { resendOffer } from '#shared/doors/customer/job-manage';
import { offerFreelance, offerToFavorites } from '#shared/doors/customer/payment';
import { BanCandidateModal, type BanResult } from '#customer/shared/ban-candidate/ban-candidate-modal';
import { idsToResend, negotiationsOf } from '#customer/shared/applicant/applicant';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { CertificateCheckService } from '../certificate-check/certificate-check-service';
import { SeenCandidate } from './seen-candidate';

/** A request that the customer has confirmed. */
export type Confirmed = () => Promise<unknown> | Observable<unknown>;

/** What a customer answers somebody who wants to work for them: an offer, no offer, or no longer one. */
@Injectable()
export class ApplicationAnswers {
  private readonly alertService = inject(BrxAlertService);
  private readonly blanketApplications = inject(BlanketApplicationsService);
  private readonly certificates = inject(CertificateCheckService);
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly ctrl = inject(AppController);
  private readonly doors = inject(Doors);
  private readonly jobs = inject(CustJobService);
  private readonly modalService = inject(BrxModalService);
  private readonly questions = inject(OfferQuestions);
  private readonly seen = inject(SeenCandidate);
  private readonly vacancies = inject(SharedVacancyFixedFreelanceService);

  // An offer

  /** False when something stands in the way, which the customer has been told, or when they say no. */
  async mayOffer(): Promise<boolean> {
    const { candidate, job, isFreelance } = this.seen;
    if (!(await this.certificates.checkCertificate(isFreelance, candidate().id, job.subfunction))) return false;
    if (isFreelance) return true;
    const { customer, features } = this.ctrl;
    if (features['signcommercialagreement'] && !customer.signedcommercialagreement) {
      await this.alertService.alertOk(this.ctrl._('customer.commercialagreementnotsigned'));
      return false;
    }
    return job.type === JobType.Availability || this.questions.acceptsFullShifts(this.seen.chosenShifts());
  }

  /** The candidate has accepted, but the contract waits for the customer to check a certificate. */
  async checkCertificate(): Promise<void> {
    const { candidate, job, isFreelance } = this.seen;
    await this.certificates.checkCertificate(isFreelance, candidate().id, job.subfunction);
    await this.seen.readWork();
  }

  async openOffer(): Promise<unknown> {
    const { job, isFreelance } = this.seen;
    const candidate = this.seen.candidate();
    const shifts = this.seen.chosenShifts();
    if (job.type === JobType.Availability && !isFreelance) {
      await this.doors.open(offerAvailableDays, { job, shifts, candidate });
      return this.seen.readWork();
    }
    // A freelancer without a contract has only applied: there is nothing to send once more.
    const isFirst = candidate.status === NegoStatus.Interested || (isFreelance && !candidate.componentId);
    if (!isFirst) {
      const ids = idsToResend(candidate, shifts, isFreelance);
      return this.doors.open(resendOffer, { ids, candidate, isFreelance, shifts });
    }
    if (isFreelance) {
      const { applicationId, componentId } = candidate;
      const selectedDaysId = shifts.flatMap(({ id }) => id ?? []);
      return this.doors.open(offerFreelance, {
        currentFlow: 'makeoffer',
        applicationId,
        componentId,
        selectedDaysId,
        candidate,
        shifts,
        jobId: job.id,
        origin: CustomerPage.applications,
      });
    }
    const id = negotiationsOf(shifts);
    return this.doors.open(offerToFavorites, {
      id,
      favorites: [candidate.id],
      origin: CustomerPage.candidate,
      jobId: job.id,
    });
  }

  // No offer

  async confirmRejection(): Promise<Confirmed | undefined> {
    const { blanketApplication, isFreelance, job } = this.seen;
    const { id: candidateId, applicationId, shifts } = this.seen.candidate();
    if (blanketApplication || isFreelance) {
      const isSure = await this.alertService.alertYesNo({
        header: this.ctrl._('tk.candidatedetail.rejectapplication.title'),
        message: this.ctrl._('tk.candidatedetail.rejectapplication.message'),
      });
      if (!isSure) return undefined;
      if (blanketApplication) return () => this.blanketApplications.rejectApplication(blanketApplication.id);
      const whose = { candidateId, vacancyId: job.id };
      return () => this.vacancies.customerRejectFixedFreelanceApplication(this.ctrl.customer.id, applicationId!, whose);
    }
    const ban = await this.askForBan();
    return ban && (() => this.jobs.rejectCandidate(negotiationsOf(shifts), ban.banlink, ban.banremark));
  }

  private async askForBan(): Promise<BanResult | undefined> {
    const { type, firstname, callingname } = this.seen.candidate();
    if (type === CandidateType.Ban) return { banlink: false, banremark: '' };
    return this.modalService.modal<BanResult>(
      BanCandidateModal,
      { candidatename: firstname || callingname, canBanCandidate: !!this.ctrl.features['bancandfromapplying'] },
      { cssClass: 'popup-modal' },
    );
  }

  // No longer an offer

  async confirmRevocation(): Promise<Confirmed | undefined> {
    if (!(await this.questions.wantsToRevoke())) return undefined;
    const { componentId, shifts } = this.seen.candidate();
    return this.seen.isFreelance
      ? () => this.contracts.revokeCustomerContractComponent(this.ctrl.customer.id, componentId!)
      : () => this.jobs.revokeOffer(negotiationsOf(shifts));
  }
}
