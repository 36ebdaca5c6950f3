import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { listOf } from '#core/common/values/values';
import { msToMin } from '#core/common/dates/clock-times';
import { getBreakDuration } from '#core/common/dates/shift-timing';
import { HttpStatus } from '#core/common/wire/http-status';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { Refusal, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import type { CheckIn, CheckInPossibilities } from '#domain/jobs/clock-records';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { Formats } from '#shared/formats/formats';
import { TimePipe, toTimeOfDay } from '#shared/formats/time-pipe';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { TimerComponent } from '#shared/work/timer/timer';
import { JobMoment } from '../shared/job-moment';
import { CheckInController } from './check-in-controller';
import { checkInPossibilities } from './checkin-doors';
import { TagScannerService } from './tag-scanner-service';

type Option = keyof CheckInPossibilities['allowedOptions'];

/** What each of them leaves in the history. */
const stamps: Readonly<Record<Option, CheckIn['type']>> = {
  canStartJob: 'I',
  canLeaveLocation: 'F',
  canArriveAtLocation: 'F',
  canStartBreak: 'B',
  canEndBreak: 'I',
  canEndJob: 'O',
};

/** What the candidate can register at this moment, and what has been. */
@Component({
  selector: 'brx-checkin-possibilities',
  imports: [
    Alert,
    AmountPipe,
    Button,
    ColonPipe,
    DateFormatPipe,
    DurationPipe,
    Icon,
    JobMoment,
    Label,
    ScreenFrame,
    ShiftHoursComponent,
    TimePipe,
    TimerComponent,
    TranslatePipe,
  ],
  templateUrl: './checkin-possibilities-page.html',
  styleUrl: './checkin-possibilities-page.scss',
})
export class CheckinPossibilitiesPage extends BasePage {
  readonly screenName = 'CheckinPossibilities';
  override readonly route = 'candidate/checkins/possibilities';
  override readonly ctrl = inject(CheckInController);
  private readonly alerts = inject(BrxAlertService);
  private readonly deeplinks = inject(DeeplinkService);
  private readonly formats = inject(Formats);
  private readonly once = inject(Once);
  private readonly scanner = inject(TagScannerService);

  private readonly input = inputOf(checkInPossibilities);
  readonly tagId = this.input?.tagId && String(this.input.tagId);
  private readonly data = signal<CheckInPossibilities | undefined>(undefined);
  private loadedAt = Date.now();
  protected readonly stamping = action();

  readonly allowedOptions = computed(() => this.data()?.allowedOptions);
  readonly hire = computed(() => this.data()?.hire);
  protected readonly hires = computed(() => listOf(this.hire()));

  protected readonly plan = computed(() => {
    const parts = this.hire()?.parts ?? [];
    return { start: parts.at(0)?.start ?? 0, stop: parts.at(-1)?.stop ?? 0 };
  });
  readonly showCheckinBtns = computed(() => !this.hire()?.cicowithtag || !!this.tagId);
  readonly breakRestrictionInfoIsVisible = computed(() => {
    const { canStartJob, canStartBreak, canEndBreak } = this.allowedOptions() ?? {};
    const now = this.hire()?.currentTimestamp ?? 0;
    return !canStartJob && !canStartBreak && !canEndBreak && (now < this.plan().start || now > this.plan().stop);
  });
  /** Without one the whole day counts as work. */
  protected readonly missesBreak = computed(() => {
    const { parts, breakTime } = this.hire()!;
    return parts.length > 1 && !breakTime;
  });
  /** Whoever forgets to end it loses the hours after it. */
  private readonly hasLongBreak = computed(() => {
    const hire = this.hire()!;
    return hire.breakTime > Math.max(getBreakDuration(hire), hire.minBreak) + 30;
  });
  /** An early arrival is named apart: pay begins at the agreed start. */
  protected readonly beginning = computed(() => {
    const first = this.hire()?.checkins.at(0)?.time ?? 0;
    const { start } = this.plan();
    const say = (key: string, minutes: number) =>
      this.ctrl.translateService.translate(key, { time: toTimeOfDay(minutes) });
    return first < start
      ? [say('checkin.arrivedAt', first), say('checkin.startJobAt', start)]
      : [say('checkin.startedAt', first)];
  });

  /** The answer that opened the screen is fresh. Later ones have to be asked for. */
  protected override async brxGetData(): Promise<void> {
    if (!this.loaded() && this.input?.data) return this.show(this.input.data);
    try {
      await this.refresh();
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      // The job has ended. Whoever has pressed something hears first what became of it.
      if (!this.stamping()) await this.goBack();
    }
  }

  startJob(): Promise<void> {
    return this.stamp('canStartJob', 'checkin.checkInAt', () => this.ctrl.doStartJob(this.tagId));
  }

  changeLocation(option: 'canLeaveLocation' | 'canArriveAtLocation'): Promise<void> {
    return this.stamp(option, 'checkin.changeLocationAt', () => this.ctrl.doLocationChange(this.tagId));
  }

  break(start: boolean): Promise<void> {
    const [option, text] = start
      ? (['canStartBreak', 'checkin.pauseStartAt'] as const)
      : (['canEndBreak', 'checkin.pauseEndAt'] as const);
    return this.stamp(option, text, () => this.ctrl.doBreak(this.tagId, start));
  }

  async endJob(): Promise<void> {
    const sure = this._('checkin.alert.areYouSureYouWantToCheckout');
    const time = this.formats.duration(this.hire()!.breakTime);
    const about = this.missesBreak()
      ? this._('checkin.alert.noBreak')
      : this.hasLongBreak() && this.ctrl.translateService.translate('checkin.alert.longBreak', { time });
    const isSure = await this.alerts.alertYesNo({
      ...(about ? { header: sure, message: about } : { message: sure }),
      buttons: [
        { text: this._('jobdetail.alert.dismiss'), value: 'NOK', cssClass: 'alert-button-outline' },
        { text: this._('checkin.alert.yes'), value: 'OK' },
      ],
    });
    if (isSure) await this.stamp('canEndJob', 'checkin.endAt', () => this.ctrl.doEndJob(this.tagId));
  }

  async goCheckinHistory(): Promise<void> {
    const hire = this.hire()!;
    await this.ctrl.goCheckinHistory(hire.checkins, hire);
  }

  scan(): Promise<void> {
    return this.scanner.openScanner(this.deeplinks);
  }

  private stamp(option: Option, done: string, send: () => Promise<RpcAnswer<object>>): Promise<void> {
    const { at, start, checkins, currentTimestamp } = this.hire()!;
    const now = currentTimestamp + msToMin(Date.now() - this.loadedAt);
    return this.stamping.run(
      () =>
        this.once.create({
          content: ['stamp', option, at, start, checkins.length],
          send,
          find: () => this.findStamps(option, checkins.length),
        }),
      async (stamp) => {
        const time = ('time' in stamp && stamp.time) || now;
        if (option === 'canStartJob' && time < start)
          await this.alerts.alertOk(this._('checkin.alert.onlyGetPaidAfterStartContract'));
        else await this.ctrl.showToast(`${this._(done)} ${toTimeOfDay(Math.floor(time))}`);
        await this.goBack();
      },
      async (refusal) => {
        await this.ctrl.showMessage(refusal);
        await this.brxGetData();
      },
    );
  }

  /** Once the job has ended there is none, or the next one with fewer stamps. */
  private async findStamps(option: Option, known: number): Promise<readonly { id: number; time?: number }[]> {
    const answer = await this.ctrl.getPossibilities(this.tagId);
    const checkins = answer.status === HttpStatus.OK ? answer.hire.checkins : [];
    if (checkins.length < known) return option === 'canEndJob' ? [{ id: known }] : [];
    return checkins.flatMap(({ type, time }, id) => (type === stamps[option] ? { id, time } : []));
  }

  private async refresh(): Promise<void> {
    this.show(succeed(await this.ctrl.getPossibilities(this.tagId)));
  }

  private show(data: CheckInPossibilities): void {
    this.loadedAt = Date.now();
    this.data.set(data);
  }
}
