import { Door } from '#core/navigation/door';
import type { ClockOutShift } from '#domain/jobs/clock-records';

interface Hours {
  readonly shift: ClockOutShift;
  /** The hours were sent before, and the company confirms them on the spot. */
  readonly isQRConfirmation: boolean;
}

export const clockOutDetail = new Door<Hours>('candidate/clockinout/detail');
/** The same page once more, above the result. */
export const clockOutConfirmation = new Door<Hours>('candidate/clockinout/confirm');
export const clockOutFeedback = new Door<{ readonly shift: ClockOutShift }>('candidate/clockinout/feedback');

export interface ClockOutResult extends Pick<ClockOutShift, 'negotiation' | 'automateadvances'> {
  readonly commercialname: string;
  readonly nett: number;
  /** The hours can be confirmed at once, with the company's code. */
  readonly showQrOption?: boolean;
}
export const clockOutSuccess = new Door<ClockOutResult>('candidate/clockinout/success');
