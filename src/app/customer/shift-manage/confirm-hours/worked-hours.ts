import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstStart, getShiftDuration, sameHours } from '#core/common/dates/shift-timing';
import { HireStatus } from '#core/common/work/hire-status';
import { Button } from '#design-system/button/button';
import { Change } from '#design-system/change/change';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import type { ShiftManageShift } from '#domain/jobs/hours-to-confirm';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import type { LoggedCheckIn } from '#shared/work/check-ins/check-in-groups';
import { CheckInHistoryModal } from './check-in-history-modal';

/** What was planned, and what was registered if it differs. */
@Component({
  selector: 'brx-worked-hours',
  imports: [AmountPipe, Button, Change, DateFormatPipe, DurationPipe, Icon, Label, ShiftHoursComponent, TranslatePipe],
  template: `
    <bxs-change [label]="'feedback.scheduledhours' | translate" [now]="shift().at | df: 'long'">
      <brx-shifthours [shift]="shift()" />
    </bxs-change>
    @if (showActualHours()) {
      <bxs-change
        strong
        [label]="'feedback.actualhours' | translate"
        [now]="comparison() | translate: { hours: (getMoreWorkedHours() | duration: 'hourminutes') }"
      >
        <brx-shifthours [shift]="actual()" />
      </bxs-change>
      <bxs-change [label]="'feedback.totallyworked' | translate" [now]="getActualHours() | duration: 'hourminutes'" />
    }
    @if (isAsPlanned() && shift().gross > 0) {
      <bxs-change [label]="'shiftManage.plannedPrice' | translate" [now]="shift().gross | amount" />
    }
    @if (checkins().length) {
      @if (shift().hirestatus === status.ClockedIn) {
        <bxs-label icon="circle-info">{{ 'shiftManage.notClockedOut' | translate }}</bxs-label>
      }
      <bxs-button class="text-only no-padding" (click)="showClockInOutHistory()">
        <bxs-icon name="clock-rotate-left" />
        {{ 'shiftManage.checkins' | translate }}
      </bxs-button>
    } @else if (canClock() && (showActualHours() || shift().hirestatus !== status.ClockedOut)) {
      <bxs-label icon="circle-info">{{ 'shiftManage.notClocked' | translate }}</bxs-label>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    bxs-button {
      justify-self: start;
    }
  `,
  host: { class: 'card' },
})
export class WorkedHours {
  private readonly modals = inject(BrxModalService);

  readonly shift = input.required<ShiftManageShift>();
  readonly checkins = input.required<readonly LoggedCheckIn[]>();
  /** People can register here when they come and go. */
  readonly canClock = input(false);

  /** The customer pays the planned price, which is shown. */
  readonly isAsPlanned = input(true);

  protected readonly status = HireStatus;
  protected readonly actual = computed(() => ({ ...this.shift(), parts: this.shift().actualparts }));
  protected readonly showActualHours = computed(() => !sameHours(this.shift().parts, this.actual().parts));
  /** In minutes. */
  protected readonly getActualHours = computed(() => getShiftDuration(this.actual()));
  protected readonly difference = computed(() => this.getActualHours() - getShiftDuration(this.shift()));
  protected readonly comparison = computed(() => {
    if (!this.difference()) return 'feedback.equal';
    return this.difference() < 0 ? 'feedback.less' : 'feedback.more';
  });
  protected readonly getMoreWorkedHours = computed(() => Math.abs(this.difference()));

  protected showClockInOutHistory(): void {
    const start = firstStart([...this.shift().parts]);
    void this.modals.modal(CheckInHistoryModal, { checkins: this.checkins(), start });
  }
}
