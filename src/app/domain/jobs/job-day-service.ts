import { inject, Injectable } from '@angular/core';
import { defer, map, type Observable } from 'rxjs';
import { parseApiDate } from '#core/common/dates/dates';
import { succeed } from '#core/transport/refusal';
import type { InvitedJobDay } from './job-day-mapper';
import { CandJobService } from './cand-job-service';
import type { CandidateJobDetails } from './candidate-job-details';
import { JobPlace } from './job';

export interface JobDayVacancyDetail {
  readonly id: number;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly description: string;
  readonly dressCode: string | null;
  readonly address: {
    readonly name: string;
    readonly latitude: number;
    readonly longitude: number;
    readonly street: string;
    readonly number: string;
    readonly bus: string;
    readonly zipcode: string;
    readonly city: string;
    readonly country: string;
    /** People meet there and drive on together. */
    readonly isCarpoolAddress: boolean;
    readonly carpoolTime: number;
  };
  readonly distance?: number;
  readonly wagePerHour: null;
  readonly days: readonly InvitedJobDay[];
  readonly isInstantContract?: boolean;
  readonly minimumDaysToSelectForInstantContract?: number;
}

/** Invites to job days, which only the older road knows. */
@Injectable({ providedIn: 'root' })
export class JobDayService {
  private readonly jobService = inject(CandJobService);

  notInterested(inviteIds: readonly number[]): Observable<object> {
    return defer(() => this.jobService.notInterested(inviteIds)).pipe(map(succeed));
  }

  getJobdayInviteDetails(inviteId: number): Observable<JobDayVacancyDetail> {
    return defer(() => this.jobService.getVacancyDetails(inviteId)).pipe(
      map((answer) => toVacancyDetail(succeed(answer).result)),
    );
  }

  applyToJobDay(inviteId: number): Observable<void> {
    return defer(() => this.jobService.showInterest([inviteId])).pipe(map((answer) => void succeed(answer)));
  }
}

function toVacancyDetail(job: CandidateJobDetails): JobDayVacancyDetail {
  const { name, latitude, longitude, street, city, country } = job;
  return {
    id: job.id,
    customerId: job.customerid,
    subfunctionId: job.subfunction,
    description: job.description,
    dressCode: job.dress || null,
    address: {
      name,
      latitude,
      longitude,
      street,
      number: job.nr,
      bus: job.bus,
      zipcode: job.zip,
      city,
      country,
      isCarpoolAddress: job.sameloc === JobPlace.Carpool,
      carpoolTime: job.carpooltime,
    },
    distance: job.distance,
    wagePerHour: null,
    days: job.shifts.map(({ id, shift, at, parts }) => ({
      id,
      inviteId: shift,
      at: parseApiDate(at),
      slots: parts.map(({ start, stop }) => ({ from: start, to: stop })),
    })),
    isInstantContract: job.isInstantContract,
    minimumDaysToSelectForInstantContract: job.minimumShiftsToSelectForInstantContract,
  };
}
