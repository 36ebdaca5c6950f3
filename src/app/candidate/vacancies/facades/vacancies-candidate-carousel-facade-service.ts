import { computed, inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { firstValueFrom, forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { BrxApp } from '#core/app-context/brx-app';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { enrichWithSubFunctions } from '#domain/enrichment/enrich-with-subfunction';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';
import { SharedVacanciesCandidateInvitesService } from '#domain/vacancies/shared-vacancies-candidate-invites-service';
import type { VacanciesCandidateGroupedVacancy } from '../cards/vacancies-candidate-vacancy';
import {
  type EnrichedGroupedInvite,
  VacanciesCandidateVacancyMapper,
} from '../cards/vacancies-candidate-vacancy-mapper';
import { VacanciesCandidateOverviewFacadeService } from './vacancies-candidate-overview-facade-service';

export interface VacanciesCarouselState {
  readonly selectedSlideIndex: number;
}

/** The invites as cards, one for like work at the same customer, and how far the candidate has leafed through them. */
@Injectable({ providedIn: 'root' })
export class VacanciesCandidateCarouselFacadeService {
  private readonly overviewFacade = inject(VacanciesCandidateOverviewFacadeService);
  private readonly invitesService = inject(SharedVacanciesCandidateInvitesService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly interimSubfunctions = inject(SharedSubFunctionsInterimService);
  private readonly freelanceSubfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly brxApp = inject(BrxApp);
  private readonly navManager = inject(NavigationManager);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly features = toSignal(inject(SharedFeatureService).features$);

  readonly followedCustomers$ = this.overviewFacade.followedCustomers$;
  readonly inviteIdsToFilter$$ = this.overviewFacade.inviteIdsToFilter$$;

  private readonly groups = signal<readonly EnrichedGroupedInvite[] | undefined>(undefined);
  readonly isLoaded = computed(() => !!this.groups());
  private latest?: Promise<readonly EnrichedGroupedInvite[]>;

  private readonly cards = computed(() =>
    VacanciesCandidateVacancyMapper.mapSharedVacanciesCandidateGroupedInvitesToVacanciesCandidateGroupedVacancies(
      this.groups() ?? [],
      !!this.features()?.['freelance'],
      this.followedCustomers$(),
      this.brxApp.getHost(),
      this.activeUser.id,
      this.brxApp.getTranslationLanguage(),
    ).sort((one, other) => other.vacancyWeight - one.vacancyWeight),
  );
  /** A group stays whole for as long as one of its invites does. */
  readonly carouselVacancies$ = computed(() => {
    const hidden = new Set(this.inviteIdsToFilter$$());
    return this.cards().filter(({ invites }) => invites.some(({ id }) => !hidden.has(id)));
  });

  private readonly state = signal<VacanciesCarouselState | undefined>(undefined);
  readonly carouselState$ = this.state.asReadonly();

  private readonly selectedGroup = signal<VacanciesCandidateGroupedVacancy | undefined>(undefined);
  /** The chosen group as it is now. It may have lost invites, and is gone with the last. */
  readonly selectedCarouselVacancyGroupedInvite$ = computed(() => {
    const known = new Set(this.selectedGroup()?.invites.map(({ id }) => id));
    return this.carouselVacancies$().find(({ invites }) => invites.every(({ id }) => known.has(id)));
  });

  async refetchCarouselVacancies(): Promise<void> {
    const asked = (this.latest = firstValueFrom(this.readGroups()));
    const groups = await asked;
    if (asked === this.latest) this.groups.set(groups);
  }

  storeSlideIndex(selectedSlideIndex: number): void {
    this.state.set({ selectedSlideIndex });
  }

  resetCarouselState(): void {
    this.state.set(undefined);
  }

  selectVacancyGroup(group: VacanciesCandidateGroupedVacancy): void {
    this.selectedGroup.set(group);
    void this.navManager.candidate.goToVacanciesGroup();
  }

  private readGroups(): Observable<readonly EnrichedGroupedInvite[]> {
    return this.invitesService.getGroupedInvitesByCandidateId(this.activeUser.id).pipe(
      switchMap((groups) =>
        forkJoin([
          of(groups).pipe(enrichWithSubFunctions(this.interimSubfunctions, this.freelanceSubfunctions)),
          this.customerService.getList(groups.map(({ customerId }) => customerId)),
        ]),
      ),
      map(([groups, customers]) => {
        const known = new Map(customers.map((customer) => [customer.id, customer]));
        return groups.map((group) => ({ ...group, enrichedCustomerExtendedInfo: known.get(group.customerId) }));
      }),
    );
  }
}
