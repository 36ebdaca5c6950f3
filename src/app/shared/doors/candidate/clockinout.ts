import { Door } from '#core/navigation/door';

export const clockOut = new Door<{ readonly negotiation: number }>('candidate/clockinout/main?negotiation');
