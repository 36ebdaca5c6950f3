import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { VacanciesBEApi } from '#api/be/vacancies-be-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { contentOfDay, SharedVacancyUnifiedCustomerService } from './shared-vacancy-unified-customer-service';

it('takes an offer of the same freelance work for no vacancy', async () => {
  const slots = [{ from: 540, to: 1020 }];
  const vacancy = (id: number, currentOffered: number, isInstantContract = false) => ({
    ...{ id, subfunctionId: 7, vacancyType: 'FixedFreelance', isInstantContract },
    days: [{ at: '2026-03-21', slots, currentOffered, currentAccepted: 0 }],
  });
  const vacancies = [vacancy(1, 0), vacancy(2, 1), vacancy(3, 1, true)];
  TestBed.configureTestingModule({
    providers: [
      { provide: BX_ACTIVE_USER, useValue: { id: 2004 } },
      { provide: VacanciesBEApi, useValue: { customerVacanciesGetVacancies: () => of(vacancies) } },
    ],
  });
  const service = TestBed.inject(SharedVacancyUnifiedCustomerService);
  const same = await service.findSame(['FixedFreelance', 7, contentOfDay('2026-03-21', slots)]);
  expect(same.map(({ id }) => id)).toEqual([1, 3]);
});
