import { CandidateConfirmHours } from '../review/steps/candidate-confirm-hours';
import { CandidateDidNotWork } from '../review/steps/candidate-did-not-work';
import { CandidateDidWorkToggle } from '../review/steps/candidate-did-work-toggle';
import { CandidateReviewStep } from '../review/steps/candidate-review-step';
import { CandidateSaysTheyDidNotWork } from '../review/steps/candidate-says-they-did-not-work';
import { Discounts } from '../review/steps/discounts';
import { Expenses } from '../review/steps/expenses';
import { InvoiceBreakdownStep } from '../review/steps/invoice-breakdown-step';
import type { TimesheetFlow } from '../review/steps/timesheet-bucket-step';
import { Tip } from '../review/steps/tip';

export const didWorkFlow: TimesheetFlow = {
  steps: [
    CandidateDidWorkToggle,
    CandidateConfirmHours,
    Expenses,
    Tip,
    CandidateReviewStep,
    Discounts,
    InvoiceBreakdownStep,
  ],
};
export const didNotWorkFlow: TimesheetFlow = { steps: [CandidateDidWorkToggle, CandidateDidNotWork] };
export const saysTheyDidNotWorkFlow: TimesheetFlow = { steps: [CandidateDidWorkToggle, CandidateSaysTheyDidNotWork] };
/** Nothing is left to decide. */
export const answeredFlow: TimesheetFlow = {
  steps: [CandidateConfirmHours, Expenses, Tip, CandidateReviewStep, InvoiceBreakdownStep],
};
export const answeredNotWorkedFlow: TimesheetFlow = { steps: [CandidateConfirmHours] };
