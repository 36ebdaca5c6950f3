import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { diffInDays, parseApiDate } from '#core/common/dates/dates';
import { Avatar } from '#design-system/avatar/avatar';
import { Label } from '#design-system/label/label';
import type { ShiftInfo } from '#domain/jobs/shift-info';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Facts } from '#shared/formats/facts';
import { PlacePipe } from '#shared/formats/number-pipes';
import { Pay } from '#shared/money/pay';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';

/** The first day of a job in short: when, where, in what clothes, for how much. */
@Component({
  selector: 'brx-shift-overview',
  imports: [Avatar, CountPipe, DateFormatPipe, Facts, Label, Pay, PlacePipe, ShiftHoursComponent, TranslatePipe],
  template: `
    @let info = shiftInfo();
    <header>
      <bxs-avatar [src]="info.customer.url" />
      <div>
        <h2>{{ info.customer.jobName }}</h2>
        <p class="soft">{{ info.customer.name }}</p>
      </div>
      @if (info.isVolunteer) {
        <bxs-label icon="hand-holding-heart">{{ 'jobdetail.volunteer' | translate }}</bxs-label>
      } @else if (!info.isJobDay) {
        @let salary = wage();
        <brx-pay [amount]="salary.amount" [perHour]="salary.perHour" [what]="salary.what | translate" />
      }
    </header>
    <bxs-label icon="calendar">
      <span class="dotted">
        <span>{{ info.startDate | df: 'DD d Mx' }}</span>
        @if (nrOfDaysShift() > 0) {
          <span>{{ 'tk.firstjobforcustomer.date.message' | count: nrOfDaysShift() }}</span>
        }
      </span>
    </bxs-label>
    <bxs-label icon="stopwatch"><brx-shifthours [shift]="{ at: info.startDate, parts: info.parts }" /></bxs-label>
    <bxs-label icon="location-dot"
      ><brx-facts [text]="info.location.address | place: info.location.distance"
    /></bxs-label>
    @if (info.clothing) {
      <bxs-label icon="clothes-hanger">{{ info.clothing }}</bxs-label>
    }
    @if (info.jobDescription) {
      <p>{{ info.jobDescription }}</p>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
      padding: var(--space-4);
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }

    header {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-3);
      align-items: center;

      > div {
        flex: 1 1 8rem;
      }
    }

    brx-pay {
      margin-left: auto;
    }

    h2,
    p {
      margin: 0;
      overflow-wrap: anywhere;
    }
  `,
})
export class ShiftOverview {
  readonly shiftInfo = input.required<ShiftInfo>();

  protected readonly nrOfDaysShift = computed(() => diffInDays(new Date(), parseApiDate(this.shiftInfo().startDate)));
  protected readonly wage = computed(() => {
    const { salary } = this.shiftInfo();
    return 'nett' in salary
      ? { amount: salary.nett, perHour: false, what: 'jobdetail.netto' }
      : { amount: salary.grossPerHour, perHour: true, what: 'hourlywage.gross' };
  });
}
