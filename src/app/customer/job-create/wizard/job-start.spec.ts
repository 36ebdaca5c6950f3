import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { Customer } from '#core/models/customer';
import { JobDraft } from '#domain/jobs/job-draft';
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
  };
  await TestBed.inject(JobStart).setInfoFromTemplate(template as never);
  expect(TestBed.inject(JobDraft).job()).toMatchObject({
    id: -1,
    subfunction: undefined,
    target: 'V',
    description: 'Bar',
    languages: [{ id: 2, level: 'E' }],
  });
  expect(TestBed.inject(JobDraft).job().languages).toHaveLength(1);
});
