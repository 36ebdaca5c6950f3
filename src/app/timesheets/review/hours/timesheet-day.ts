import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Change } from '#design-system/change/change';
import { formatTimeSlots, sumSlotDurations } from '#domain/time-slots/time-slot';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import type { DayAccount } from '../timesheet-records';

const notWorked = { mutual: 'mutualConsent', noshow: 'noShow', other: 'candidateDidNotWork' };

/** How a day went by one account: its hours, what they add up to, and what was said about them. */
@Component({
  selector: 'brx-timesheet-day',
  imports: [Change],
  template: `
    <bxs-change [label]="title()" [strong]="strong()" [now]="hours()">{{ total() }}</bxs-change>
    @if (day().counterPartyRemark || day().remark; as remark) {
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
  /** The account that counts. */
  readonly strong = input(false, { transform: booleanAttribute });

  protected readonly hours = computed(() => {
    const { slots, hasWorked, notWorkedReason = 'other' } = this.day();
    return hasWorked === false
      ? this.texts.translate(`tk.timesheets.candidateConfirm.workedHours.${notWorked[notWorkedReason]}`)
      : formatTimeSlots(slots, ', ');
  });
  protected readonly total = computed(() => {
    const { slots, hasWorked } = this.day();
    if (hasWorked === false || !slots.length) return '';
    const pause = slots.reduce((sum, slot) => sum + (slot.break ?? 0), 0);
    const write = (key: string, minutes: number) =>
      this.texts.translate(`tk.timesheets.candidate-confirm.planned-hours.${key}`, {
        duration: this.formats.duration(minutes),
      });
    return joinFacts(write('total', sumSlotDurations(slots)), pause ? write('including', pause) : '');
  });
}
