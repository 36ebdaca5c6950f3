import type { Candidate, Customer } from './people';

/** Work over a period: for temps, or for freelancers at fixed or at changing hours. */
export interface BlanketVacancy {
  readonly id: number;
  readonly customer: Customer;
  readonly kind: 'interim' | 'stable' | 'unstable';
  /** As the customer sent it. */
  fields: Readonly<Record<string, unknown>>;
  isOpen: boolean;
  readonly invited: Candidate[];
}
