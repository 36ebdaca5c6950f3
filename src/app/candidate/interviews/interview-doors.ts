import { Door } from '#core/navigation/door';
import type { Interview } from './appointment-service';

export const interviewConfirmation = new Door<{ readonly interview: Interview }>('candidate/interviews/confirmation');
export const bookedInterview = new Door<{ readonly interview: Interview }>('candidate/interviews/detail');
