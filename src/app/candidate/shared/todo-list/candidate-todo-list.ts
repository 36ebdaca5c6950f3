import { Component, inject } from '@angular/core';
import { roundToNearestMinutes } from 'date-fns';
import { combineLatest, from, map, of, type Observable } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { quietly } from '#core/errors/quietly';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { mergeCustomers, mergeFreelanceSubfunctions } from '#domain/enrichment/merge-names';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import { daysOf, timeToAnswer } from '#domain/jobs/job-days';
import { OpenAutoBackupsService } from '#domain/jobs/open-auto-backups-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CandidateFreelanceVacanciesService } from '#domain/vacancies/freelance/candidate-freelance-vacancies-service';
import { TodoListBase } from '#shared/frame/todo/todo-list-base';
import { TodoRows } from '#shared/frame/todo/todo-rows';
import { CandidateTodoDoors } from './candidate-todo-doors';
import { candidateTodoRows } from './candidate-todo-rows';

type Todos = Partial<CandidateTodoCollection>;
type FreelanceOffer = CandidateTodoCollection['fixedFreelanceOfferToDo'][number];

/** What a candidate has to do, a row each. A tap leads to where it is settled. */
@Component({
  selector: 'brx-candidate-todo-list',
  imports: [TodoRows],
  template: `<brx-todo-rows [rows]="rows()" />`,
})
export class CandidateTodoListComponent extends TodoListBase<CandidateTodoCollection, CandidateTodoDoors> {
  protected readonly doors = inject(CandidateTodoDoors);
  protected readonly toRows = candidateTodoRows;
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly autoBackups = inject(OpenAutoBackupsService);
  private readonly customers = inject(SharedCustomerService);
  private readonly freelanceOffers = inject(CandidateFreelanceVacanciesService);
  private readonly jobs = inject(CandJobService);
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);

  protected withNames(todos: Todos): Observable<Todos> {
    return combineLatest([this.withFreelanceNames(todos), this.withOfferedJobs(todos)]).pipe(
      map(([named, offers]) => ({ ...named, ...offers })),
    );
  }

  /** Offers name only the company: their jobs tell what they are about, and until when they stand. */
  private withOfferedJobs(todos: Todos): Observable<Todos> {
    const { directOfferToDo = [], nonDirectOffersToDo = [], nonDirectJobdayOffersToDo = [] } = todos;
    const all = [...directOfferToDo, ...nonDirectOffersToDo, ...nonDirectJobdayOffersToDo];
    if (!all.length) return of({});
    const jobs = all.map(({ negotiation }) => quietly(this.jobs.getJobDetailsFromNego(negotiation)));
    return from(Promise.all(jobs)).pipe(
      map((answers) => {
        const named = <Offer extends (typeof all)[number]>(offer: Offer): Offer => {
          const { jobDetails } = answers[all.indexOf(offer)] ?? {};
          if (!jobDetails?.shifts?.length) return offer;
          const days = daysOf(jobDetails);
          const { name } = jobDetails;
          const expiry = timeToAnswer(jobDetails);
          const answerBy = expiry > 0 ? roundToNearestMinutes(Date.now() + expiry * 60_000) : undefined;
          return { ...offer, job: { name, from: days[0].at, to: days.at(-1)!.at, answerBy } };
        };
        return {
          directOfferToDo: directOfferToDo.map(named),
          nonDirectOffersToDo: nonDirectOffersToDo.map(named),
          nonDirectJobdayOffersToDo: nonDirectJobdayOffersToDo.map(named),
        };
      }),
    );
  }

  /** Freelance offers, changes and stand-ins name nobody. Whatever can't be looked up leaves the rest its names. */
  private withFreelanceNames(todos: Todos): Observable<Todos> {
    const {
      fixedFreelanceOfferToDo: offers = [],
      fixedFreelanceContractDayEditRequestToDo: changes = [],
      autobackupTodo = [],
    } = todos;
    if (!offers.length && !changes.length && !autobackupTodo.length) return of(todos);
    const ids = <T>(items: readonly T[], key: keyof T) =>
      [...new Set(items.map((item) => Number(item[key])))].filter(Boolean);
    const read = Promise.all([
      quietly(this.customers.getList(ids(offers, 'customerId'))),
      quietly(this.autoBackups.withNames(autobackupTodo)),
      Promise.all(offers.map((offer) => this.withDetails(offer))).then(async (detailed) => {
        const wanted = ids([...detailed, ...changes], 'subfunctionId');
        return [detailed, await quietly(this.subfunctions.getFreelanceSubfunctionsById(wanted))] as const;
      }),
    ]);
    return from(read).pipe(
      map(([customers = [], stepIns = autobackupTodo, [detailed, subfunctions = []]]) => ({
        ...todos,
        autobackupTodo: stepIns,
        fixedFreelanceOfferToDo: mergeCustomers(
          customers,
          mergeFreelanceSubfunctions(subfunctions, detailed, 'subfunctionId'),
          'customerId',
        ),
        fixedFreelanceContractDayEditRequestToDo: mergeFreelanceSubfunctions(subfunctions, changes, 'subfunctionId'),
      })),
    );
  }

  /** As its page has it: the speciality, and until when it stands. */
  private async withDetails(offer: FreelanceOffer): Promise<FreelanceOffer> {
    const read = this.freelanceOffers.getFreelanceFixedJobDetails(this.activeUser.id, offer.contractComponentId);
    const { offerExpiry, contract } = (await quietly(read)) ?? {};
    const answerBy = offerExpiry ? new Date(offerExpiry) : undefined;
    return { ...offer, subfunctionId: contract?.subfunctionId, answerBy };
  }
}
