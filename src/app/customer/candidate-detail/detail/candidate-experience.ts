import { Component, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { map, of } from 'rxjs';
import type { Candidate } from '#core/models/candidate';
import { AppController } from '#core/pages/app-controller';
import type { Job } from '#domain/jobs/job';
import { LoadFailure } from '#shared/frame/load-failure';
import { CandidateJobHistory } from '#shared/people/profile/candidate-job-history';
import { loadOf } from '#shared/people/profile/load-of';
import { CandidateQualityService } from '#shared/people/reviews/candidate-quality-service';
import { toReviewCards } from './past-jobs';

/** What customers wrote of somebody. Only some of the screens before know it already. */
@Component({
  selector: 'brx-candidate-experience',
  imports: [CandidateJobHistory, LoadFailure],
  providers: [CandidateQualityService],
  template: `
    @if (reviews.error()) {
      <brx-load-failure [page]="load" />
    } @else {
      <brx-candidate-jobhistory
        showDate
        [candidate]="candidate()"
        [isLoaded]="reviews.hasValue()"
        [reviews]="reviews.hasValue() ? reviews.value() : []"
      />
    }
  `,
})
export class CandidateExperience {
  private readonly ctrl = inject(AppController);
  private readonly qualityService = inject(CandidateQualityService);

  readonly candidate = input.required<Candidate>();
  readonly job = input<Job>();
  readonly isFromPeople = input(false);

  protected readonly reviews = rxResource({
    params: () => this.candidate().id,
    stream: ({ params: id }) => {
      const { jobs } = this.candidate();
      const companyName = this.isFromPeople() ? this.ctrl.customer.commercialname : undefined;
      return jobs.length
        ? of(toReviewCards(jobs, { job: this.job(), companyName }))
        : this.qualityService
            .getCandidateReviews(id)
            .pipe(map((reviews) => this.qualityService.mapCandidateReviewsToReviewCards(reviews)));
    },
  });
  protected readonly load = loadOf(this.reviews);
}
