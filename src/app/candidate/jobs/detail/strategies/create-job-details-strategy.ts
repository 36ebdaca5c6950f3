import { type Injector, runInInjectionContext } from '@angular/core';
import type { JobDetailsStrategyType } from '../../../../domain/vacancies/job-detail-nav-data';
import { FixedContractStrategy } from './fixed-contract-strategy';
import { FixedVacancyStrategy } from './fixed-vacancy-strategy';
import type { JobDetailsStrategy } from './job-details-strategy';

const strategies: Partial<Record<JobDetailsStrategyType, () => JobDetailsStrategy>> = {
  fixedVacancy: () => new FixedVacancyStrategy(),
  fixedContract: () => new FixedContractStrategy(),
};

export function createJobDetailsStrategy(
  kind: JobDetailsStrategyType,
  injector: Injector,
): JobDetailsStrategy | undefined {
  const create = strategies[kind];
  return create && runInInjectionContext(injector, create);
}
