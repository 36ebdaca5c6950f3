import type { ShiftsTabViewModel } from './job-view-models';

export const noShifts: ShiftsTabViewModel = {
  isShown: false,
  mustAcceptAllDays: false,
  shifts: [],
  shiftTotals: {
    isShown: false,
    isTotalShown: false,
    showSelectAllOptions: false,
    selectedShiftsWage: { isShown: false, amountPerHour: false, amount: 0 },
  },
};
