import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Row } from '#design-system/row/row';
import { JobDraft } from '#domain/jobs/job-draft';
import { buildRosterOverview } from '#domain/vacancies/roster-overview';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';
import { RosterOverview } from '#shared/work/schedule/roster-overview';

/** From when to when a long job lasts, for how many people unless they are chosen, and its weekly hours. */
@Component({
  selector: 'brx-blanket-roster-overview-card',
  imports: [PeriodPipe, RosterOverview, Row, TimeRangePipe, TranslatePipe],
  template: `
    <div class="rows">
      <bxs-row still [name]="'tk.regular.period' | translate">
        {{ info()?.startDate | period: info()?.endDate }}
        @if (!draft.didSelectFavorite()) {
          <span>
            {{ info()?.nrOfPeopleNeeded }}
            {{ (info()?.nrOfPeopleNeeded === 1 ? 'JobManage.personneeded' : 'JobManage.peopleneeded') | translate }}
          </span>
        }
      </bxs-row>
      @for (row of hours(); track row.title) {
        @if (row.partStart) {
          <bxs-row still [name]="row.title">
            {{ row.partStart.from | timeRange: row.partStart.to }}
            @if (row.break) {
              ({{ 'shiftHours.break' | translate }} {{ row.break }})
            }
            @if (row.partEnd) {
              <span>{{ row.partEnd.from | timeRange: row.partEnd.to }}</span>
            }
          </bxs-row>
        }
      }
    </div>
    @if (flexible(); as roster) {
      <brx-roster-overview class="card" [roster]="roster" />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class BlanketRosterOverviewCard {
  private readonly texts = inject(AppTranslateService);
  protected readonly draft = inject(JobDraft);
  protected readonly info = this.draft.blanketJobInfo;
  private readonly overview = computed(() => {
    const roster = this.info()?.roster;
    return roster && buildRosterOverview(roster, (key) => this.texts.translate(key));
  });
  protected readonly hours = computed(() => {
    const overview = this.overview();
    return overview?.type === 'fixed' ? overview.rosterHours : [];
  });
  protected readonly flexible = computed(() => {
    const overview = this.overview();
    return overview?.type === 'flexible' ? { ...overview, description: overview.description ?? '' } : undefined;
  });
}
