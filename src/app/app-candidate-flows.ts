import { flow, type FlowEntry } from './core/navigation/doors';
import { checkIn } from './shared/doors/candidate/checkins';
import { jobReminder } from './shared/doors/candidate/jobs';

/** What answers at doors of the candidate's areas before their pages, or in place of one. */
export const candidateFlows: readonly FlowEntry[] = [
  flow(jobReminder, () => import('./candidate/jobs/reminder/job-reminder').then((m) => m.remindOfJob)),
  flow(checkIn, () => import('./candidate/checkins/go-possibilities').then((m) => m.goPossibilities)),
];
