import { type Injector, runInInjectionContext } from '@angular/core';
import type { JobDetailsStrategyType } from '#domain/vacancies/job-detail-nav-data';
import { AutobackupContractStrategy } from './autobackup-contract-strategy';
import { BlanketContractStrategy } from './blanket-contract-strategy';
import { BlanketVacancyStrategy } from './blanket-vacancy-strategy';
import { FixedContractStrategy } from './fixed-contract-strategy';
import { FixedFreelanceContractStrategy } from './fixed-freelance-contract-strategy';
import { FixedFreelanceVacancyStrategy } from './fixed-freelance-vacancy-strategy';
import { FixedVacancyStrategy } from './fixed-vacancy-strategy';
import type { JobDetailsStrategy } from './job-details-strategy';

const strategies: Record<JobDetailsStrategyType, () => JobDetailsStrategy> = {
  fixedVacancy: () => new FixedVacancyStrategy(),
  fixedContract: () => new FixedContractStrategy(),
  autoBackupContract: () => new AutobackupContractStrategy(),
  fixedFreelance: () => new FixedFreelanceVacancyStrategy(false),
  fixedFreelanceVacancyViaApplication: () => new FixedFreelanceVacancyStrategy(true),
  fixedFreelanceContract: () => new FixedFreelanceContractStrategy(),
  blanketVacancyViaInvite: () => new BlanketVacancyStrategy(false),
  blanketVacancyViaApplication: () => new BlanketVacancyStrategy(true),
  blanketContract: () => new BlanketContractStrategy(),
};

export function createJobDetailsStrategy(kind: JobDetailsStrategyType, injector: Injector): JobDetailsStrategy {
  return runInInjectionContext(injector, strategies[kind]);
}
