import { computed, inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { addDays } from 'date-fns';
import { firstValueFrom, forkJoin, map, type Observable, switchMap } from 'rxjs';
import type { ApiCustomerSummary } from '#api/core/models/customers';
import type { ApiNamed } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { mondayOfTheWeek } from '#core/common/dates/weeks';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';
import {
  SharedVacanciesCandidateInvitesService,
  type SharedVacanciesCandidateInvite,
} from '#domain/vacancies/shared-vacancies-candidate-invites-service';
import { VacanciesCandidateVacancyMapper } from '../cards/vacancies-candidate-vacancy-mapper';
import { VacanciesCandidateOverviewFacadeService } from './vacancies-candidate-overview-facade-service';

/** Monday and Sunday. */
export interface VacancyWeekRange {
  readonly from: Date;
  readonly to: Date;
}

interface WeekOfInvites {
  readonly week: VacancyWeekRange;
  readonly invites: readonly SharedVacanciesCandidateInvite[];
  readonly customers: readonly ApiCustomerSummary[];
  readonly interim: readonly ApiNamed[];
  readonly freelance: readonly ApiNamed[];
}

/** The invites of one week, and the day that the candidate looks at. */
@Injectable({ providedIn: 'root' })
export class VacanciesCandidateCalendarFacadeService {
  private readonly overviewFacade = inject(VacanciesCandidateOverviewFacadeService);
  private readonly invitesService = inject(SharedVacanciesCandidateInvitesService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly interimSubfunctions = inject(SharedSubFunctionsInterimService);
  private readonly freelanceSubfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly features = toSignal(inject(SharedFeatureService).features$);

  readonly viewType$$ = this.overviewFacade.viewType$$;
  readonly followedCustomers$ = this.overviewFacade.followedCustomers$;
  readonly inviteIdsToFilter$$ = this.overviewFacade.inviteIdsToFilter$$;

  private readonly from = signal(new Date());
  /** A day of the week on show. */
  readonly fromDate$$ = this.from.asReadonly();
  readonly weekDateRange$ = computed<VacancyWeekRange>(() => {
    const from = mondayOfTheWeek(this.from());
    return { from, to: addDays(from, 6) };
  });
  private readonly selected = signal(new Date());
  readonly selectedDate = this.selected.asReadonly();

  private readonly answer = signal<WeekOfInvites | undefined>(undefined);
  private latest?: Promise<WeekOfInvites>;
  /** Whether the list is that of the week on show. */
  readonly isWeekLoaded = computed(() => this.answer()?.week.from.getTime() === this.weekDateRange$().from.getTime());

  private readonly rows = computed(() => {
    const answer = this.answer();
    if (!answer || !this.isWeekLoaded()) return [];
    return VacanciesCandidateVacancyMapper.mapSharedVacanciesCandidateInvitesToVacanciesCandidateVacancies(
      answer.invites,
      answer.customers,
      answer.interim,
      answer.freelance,
      !!this.features()?.['freelance'],
      this.followedCustomers$(),
    );
  });
  readonly calendarVacancies$ = computed(() => {
    const hidden = new Set(this.inviteIdsToFilter$$());
    return this.rows().filter(({ id }) => !hidden.has(id));
  });

  changeWeek(date: Date): void {
    this.from.set(date);
  }

  setSelectedDate(date: Date): void {
    this.selected.set(date);
  }

  /** The week of the day, with the day chosen. */
  showDay(date: Date): void {
    this.from.set(date);
    this.selected.set(date);
  }

  resetCalendarState(): void {
    this.showDay(new Date());
  }

  async refetchVacancies(): Promise<void> {
    // The app may have slept since people left: nobody can turn back to a week that is over.
    if (addDays(this.weekDateRange$().from, 7) <= new Date()) this.resetCalendarState();
    const asked = (this.latest = firstValueFrom(this.readWeek(this.weekDateRange$())));
    const answer = await asked;
    if (asked === this.latest) this.answer.set(answer);
  }

  private readWeek(week: VacancyWeekRange): Observable<WeekOfInvites> {
    return this.invitesService.getInvitesByCandidateIdAndDateRange(this.activeUser.id, week).pipe(
      switchMap((invites) => {
        const subfunctionsOf = (isFreelance: boolean) =>
          invites
            .filter(({ vacancyType }) => (vacancyType === CandidateInviteVacancyType.FixedFreelance) === isFreelance)
            .map(({ subfunctionId }) => subfunctionId);
        return forkJoin({
          customers: this.customerService.getList(invites.map(({ customerId }) => customerId)),
          interim: this.interimSubfunctions.getInterimSubFunctionsById(subfunctionsOf(false)),
          freelance: this.freelanceSubfunctions.getFreelanceSubfunctionsById(subfunctionsOf(true)),
        }).pipe(map((found) => ({ week, invites, ...found })));
      }),
    );
  }
}
