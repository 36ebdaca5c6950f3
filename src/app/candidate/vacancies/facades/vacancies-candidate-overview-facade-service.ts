import { inject, Injectable, signal } from '@angular/core';
import { appStorage } from '#core/common/app/app-storage';
import { StorageKey } from '#core/common/app/storage-keys';
import type { ValueOf } from '#core/common/values/value-of';
import { CandidateLinkService } from '#domain/links/candidate-link-service';

export const VacanciesCandidateViewTypeEnum = { Carousel: 'carousel', Calendar: 'calendar' } as const;
export type VacanciesCandidateViewTypeEnum = ValueOf<typeof VacanciesCandidateViewTypeEnum>;

const { Carousel, Calendar } = VacanciesCandidateViewTypeEnum;
const preference = StorageKey.vacanciesCandidateOverviewViewType;

/** What both views of a candidate's vacancies share. */
@Injectable({ providedIn: 'root' })
export class VacanciesCandidateOverviewFacadeService {
  private readonly linkService = inject(CandidateLinkService);

  private readonly view = signal<VacanciesCandidateViewTypeEnum>(
    appStorage().getItem(preference) === Calendar ? Calendar : Carousel,
  );
  readonly viewType$$ = this.view.asReadonly();

  private readonly followed = signal<readonly number[]>([]);
  readonly followedCustomers$ = this.followed.asReadonly();

  private readonly hidden = signal<readonly number[]>([]);
  /** Invites that the candidate has declined, whether or not the backend knows it yet. */
  readonly inviteIdsToFilter$$ = this.hidden.asReadonly();

  switchView(): void {
    this.view.update((view) => (view === Carousel ? Calendar : Carousel));
    appStorage().setItem(preference, this.view());
  }

  /** For this once: the candidate's own choice stays. */
  forceCalendar(): void {
    this.view.set(Calendar);
  }

  async refreshFollowedCustomers(): Promise<void> {
    this.followed.set(await this.linkService.getFollowedCustomersIds());
  }

  addInviteIdToFilter(inviteId: number): void {
    this.hidden.update((ids) => [...ids, inviteId]);
  }

  removeInviteIdsFromFilter(inviteIds: readonly number[]): void {
    this.hidden.update((ids) => ids.filter((id) => !inviteIds.includes(id)));
  }
}
