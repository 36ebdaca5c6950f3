import { Door } from '#core/navigation/door';

export const signJobSheet = new Door<{ readonly subfunctionId: number }>(
  'customer/account/company-info/sign-job-sheet',
);
export const jobSheet = new Door<{ readonly customerSubfunctionId: number }>('customer/account/company-info/job-sheet');
/** Without a page of its own: steps in a dialog. */
export const createJobSheet = new Door('customer/account/company-info/create-job-sheet');
