import { inject, Injectable } from '@angular/core';
import { JobType } from '#core/common/work/job-kinds';
import { escapeMarkup } from '#core/errors/escape-markup';
import type { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { hasStudentHours } from '#domain/profile/statute-answers';
import { checkCertificates } from '#shared/doors/customer/candidate-detail';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { ConfirmWorkHistoryPage } from '#customer/shared/work-history/confirm-work-history-page';
import { JobManageController, type ShiftOffer } from '../job-manage-controller';

/** Checks before an offer. The first obstacle is told, or the customer asked whether to go on all the same. */
@Injectable({ providedIn: 'root' })
export class OfferChecks {
  private readonly alertService = inject(BrxAlertService);
  private readonly ctrl = inject(JobManageController);
  private readonly doors = inject(Doors);
  private readonly questions = inject(OfferQuestions);

  async mayOffer({ candidate, shifts, isFreelance }: ShiftOffer): Promise<boolean> {
    const { subfunction: subfunctionId, type } = this.ctrl.job();
    const isQualified = await this.doors.open(checkCertificates, {
      candidateId: candidate.id,
      subfunctionId,
      isFreelance,
    });
    if (!isQualified) return false;
    const { customer, features } = this.ctrl;
    if (features['signcommercialagreement'] && !customer.signedcommercialagreement)
      return this.say('customer.commercialagreementnotsigned');
    if (!(await this.questions.areFree(shifts))) return false;
    // Such a job has no hours yet, so there is nothing more to check.
    if (type === JobType.Availability) return true;
    return (
      // Freelance work takes none of a student's hours.
      (isFreelance || (await this.acceptsLackOfHours(candidate, shifts))) &&
      (await this.questions.acceptsFullShifts(shifts)) &&
      (await this.askWorkHistory(candidate))
    );
  }

  private async say(key: string): Promise<false> {
    await this.alertService.alertOk(this.ctrl._(key));
    return false;
  }

  /** Warns when a student's hours of the year don't suffice for these shifts. */
  private async acceptsLackOfHours(candidate: Candidate, shifts: readonly JobShift[]): Promise<boolean> {
    const isLimited = hasStudentHours(candidate.statute) && this.ctrl.features['twentyhoursstudents'];
    if (!isLimited || this.ctrl.checkStudentAvailableHours(candidate, shifts)) return true;
    const firstname = `<b>${escapeMarkup(candidate.fullName.trim())}</b>`;
    const warning = this.ctrl.translateService.translate('sendOffer.nomorehoursleft', { firstname });
    return this.alertService.alertYesNo(`${warning}<br/><br/>${this.ctrl._('sendOffer.nomorehoursleftconf')}`);
  }

  /** How long the candidate has done this work before decides on the kind of contract in the Netherlands. */
  private async askWorkHistory(candidate: Candidate): Promise<boolean> {
    const { functionname = '', subfunction } = this.ctrl.job();
    const { id, firstname = '', lastname = '', callingname = '', aboutpicturl, type, contractphase } = candidate;
    const workhistory = await this.ctrl.getWorkHistoriesToCheck([
      {
        id,
        firstname,
        lastname,
        callingname,
        aboutpicturl,
        type,
        contractphase,
        subfunction,
        subfunctionname: functionname,
      },
    ]);
    if (!workhistory.length) return true;
    return !!(await this.ctrl.brxModalService.modal<boolean>(ConfirmWorkHistoryPage, { workhistory }));
  }
}
