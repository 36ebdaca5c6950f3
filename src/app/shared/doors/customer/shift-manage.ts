import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Door } from '#core/navigation/door';
import type { CustomerCancellation } from '#shared/work/cancellation/cancel-contract-nav-data';

export const shiftCalendar = new Door<{ readonly date?: string }>(`${CustomerRoutes.shiftmanage}?date`);
/** Leads to the hours, to the end of a job day, or says that they are confirmed already. */
export const confirmHours = new Door<{ readonly negotiationId: number; readonly fromHome?: boolean }>(
  'customer/shift-manage/confirm-hours?negotiationId',
);
export const endJobDay = new Door<{ readonly date: string; readonly shift: number; readonly fromHome?: boolean }>(
  'customer/shift-manage/end-jobday?date&shift',
);
export const rateShift = new Door<{ readonly negotiation: number }>('customer/shift-manage/rating');
export const cancelContract = new Door<CustomerCancellation>('customer/shift-manage/cancel-contract');
export const cancelEmploymentShifts = new Door<{ readonly negotiationId: number; readonly candidateName: string }>(
  'customer/shift-manage/cancel-employment-shifts?negotiationId',
);
