import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { Customer } from '#core/models/customer';
import { JobDraft } from '#domain/jobs/job-draft';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { JobStart } from './job-start';
import { JobSteps } from './job-steps';

it('begins with what the earlier job asked for, as far as it still holds', async () => {
  const languages = [
    { id: 1, code: 'nl' },
    { id: 2, code: 'fr' },
  ];
  const customer = new Customer({ id: 7, languages });
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: AppController, useValue: { customer, features: {}, _: String } },
      { provide: JobSteps, useValue: {} },
    ],
  });
  const skill = (id: number) => ({ id, level: 'Expert' });
  const template = {
    address: {},
    allowedStatutes: [],
    languages: [skill(2), skill(3)],
    subfunctionId: 7,
    functionId: 36,
    description: 'Bar',
    clothes: { dressCode: 'Black shoes' },
  };
  // Another one was chosen before, and gone on with.
  const draft = TestBed.inject(JobDraft);
  const jobinfo = { hasSetAutoBackupSettings: true, hasSetInstantContractSettings: true };
  draft.set({ stepConfigs: { ...draft.stepConfigs(), jobinfo } });
  TestBed.inject(BaseJobStateService).updateJobProperties({ description: 'Kitchen' });
  TestBed.inject(FreelanceJobStateService).updateJobProperties({ wagePerHour: 44 });
  await TestBed.inject(JobStart).setInfoFromTemplate(template as never);
  expect(draft.stepConfigs().jobinfo.hasSetInstantContractSettings).toBe(false);
  expect(TestBed.inject(BaseJobStateService).getJobSnapshot().description).toBeUndefined();
  expect(TestBed.inject(FreelanceJobStateService).getJobSnapshot().wagePerHour).toBeUndefined();
  expect(draft.job()).toMatchObject({
    id: -1,
    subfunction: undefined,
    target: 'V',
    description: 'Bar',
    hasdress: true,
    languages: [{ id: 2, level: 'E' }],
  });
  expect(draft.job().languages).toHaveLength(1);
});
