import { Component, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import type { WageTable } from '#domain/master-data/joint-committee-service';
import type { JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { WageTableController } from './wage-table-controller';

export interface ChosenWageTable {
  /** Missing when only the wage table was to be chosen. */
  readonly jointCommittee?: JointCommitteeEntry;
  readonly wageTable: WageTable;
}

/** Which wages of the sector apply. The first press decides. */
@Component({
  selector: 'brx-wage-table-step',
  imports: [Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'wagetableselector.title' | translate">
      <div class="rows">
        @for (wageTable of wageTables(); track wageTable.id) {
          <bxs-row [name]="wageTable.description" (open)="choose(wageTable)">
            @if (wageTable.id === wageTableId()) {
              <bxs-icon end class="brief" name="circle-check" />
            }
          </bxs-row>
        }
      </div>
    </brx-screen>
  `,
})
export class WageTableStep extends BasePage {
  readonly screenName = 'wage-table-step';
  readonly flow = inject<Flow<ChosenWageTable>>(Flow);
  private readonly wageTableController = inject(WageTableController);

  readonly jointCommitteeId = input.required<number>();
  readonly jointCommittee = input<JointCommitteeEntry>();
  /** The one that applies now. */
  readonly wageTableId = input<number>();
  readonly wageTables = signal<readonly WageTable[]>([]);

  protected override async brxGetData(): Promise<void> {
    this.wageTables.set(await this.wageTableController.getWageTables(this.jointCommitteeId()));
  }

  choose(wageTable: WageTable): void {
    void this.flow.complete({ jointCommittee: this.jointCommittee(), wageTable });
  }
}
