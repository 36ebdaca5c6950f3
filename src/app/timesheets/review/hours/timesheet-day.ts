import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Change } from '#design-system/change/change';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { minutesPerDay, sumSlotDurations, type TimeSlot } from '#domain/time-slots/time-slot';
import { Facts } from '#shared/formats/facts';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import type { DayAccount } from '../timesheet-records';

const notWorked = { mutual: 'mutualConsent', noshow: 'noShow', other: 'candidateDidNotWork' };

/** What either side says of its account. */
export const remarkOf = ({ counterPartyRemark, remark }: DayAccount) => counterPartyRemark || remark || '';

/** How a day went by one account: its hours, what they add up to, and what was said about them. */
@Component({
  selector: 'brx-timesheet-day',
  imports: [Change, Facts],
  template: `
    <bxs-change [label]="title()" [strong]="strong()" [now]="hours()">
      @for (line of lines(); track $index) {
        <brx-facts [text]="line" />
      }
    </bxs-change>
    @if (remarkOf(day()); as remark) {
      <blockquote>{{ remark }}</blockquote>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }

    blockquote {
      padding-left: var(--space-3);
      margin: 0;
      overflow-wrap: anywhere;
      white-space: pre-line;
      color: var(--ink-soft);
      border-left: 3px solid var(--line);
    }
  `,
})
export class TimesheetDayAccount {
  private readonly formats = inject(Formats);
  private readonly texts = inject(AppTranslateService);

  readonly title = input.required<string>();
  readonly day = input.required<DayAccount>();
  readonly at = input.required<Date>();
  /** The account that counts. */
  readonly strong = input(false, { transform: booleanAttribute });

  protected readonly remarkOf = remarkOf;

  protected readonly hours = computed(() => {
    const { slots, hasWorked, notWorkedReason = 'other' } = this.day();
    if (hasWorked === false)
      return this.texts.translate(`tk.timesheets.candidateConfirm.workedHours.${notWorked[notWorkedReason]}`);
    return slots.length > 1 ? this.total(slots) : slots.map((slot) => this.timesOf(slot)).join('');
  });
  /** Several stretches have a line each. */
  protected readonly lines = computed(() => {
    const { slots, hasWorked } = this.day();
    if (hasWorked === false || !slots.length) return [];
    if (slots.length === 1) return [joinFacts(this.total(slots), this.breakOf(slots[0]))];
    return slots.map((slot) =>
      joinFacts(this.timesOf(slot), this.formats.duration(sumSlotDurations([slot], this.at())), this.breakOf(slot)),
    );
  });

  private timesOf({ from, to }: TimeSlot): string {
    const hours = formatTimeRange(from, to);
    return from < minutesPerDay ? hours : this.texts.translate('tk.timesheets.nextDay', { hours });
  }

  private total(slots: readonly TimeSlot[]): string {
    return this.write('total', sumSlotDurations(slots, this.at()));
  }

  private breakOf({ break: pause }: TimeSlot): string {
    return pause ? this.write('including', pause) : '';
  }

  private write(key: string, minutes: number): string {
    const duration = this.formats.duration(minutes);
    return this.texts.translate(`tk.timesheets.candidate-confirm.planned-hours.${key}`, { duration });
  }
}
