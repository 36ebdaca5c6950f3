import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { Country } from '#core/common/places/country';
import { sameHours } from '#core/common/dates/shift-timing';
import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { quietly } from '#core/errors/quietly';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { daysOf, isMissed, timeToAnswer } from '#domain/jobs/job-days';
import { FixedVacancyService } from '#domain/vacancies/fixed-vacancy-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { mapInviteReasonLetter } from './invite-reason';
import { JobDetailsStrategy } from './job-details-strategy';
import { answerByOf, headerOf, stateLines, uncheckedCertificate } from './job-header';
import { getJobKindFlags, isAhead } from './job-kind';
import { offerActionsOf, shiftsTabOf } from './job-tabs';
import type {
  EmploymentTabViewModel,
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  ShiftsTabViewModel,
} from './job-view-models';

/** Temporary work that the candidate has an answer to: an interest, an offer, a contract. */
export class FixedContractStrategy extends JobDetailsStrategy {
  readonly type = 'fixedContract';
  private readonly vacancyService = inject(FixedVacancyService);

  /** The job holds the confirmed hours only. The clocked ones, to compare them, come with the shift. */
  async getDetails(negoId: number): Promise<CandidateJobDetails | null> {
    const job = await this.jobDetailCtrl.getJobDetails(negoId, 'nego');
    const isSettled = job?.hirestatus === HireStatus.ConfirmedByCandidate || job?.hirestatus === HireStatus.Paid;
    if (!isSettled) return job;
    const answer = await quietly(this.candJobService.getShiftDetailsForNego(negoId));
    return { ...job, clocked: answer?.shift?.newparts };
  }

  getMissingRequirements(
    candidateId: number,
    negoId: number,
    _isVacancyAsOffer: boolean,
    isContract = false,
  ): Observable<readonly MissingRequirement[]> {
    return isContract
      ? this.vacancyService.getVacancyRequirementsOnAcceptForDirectOffer(candidateId, negoId)
      : this.vacancyService.getVacancyRequirementsOnAccept(candidateId, negoId);
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const { isJobDay } = getJobKindFlags(job);
    const { status, hirestatus } = job;
    const states = stateLines(status, isJobDay);
    const header = headerOf(job);
    const { clocked = [] } = job;
    const day = job.shifts.find(({ id }) => id === job.id);
    const isOther = day && clocked.length && !sameHours(clocked, day.parts);
    return {
      ...header,
      ...states,
      ...(day?.isCertificateUnchecked && { rejectedOffer: { isShown: true, transKey: uncheckedCertificate } }),
      answerBy: answerByOf(job, timeToAnswer(job) * 60_000),
      offerAccepted: {
        ...states.offerAccepted,
        // The opened day may be settled, and others still to come.
        isShown:
          status === NegoStatus.Accepted && (hirestatus === HireStatus.GrossBlocked || daysOf(job).some(isAhead)),
      },
      isAbsent: isMissed(job),
      feedback: { ...header.feedback, isShown: hirestatus === HireStatus.ConfirmedByCandidate },
      otherHours: isOther ? { at: day.at, clocked } : undefined,
      showNotInterestedAfterAll: status === NegoStatus.Interested,
      why: mapInviteReasonLetter(job.why),
    };
  }

  protected override employmentTabOf(job: CandidateJobDetails): EmploymentTabViewModel {
    return {
      isShown: (job.country as Country) === Country.France && job.status === NegoStatus.Offered,
      employments: job.employments ?? [],
      subfunctionStatute: job.subfunctiontype,
      wtCategoryDescription: job.wtcategorydescription,
      grossPerHour: job.gph,
    };
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    return shiftsTabOf(job, (shift) => this.isSelected(shift));
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return offerActionsOf(job);
  }
}
