import { Door } from '#core/navigation/door';

export const interviewDetail = new Door<{ readonly meeting: number }>('candidate/meetings/detail?meeting');
