import { type FlowEntry, flow } from './core/navigation/doors';
import { jobCancelled } from './shared/doors/customer/todos';

/** What answers at doors of the customer's areas before their pages, or in place of one. */
export const customerFlows: readonly FlowEntry[] = [
  flow(jobCancelled, () => import('./customer/todos/job-cancelled/open-job-cancelled').then((m) => m.openJobCancelled)),
];
