import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { JobType } from '#core/common/work/job-kinds';
import { Candidate } from '#core/models/candidate';
import { Door, inputOf } from '#core/navigation/door';
import type { CandidateDetailNavData, CandidatePlace } from '#core/navigation/nav-data';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { ManagedJob } from '#domain/jobs/managed-job';
import { toJob } from '#domain/jobs/to-job';
import { PoolController } from '#domain/pool/pool-controller';
import { BlanketApplicationsService } from '#domain/vacancies/blanket-application-service';

const names: readonly (keyof CandidatePlace)[] = [
  ...(['candidateId', 'jobId', 'negotiationId', 'meetingId', 'applicationId', 'componentId'] as const),
  ...(['type', 'freelance', 'isFromPeople', 'isfromplanning', 'day'] as const),
];
const candidatePlace = new Door<CandidatePlace>(`${CustomerRoutes.candidatedetail}?${names.join('&')}`);

/** Reads anew what the screen before had handed over, by what the address still knows after a reload. */
@Injectable()
export class CandidateFinder {
  private readonly blanketApplications = inject(BlanketApplicationsService);
  private readonly customerService = inject(CustomerService);
  private readonly jobs = inject(CustJobService);
  private readonly poolController = inject(PoolController);

  readonly place = inputOf(candidatePlace);

  async find(): Promise<CandidateDetailNavData> {
    const { candidateId, isFromPeople, isfromplanning, jobId, negotiationId, meetingId } = this.place!;
    if (isFromPeople) return { candidate: await this.poolController.readFavorite(candidateId), isFromPeople: true };
    if (meetingId) {
      const answer = succeed(await this.jobs.getCandDetailForMeeting(meetingId));
      return { ...this.seenFor(answer), isfromplanning: true, isPlannedMeeting: true };
    }
    if (!jobId || !negotiationId) return this.findWithoutJob();
    const [job, { candidate }] = await Promise.all([
      this.jobs.getFullJob(jobId, JobType.Availability),
      this.jobs.getNegoCandDetail(negotiationId, !isfromplanning).then(succeed),
    ]);
    return { ...this.seenFor({ job, candidate }), isfromplanning: !!isfromplanning };
  }

  /** Somebody who wants regular work, or has it, or works freelance. */
  private async findWithoutJob(): Promise<CandidateDetailNavData> {
    const { candidateId, applicationId, componentId, type, freelance, isfromplanning, day } = this.place!;
    const [answer, blanketApplication] = await Promise.all([
      this.customerService.getCandidateDetail(candidateId).then(succeed),
      applicationId ? firstValueFrom(this.blanketApplications.getBlanketApplicationById(applicationId)) : undefined,
    ]);
    const candidate = new Candidate({ ...Object(answer['candidate']), componentId });
    return { candidate, type, blanketApplication, freelance: !!freelance, isfromplanning: !!isfromplanning, day };
  }

  private seenFor({ job, candidate }: { readonly job: ManagedJob; readonly candidate: object }) {
    return { job: toJob(job, this.poolController.customer), candidate: new Candidate(candidate) };
  }
}
