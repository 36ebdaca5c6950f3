import { inject, Injectable } from '@angular/core';
import { combineLatest, firstValueFrom, map, type Observable, of, switchMap } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { Candidate } from '#core/models/candidate';
import { AppController } from '#core/pages/app-controller';
import { Once } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { BlanketContractService } from '#domain/contracts/blanket-contract-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { SharedSubfunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CustomerSubfunctionService } from '#domain/subfunctions/customer-subfunction-service';
import { BlanketApplicationService } from '#domain/vacancies/blanket-application-service';
import { CustomerBlanketVacancyFrService } from '#domain/vacancies/customer-blanket-vacancy-fr-service';
import { rosterOf } from '#domain/vacancies/freelance/blanket-freelance-vacancy';
import { SharedVacancyBlanketStableFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-blanket-stable-freelance-service';
import { SharedVacancyBlanketUnstableFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-blanket-unstable-freelance-service';
import { SharedUnifiedVacancyService } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import type { LongFreelanceWork } from './blanket-vacancy-detail/blanket-job-view-model';

interface Work {
  readonly languageIds?: readonly number[];
  readonly customerSubfunctionId?: number;
}

/** Long jobs and their contracts, with all that their screens tell of them. */
@Injectable({ providedIn: 'root' })
export class BlanketJobs {
  private readonly app = inject(AppController);
  private readonly applications = inject(BlanketApplicationService);
  private readonly contracts = inject(BlanketContractService);
  private readonly customerService = inject(CustomerService);
  private readonly references = inject(ReferenceService);
  private readonly freelanceSubfunctions = inject(SharedSubfunctionsFreelanceService);
  private readonly once = inject(Once);
  private readonly openVacancies = inject(SharedUnifiedVacancyService);
  private readonly stable = inject(SharedVacancyBlanketStableFreelanceService);
  private readonly subfunctions = inject(CustomerSubfunctionService);
  private readonly unstable = inject(SharedVacancyBlanketUnstableFreelanceService);
  private readonly vacancies = inject(CustomerBlanketVacancyFrService);

  getCustomerBlanketVacancy(vacancyId: number) {
    return combineLatest({
      vacancy: this.vacancies.getBlanketVacancy(vacancyId).pipe(switchMap((vacancy) => this.withWork(vacancy))),
      applications: this.applications.getBlanketApplicationsByVacancyId(vacancyId),
      contracts: this.contracts.getBlanketContractByVacancyId(vacancyId),
    }).pipe(map(({ vacancy, ...people }) => ({ ...vacancy, ...people })));
  }

  getBlanketContractDetail(contractId: number) {
    return this.contracts.getBlanketContractById(contractId).pipe(switchMap((contract) => this.withWork(contract)));
  }

  /** Long freelance work, in the shape of work for temps. */
  async getFreelanceVacancy(vacancyId: number, vacancyType: string): Promise<LongFreelanceWork> {
    const [vacancy, listed] = await Promise.all([
      firstValueFrom(
        vacancyType === 'BlanketStableFreelance'
          ? this.stable.fetchBlanketStableFreelanceVacancyById(vacancyId)
          : this.unstable.fetchBlanketUnstableFreelanceVacancyById(vacancyId),
      ),
      firstValueFrom(this.openVacancies.getCustomerOpenVacancies()),
    ]);
    const [[subfunction], languages] = await Promise.all([
      firstValueFrom(this.freelanceSubfunctions.getFreelanceSubfunctionsById([vacancy.subfunctionId])),
      firstValueFrom(this.references.getLanguagesByIds((vacancy.languages ?? []).map(({ id }) => id))),
    ]);
    return {
      ...vacancy,
      from: vacancy.start,
      to: vacancy.end,
      roster: rosterOf(vacancy),
      languages,
      customerSubfunction: subfunction && { subfunction },
      people: listed
        .filter((one) => 'amountOfPeople' in one)
        .find((one) => one.id === vacancyId && one.vacancyType === vacancyType),
    };
  }

  closeFreelanceVacancy(vacancyId: number, vacancyType: string): Promise<unknown> {
    return this.close(vacancyId, () =>
      vacancyType === 'BlanketStableFreelance'
        ? this.stable.closeBlanketStableFreelanceVacancy(vacancyId)
        : this.unstable.closeBlanketUnstableFreelanceVacancy(vacancyId),
    );
  }

  private withWork<Record extends Work>(record: Record) {
    return combineLatest({
      languages: this.references.getLanguagesByIds(record.languageIds ?? []),
      // The job sheet may be gone by now, and only its name is shown.
      customerSubfunction: record.customerSubfunctionId
        ? quietly(this.subfunctions.getCustomerSubfunction(record.customerSubfunctionId))
        : of(undefined),
    }).pipe(map((work) => ({ ...record, ...work })));
  }

  closeBlanketVacancy(vacancyId: number): Promise<unknown> {
    return this.close(vacancyId, () => this.vacancies.closeBlanketVacancy(vacancyId));
  }

  private close(vacancyId: number, send: () => Observable<unknown>): Promise<unknown> {
    return this.once.change(['closing', vacancyId], send, () => this.openVacancies.areClosed([vacancyId]));
  }

  inviteAllForBlanketVacancy(vacancyId: number): Observable<unknown> {
    return this.vacancies.inviteAll(vacancyId, this.app.customer.id);
  }

  async showCandidateForBlanketApplication(candidateId: number, applicationId: number): Promise<void> {
    const [candidate, blanketApplication] = await Promise.all([
      this.readCandidate(candidateId),
      firstValueFrom(this.applications.getBlanketApplicationById(applicationId)),
    ]);
    const type = 'blanketApplication';
    await this.app.navManager.customer.goToCandidateDetail({ candidate, type, blanketApplication });
  }

  async showCandidateForBlanketContract(candidateId: number): Promise<void> {
    const candidate = await this.readCandidate(candidateId);
    await this.app.navManager.customer.goToCandidateDetail({ candidate, type: 'blanketContract' });
  }

  private async readCandidate(id: number): Promise<Candidate> {
    const { candidate } = succeed(await this.customerService.getCandidateDetail(id));
    return new Candidate(candidate as object);
  }
}
