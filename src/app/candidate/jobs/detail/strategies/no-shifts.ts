import type { ShiftsTabViewModel } from './job-view-models';

export const noShifts: ShiftsTabViewModel = {
  isShown: false,
  mustAcceptAllDays: false,
  hasAlternatives: false,
  shifts: [],
  shiftTotals: {
    isShown: false,
    isTotalShown: false,
    showSelectAllOptions: false,
    areAllSelected: true,
    selectedShiftsWage: { isShown: false, amountPerHour: false, amount: 0 },
  },
};
