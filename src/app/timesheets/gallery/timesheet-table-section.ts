import { JsonPipe } from '@angular/common';
import { Component, signal } from '@angular/core';
import { addDays, startOfToday } from 'date-fns';
import { defaultCandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import { weekRangeOf } from '#design-system/date-range-picker/week-range';
import { emma } from '#design-system/gallery/demo-people';
import { Specimen } from '#design-system/gallery/specimen';
import type { TimesheetTableDataStatus } from '../review/timesheet-records';
import type { TimesheetTableConfig } from '../review/table/timesheet-table-config';
import type { TimesheetTableGroup, TimesheetTableRow } from '../review/table/timesheet-table-data';
import { TimesheetTable } from '../review/table/timesheet-table';

const [monday] = weekRangeOf(startOfToday());

const row = (id: number, status?: TimesheetTableDataStatus): TimesheetTableRow => ({
  id,
  status,
  from: addDays(monday, id % 10),
  tip: id % 2 ? 5 : undefined,
  checked: false,
  function: { id: 4, label: 'Küchenhilfe' },
  contractTitle: id % 2 ? 'Frühstücksservice' : null,
  slots:
    id % 2
      ? [{ from: 1320, to: 1560, break: 15 }]
      : [
          { from: 480, to: 720 },
          { from: 780, to: 1020 },
        ],
  totalExpenses: id % 2 ? 38.5 : 0,
  previouslyDisputed: id % 3 === 0,
});

const group = (candidateId: number, cardTitle: string, timesheets: TimesheetTableRow[]): TimesheetTableGroup => ({
  candidate: {
    ...defaultCandidateCardConfig,
    componentSize: 'small',
    avatarUrl: emma,
    avatarType: 'none',
    candidateId,
    cardTitle,
  },
  timesheets,
  isCollapsed: false,
  isAllChecked: false,
});

@Component({
  selector: 'brx-timesheet-table-section',
  imports: [JsonPipe, Specimen, TimesheetTable],
  template: `
    <bxs-specimen name="Timesheets of a week, to approve many at once" stacked>
      <brx-timesheet-table
        [headerConfig]="config"
        [data]="groups"
        (timesheetClicked)="answer.set($event)"
        (validateTimesheets)="answer.set($event)"
      />
      <output>{{ answer() | json }}</output>
    </bxs-specimen>
    <bxs-specimen name="A week without any" stacked>
      <brx-timesheet-table />
    </bxs-specimen>
  `,
})
export class TimesheetTableSection {
  protected readonly config: TimesheetTableConfig = {
    canSearch: true,
    tableConfig: { showCheckboxes: true, showTip: true, showExpenses: true },
  };
  protected readonly groups = [
    group(7, 'Anna Vermeulen', [row(70), row(71), row(72, 'validated')]),
    group(12, 'Bob Schneider', [row(120, 'rejected'), row(121, 'disputed'), row(123)]),
  ];
  protected readonly answer = signal<unknown>(undefined);
}
