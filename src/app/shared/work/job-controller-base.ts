import { inject, Injectable } from '@angular/core';
import { defer, EMPTY, firstValueFrom, from, map, type Observable, of, switchMap } from 'rxjs';
import { sum } from '#core/common/values/values';
import { type CandidateType, favoriteTypes } from '#core/common/work/candidate-type';
import { ContractPhasesNL } from '#core/common/work/dutch-contracts';
import { getShiftDuration } from '#core/common/dates/shift-timing';
import type { Shift } from '#core/models/shift';
import { BaseController } from '#core/pages/base-controller';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { countMissingSections, type WorkingProfile } from '#domain/profile/profile-completeness';
import { customerProfileSections } from '#domain/profile/profile-sections';
import { JobNotContractReadyModal } from './job-profile/job-not-contract-ready-modal';
import { JobProfileIncompleteModal } from './job-profile/job-profile-incomplete-modal';
import { BrxModalService } from '../dialogs/brx-modal-service';

export interface WorkHistoryCandidate {
  readonly id: number;
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly aboutpicturl: string;
  /** How the candidate is linked to the customer. */
  readonly type: CandidateType;
  readonly contractphase?: string;
  readonly subfunction: number;
  readonly subfunctionname: string;
}

/** How long somebody has done a kind of work, for the customer to confirm. */
export interface WorkHistoryToConfirm {
  readonly candidateId: number;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly subfunctionName: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly callingName: string;
  readonly aboutPictUrl: string;
  readonly linkType: CandidateType;
  /** 0 when there is none yet. */
  readonly workHistoryId: number;
  readonly weeks: number;
  readonly confirmedByCustomer: boolean;
  readonly hasWorkHistory: boolean;
}

interface Completion {
  readonly completed?: boolean;
}

/** What has to be in order before somebody creates, changes or offers a job. */
@Injectable()
export class JobControllerBase extends BaseController {
  readonly jService = inject(CustJobService);
  readonly candJobService = inject(CandJobService);
  readonly sharedCandidateWorkHistoryService = inject(SharedCandidateWorkHistoryService);
  readonly brxModalService = inject(BrxModalService);
  private readonly profileService = inject(SharedCustomerProfileService);

  /** Nothing for a kind of contract that the customer doesn't have. */
  readonly getCurrentCustomerProfileSetting = (contractType: string): Observable<WorkingProfile | null | undefined> =>
    this.profileService
      .getCustomerProfileStatus(this.customer.id)
      .pipe(
        map(({ interim, freelance }) =>
          contractType === 'Interim' ? interim : contractType === 'Freelance' ? freelance : undefined,
        ),
      );

  /** True when the customer may go on. Gives no answer when the customer leaves to complete the profile. */
  readonly checkIfProfileIsReadyAndShowModal = (contractType?: string): Observable<boolean> =>
    contractType
      ? this.getCurrentCustomerProfileSetting(contractType).pipe(
          switchMap((profile) => {
            if (!profile) return of(false);
            if (!profile.profileComplete) return this.offerToCompleteProfile(contractType, profile);
            return profile.contractReady ? of(true) : this.explainReview(contractType);
          }),
        )
      : of(false);

  private explainReview(contractType: string): Observable<boolean> {
    const modal = this.brxModalService.openBottomModal<Completion>(JobNotContractReadyModal, { contractType });
    return from(modal).pipe(map((result) => !!result?.completed));
  }

  private offerToCompleteProfile(contractType: string, profile: WorkingProfile): Observable<boolean> {
    const amountOfSteps = countMissingSections([profile], customerProfileSections);
    return defer(() =>
      this.brxModalService.openBottomModal<Completion>(JobProfileIncompleteModal, { contractType, amountOfSteps }),
    ).pipe(
      switchMap((result) => {
        if (!result?.completed) return of(false);
        this.brxModalService.dismissAllModals();
        return EMPTY;
      }),
    );
  }

  async checkOfferForOverLappingShifts(shifts: readonly object[]) {
    try {
      return await this.jService.checkOfferForOverLappingShifts(shifts);
    } catch (error) {
      console.error('JobControllerBase', error);
      return undefined;
    }
  }

  /** Whether a student may still work that long this year. */
  checkStudentAvailableHours({ studenthours }: { readonly studenthours?: number }, shifts: readonly Shift[]): boolean {
    const minutes = sum(shifts, getShiftDuration);
    return studenthours !== undefined && studenthours >= minutes / 60;
  }

  async getWorkHistoriesToCheck(candidates: readonly WorkHistoryCandidate[]): Promise<WorkHistoryToConfirm[]> {
    const found: WorkHistoryToConfirm[] = [];
    if (!this.features['workhistory']) return found;
    for (const candidate of candidates.filter(({ contractphase }) => contractphase === ContractPhasesNL.A)) {
      const history = await firstValueFrom(
        this.sharedCandidateWorkHistoryService.getCandidateWorkHistoryBySubfunctionId(
          candidate.id,
          candidate.subfunction,
        ),
        { defaultValue: null },
      );
      const isOpen = history ? !history.confirmedByCustomer : favoriteTypes.includes(candidate.type);
      if (isOpen)
        found.push({
          candidateId: candidate.id,
          customerId: this.customer.id,
          subfunctionId: candidate.subfunction,
          subfunctionName: candidate.subfunctionname,
          firstName: candidate.firstname,
          lastName: candidate.lastname,
          callingName: candidate.callingname,
          aboutPictUrl: candidate.aboutpicturl,
          linkType: candidate.type,
          workHistoryId: history?.id ?? 0,
          weeks: history?.weeks ?? 0,
          confirmedByCustomer: false,
          hasWorkHistory: !!history,
        });
    }
    return found;
  }
}
