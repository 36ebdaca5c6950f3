/** What the table of timesheets offers where it stands. */
export interface TimesheetTableConfig {
  readonly canSearch?: boolean;
  readonly filter?: boolean;
  readonly tableConfig?: {
    readonly showCheckboxes?: boolean;
    readonly showTip?: boolean;
    readonly showExpenses?: boolean;
  };
}
