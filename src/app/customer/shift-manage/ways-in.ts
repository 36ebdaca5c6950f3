import { inject } from '@angular/core';
import { JobType } from '#core/common/work/job-kinds';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import type { Door } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import * as doors from '#shared/doors/customer/shift-manage';
import { DataService } from '../shared/data-service';
import { ShiftManageController } from './shift-manage-controller';

/** The place of the calendar among the tabs. */
const shiftTab = 2;

/** What answers at a door before its page, or in place of one. */
const lead =
  <Input>(_: Door<Input, unknown>, open: (input: NoInfer<Input>) => unknown) =>
  async (input: Input): Promise<undefined> => {
    await open(input);
    return undefined;
  };

export const shiftCalendar = lead(doors.shiftCalendar, ({ date }) =>
  inject(DataService).activeTab(shiftTab, date, true),
);
export const confirmHours = lead(doors.confirmHours, ({ negotiationId, fromHome }) =>
  inject(ShiftManageController).openConfirmHours(negotiationId, fromHome),
);
export const rateShift = lead(doors.rateShift, ({ negotiation }) =>
  inject(ShiftManageController).openRatingScreen(negotiation),
);
/** Asks before a single shift is called off. For several, the page where they were chosen has asked already. */
export const cancelContract = lead(doors.cancelContract, async (cancellation) => {
  const pages = inject(Doors);
  // Candidates have no say in what becomes of a job day.
  const question =
    cancellation.model?.type === JobType.Jobday ? 'cancelshift.areyousure.jobday' : 'cancelshift.areyousure';
  const isSure =
    typeof cancellation.negoId !== 'number' ||
    (await inject(BrxAlertService).alertYesNo(inject(ShiftManageController)._(question)));
  if (isSure) await pages.show(doors.cancelContract, cancellation);
});
