import { inject, Injectable } from '@angular/core';
import { combineLatest, defaultIfEmpty, map, type Observable, of } from 'rxjs';
import type { ApiVacancySettings } from '#api/fr/models/contracts';
import { AppController } from '#core/pages/app-controller';
import { Once } from '#core/transport/once';
import { Refusal, succeed } from '#core/transport/refusal';
import { AvailabilityJobService } from '#domain/jobs/availability-job-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { Job } from '#domain/jobs/job';
import { contentOf, detailsOf } from '#domain/jobs/job-content';
import { JobDraft } from '#domain/jobs/job-draft';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { CustomerVacancySettingsService } from '#domain/settings/customer-vacancy-settings-service';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';

/** Makes the job. What the backend refuses is thrown, for the page that sends to say so. */
@Injectable({ providedIn: 'root' })
export class JobSending {
  private readonly app = inject(AppController);
  private readonly availabilityJobService = inject(AvailabilityJobService);
  private readonly contractSettings = inject(CustomerContractSettingsService);
  private readonly customerVacancySettingsService = inject(CustomerVacancySettingsService);
  private readonly draft = inject(JobDraft);
  private readonly featureService = inject(SharedFeatureService);
  private readonly jService = inject(CustJobService);
  private readonly once = inject(Once);

  /** What the backend thinks of the job so far. Its "no" is an answer, too: it tells what is wrong on which day. */
  async doJobValidation(job: Readonly<Job>) {
    const favorites = this.draft.didSelectFavorite() ? this.draft.selectedFavoriteIds() : [];
    const jobValidationRes = await this.jService.jobValidation(job, favorites);
    this.draft.set({ jobValidationRes });
    return jobValidationRes;
  }

  /** Who of the pool fits the job. */
  getSelectFavoritesData() {
    return this.jService.matchJobParams(this.draft.job());
  }

  getInstantContractSettings(): Observable<ApiVacancySettings> {
    return this.customerVacancySettingsService.getCustomerVacancySettings(this.app.customer.id);
  }

  /** Only a new job for everybody can choose it, once the customer knows what it is. */
  shouldShowAutoBackup(settings$ = this.contractSettings.getCustomerContractSettings()): Observable<boolean> {
    if (this.draft.favoriteSelected() || this.draft.job().id > 0) return of(false);
    return combineLatest([
      this.featureService.isFeatureEnabled('autobackup'),
      // Where a country has no settings the request ends without a value, and `combineLatest` would, too.
      settings$.pipe(defaultIfEmpty(undefined)),
    ]).pipe(map(([isEnabled, settings]) => !!isEnabled && !!settings && !settings.autoBackup?.shouldShowPromoPage));
  }

  async inviteAll(): Promise<void> {
    // It is out, though the customer didn't get to see that.
    if (this.draft.job().id >= 0) return;
    this.draft.set({ selectedFavorites: [] });
    await (this.draft.isAvailabilityJob() ? this.createAvailabilityJob([]) : this.createJob([]));
    this.trackJobCreateEvent(this.draft.job(), false);
  }

  /** Gives the number of people who were invited. */
  async inviteFavorites(candidateIds: readonly number[]): Promise<{ readonly invited: number }> {
    // A second press would make it twice.
    if (this.draft.job().id >= 0) throw new Refusal([{ message: this.app._('somethingwentwrong.message') }]);
    const send = this.draft.isAvailabilityJob()
      ? this.createAvailabilityJob(candidateIds)
      : this.createJob(candidateIds);
    const { invited } = await send;
    this.trackJobCreateEvent(this.draft.job(), true);
    return { invited };
  }

  /** Nobody in particular: everybody who matches is invited. */
  async createJob(candidateIds: readonly number[]): Promise<{ readonly invited: number }> {
    this.sanitizeCandidateCriteria();
    const job = this.draft.job();
    return this.sendOnce(candidateIds, async () => {
      const { job: created, invited } = succeed(
        await (candidateIds.length
          ? this.jService.createJobAndInviteFavoritesV2(job, candidateIds)
          : this.jService.createJobAndInviteAllV2(job)),
      );
      return { id: created.id, invited };
    });
  }

  private createAvailabilityJob(candidateIds: readonly number[]): Promise<{ readonly invited: number }> {
    const job = this.draft.job().toICreateJobV2();
    return this.sendOnce(candidateIds, async () => {
      const answer = await this.availabilityJobService.createJobV2(job, !candidateIds.length, candidateIds);
      const { result } = succeed(answer);
      return { id: result.job.id, invited: result.invited };
    });
  }

  private async sendOnce(candidateIds: readonly number[], send: () => Promise<Sent>): Promise<Sent> {
    const job = this.draft.job();
    const sent = await this.once.create({
      content: contentOf(job),
      details: [detailsOf(job), candidateIds],
      send,
      find: async () => {
        const same = await this.jService.findSameJobs(job, this.app.customer);
        return same.map(({ id }) => ({ id, invited: 1 }));
      },
    });
    this.draft.change((changed) => (changed.id = sent.id));
    return sent;
  }

  /** The criteria are questions to applicants, and an instant contract has none. */
  sanitizeCandidateCriteria(): void {
    if (!this.draft.job().isInstantContract) this.draft.change((job) => (job.candidatecriteria = undefined));
  }

  trackJobCreateEvent(job: Readonly<Job>, isForFavorites: boolean): void {
    this.app.trackEvent('job_posted', {
      job_id: job.id,
      job_type: job.type,
      is_new_job: String(job.isNewJob),
      function_id: job.function,
      function_name: job.functionname,
      customer_id: job.customer?.id,
      at_date: String(job.shifts[0]?.at),
      creation_date: String(new Date()),
      sent_to_favorites: String(isForFavorites),
    });
  }
}

interface Sent {
  readonly id: number;
  readonly invited: number;
}
