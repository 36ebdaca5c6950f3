import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import type { ApiValidationMessage } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { FixedFreelanceJobApiService } from '#domain/vacancies/freelance/fixed-freelance-job-api-service';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { SimilarWork } from './similar-work';
import { VacancyValidation } from './vacancy-validation';

const similar = { code: 'val.legal.similarwork' };
const tooLate = { code: 'late', message: 'Too late' };

interface Case {
  readonly messages?: readonly ApiValidationMessage[];
  readonly isAnother?: boolean;
  /** What the backend says of each person who gets an offer. */
  readonly offers?: readonly (readonly ApiValidationMessage[])[];
  readonly goesOnWithoutThem?: boolean;
}

/** What the customer gets to hear, or whether they go on. */
async function validate({ messages = [], isAnother = true, offers, goesOnWithoutThem = false }: Case) {
  const answer = (list: readonly ApiValidationMessage[]) => of({ isValid: !list.length, validationMessages: list });
  const validateOffer = (_: number, { candidateId }: { candidateId: number }) => answer(offers![candidateId]);
  const isAnotherJob = vi.fn().mockResolvedValue(isAnother);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: BX_ACTIVE_USER, useValue: { id: 7, country: 'FR' } },
      { provide: FixedFreelanceJobApiService, useValue: { validateFreelanceFixedJob: () => answer(messages) } },
      {
        provide: SharedCustomerFreelanceContractsService,
        useValue: { validateFixedFreelanceDirectOffer: validateOffer },
      },
      { provide: SimilarWork, useValue: { isAnotherJob } },
      { provide: BrxAlertService, useValue: { isSure: () => Promise.resolve(goesOnWithoutThem) } },
    ],
  });
  TestBed.inject(FreelanceJobStateService).activate();
  if (offers) {
    const selectedFavorites = offers.map((__, id) => new Candidate({ id, firstname: `Ann${id}`, lastname: 'Lee' }));
    TestBed.inject(JobDraft).set({ jobFlowType: JobCreateFlow.createDirectOffer, selectedFavorites });
  }
  const outcome = await TestBed.inject(VacancyValidation)
    .validate()
    .catch(({ message }: Error) => message);
  const isAcknowledged = !!TestBed.inject(BaseJobStateService).getJobSnapshot().acknowledgedSimilarWork;
  return { outcome, isAcknowledged, people: TestBed.inject(JobDraft).selectedFavorites().length };
}

it.each<[string, Case, outcome: unknown, isAcknowledged: boolean]>([
  ['a vacancy that is fine', {}, true, false],
  ['similar work that is another job', { messages: [similar] }, true, true],
  ['similar work that is the same', { messages: [similar], isAnother: false }, false, false],
  ['similar work, and more', { messages: [similar, tooLate] }, 'Too late', true],
  ['an offer for somebody who can’t', { offers: [[tooLate]] }, /Ann0.*: Too late/, false],
  ['an offer for nobody', { offers: [] }, false, false],
])('%s', async (_, given, outcome, isAcknowledged) => {
  const result = await validate(given);
  expect(result.isAcknowledged).toBe(isAcknowledged);
  if (outcome instanceof RegExp) expect(result.outcome).toMatch(outcome);
  else expect(result.outcome).toBe(outcome);
});

it('who can’t have the offer is left out if the customer wants that', async () => {
  const offers = [[], [tooLate], [similar]];
  expect(await validate({ offers })).toMatchObject({ outcome: false, people: 3 });
  TestBed.resetTestingModule();
  expect(await validate({ offers, goesOnWithoutThem: true })).toMatchObject({ outcome: true, people: 2 });
});
