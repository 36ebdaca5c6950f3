import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import type { ViewWillLeave } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { firstStart } from '#core/common/dates/shift-timing';
import { HireStatus, UntouchedHireStatus } from '#core/common/work/hire-status';
import { round } from '#core/common/values/values';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import type { ClockOutShift } from '#domain/jobs/clock-records';
import { checkIn } from '#shared/doors/candidate/checkins';
import { clockOut } from '#shared/doors/candidate/clockinout';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { joinFacts } from '#shared/formats/join-facts';
import { TimePipe } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { convertTime } from '#shared/work/timer/timer';
import { JobMoment } from '../shared/job-moment';
import {
  canNotClockOut,
  getWorkedTime,
  isSettled,
  isUnderWay,
  shareEarned,
  shiftStarted,
} from '../shared/time-at-work';
import { ClockInOutController } from './clock-in-out-controller';
import { PiggyBank } from './piggy-bank';

const tick = 100;

/** The shift that is running: how long, what it has brought so far, and the way home. */
@Component({
  selector: 'brx-clockinout',
  imports: [AmountPipe, Button, JobMoment, PiggyBank, ScreenFrame, TimePipe, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'clockinout.title' | translate">
      @if (shift(); as one) {
        <brx-job-moment [name]="one.subfunctionname" [company]="company()" [picture]="one.storypict1url">
          <p class="clock">
            <small>{{ 'clockinout.timeatwork' | translate }}</small>
            <span role="timer">{{ timeAtWork() }}</span>
            <small>{{ 'clockinout.startat' | translate: { time: start() | time } }}</small>
          </p>
          <!-- What comes after the planned end is paid by the hours that will be confirmed. -->
          <brx-piggy-bank [share]="share()">{{ share() < 1 ? (earnings() | amount) : '' }}</brx-piggy-bank>
        </brx-job-moment>
      }
      @if (shift(); as one) {
        <div footer>
          @if (hasStarted()) {
            <bxs-button class="big" expand="block" (click)="clockOut(one)">
              {{ 'clockinout.checkout' | translate }}
            </bxs-button>
          } @else {
            <p>{{ 'clockinout.notyet' | translate: { time: start() | time } }}</p>
          }
        </div>
      }
    </brx-screen>
  `,
  styles: `
    .big {
      font-size: var(--text-l);

      --button-min-height: 64px;
    }

    [footer] p {
      text-align: center;
    }
  `,
})
export class ClockInOutComponent extends BasePage implements ViewWillLeave {
  readonly screenName = 'ClockInOut';
  override readonly route = clockOut.path;
  override readonly ctrl = inject(ClockInOutController);
  private readonly alerts = inject(BrxAlertService);
  private readonly doors = inject(Doors);

  private readonly negotiation = inputOf(clockOut)?.negotiation ?? 0;
  readonly shift = signal<ClockOutShift | undefined>(undefined);
  private readonly now = signal(new Date());
  private ticking?: ReturnType<typeof setInterval>;

  private readonly workedTime = computed(() => {
    const shift = this.shift();
    return shift ? getWorkedTime(shift, this.now()) : 0;
  });
  protected readonly timeAtWork = computed(() => convertTime(Math.max(this.workedTime(), 0) * 1000));
  protected readonly share = computed(() => {
    const shift = this.shift();
    return shift ? round(shareEarned(shift, this.workedTime()), 3) : 0;
  });
  readonly earnings = computed(() => {
    const shift = this.shift();
    return shift ? round(Number(shift.nett) * shareEarned(shift, this.workedTime()), 2) : 0;
  });
  protected readonly start = computed(() => firstStart([...(this.shift()?.parts ?? [])]));
  protected readonly hasStarted = computed(() => !!this.shift() && shiftStarted(this.shift()!, this.now()));
  protected readonly company = computed(() => joinFacts(this.shift()?.commercialname, this.shift()?.city));

  constructor() {
    super();
    inject(DestroyRef).onDestroy(() => this.ionViewWillLeave());
  }

  protected override async brxGetData(): Promise<void> {
    if (!this.negotiation) return this.backToOpener();
    const shift = await this.ctrl.getShiftDetails(this.negotiation);
    if (canNotClockOut(shift)) {
      const isDone = shift.status === HireStatus.ClockedOut;
      const late = isDone ? 'clockinout.alreadydone' : 'clockinout.toolate';
      const message = this._(isSettled(shift) ? 'clockinout.settled' : late);
      void this.alerts.alertOk({ header: this._('clockinout.title'), message });
      await this.goBack();
    } else if (this.features['clockinout'] && UntouchedHireStatus.includes(shift.status) && isUnderWay(shift)) {
      // The reminder to begin the day leads here, too.
      await this.goBack();
      await this.doors.open(checkIn, {});
    } else this.shift.set({ ...shift, workedtime: getWorkedTime(shift) });
  }

  override ionViewDidEnter(): void {
    clearInterval(this.ticking);
    this.ticking = setInterval(() => this.now.set(new Date()), tick);
  }

  ionViewWillLeave(): void {
    clearInterval(this.ticking);
  }

  clockOut(shift: ClockOutShift): Promise<void> {
    return this.ctrl.openClockOutDetail(shift);
  }
}
