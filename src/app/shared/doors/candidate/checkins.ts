import { Door } from '#core/navigation/door';

/** Asks the backend what can be registered now, at a tag or without one. */
export const checkIn = new Door<{ readonly tagId?: string }>('candidate/checkins/possibilities');
