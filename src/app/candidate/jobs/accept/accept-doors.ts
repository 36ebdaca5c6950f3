import { Door } from '#core/navigation/door';
import type { PendingAcceptance } from '#domain/jobs/pending-acceptance';

/** Who brings the safety shoes that the job needs? */
export const safetyShoes = new Door<PendingAcceptance>('candidate/jobs/safety-shoes');
