import { flow, type FlowEntry } from './core/navigation/doors';
import { jobReminder } from './shared/doors/candidate/jobs';

/** What answers at doors of the candidate's areas before their pages, or in place of one. */
export const candidateFlows: readonly FlowEntry[] = [
  flow(jobReminder, () => import('./candidate/jobs/reminder/job-reminder').then((m) => m.remindOfJob)),
];
