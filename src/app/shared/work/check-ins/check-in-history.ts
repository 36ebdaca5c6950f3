import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';
import { TimePipe } from '#shared/formats/time-pipe';
import { describeCheckIn, groupCheckinsByCompanyUnitAndTeam, type LoggedCheckIn } from './check-in-groups';

/** What was registered on a day of work, a card for each place. */
@Component({
  selector: 'brx-checkin-history',
  imports: [Icon, TimePipe, TranslatePipe],
  template: `
    @for (group of groups(); track $index) {
      <section class="rows">
        @if (group.place) {
          <h2><bxs-icon name="location-dot" /> {{ group.place }}</h2>
        }
        <ol>
          @for (line of group.lines; track $index) {
            <li>
              <bxs-icon [name]="line.icon" />
              <span>{{ line.text | translate }}</span>
              <strong>{{ line.time | time }}</strong>
            </li>
          }
        </ol>
      </section>
    } @empty {
      <p>{{ 'checkin.nothing' | translate }}</p>
    }
  `,
  styleUrl: './check-in-history.scss',
})
export class CheckInHistory {
  readonly checkins = input.required<readonly LoggedCheckIn[]>();
  /** When the work was to begin, in minutes. */
  readonly start = input.required<number>();

  protected readonly groups = computed(() =>
    groupCheckinsByCompanyUnitAndTeam(this.checkins(), this.start()).map((group) => ({
      place: [group.companyunitname, group.teamname].filter(Boolean).join(' '),
      lines: group.checkins.map((checkin, index) => {
        const text = describeCheckIn(checkin, group.checkins[index - 1], this.start());
        return { text, time: checkin.time, icon: text.includes('pause') ? ('pause' as const) : ('clock' as const) };
      }),
    })),
  );
}
