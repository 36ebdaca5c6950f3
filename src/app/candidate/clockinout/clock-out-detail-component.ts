import { Component, computed, ElementRef, inject, signal, viewChildren } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { minutesInto } from '#core/common/dates/clock-times';
import { PaidBreakType } from '#core/common/money/paid-break';
import { HireStatus } from '#core/common/work/hire-status';
import { getShiftDuration, lastStop } from '#core/common/dates/shift-timing';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Toggle } from '#design-system/toggle/toggle';
import type { ClockOutShift } from '#domain/jobs/clock-records';
import { hasPossibleHours } from '#domain/jobs/shift-checks';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { BarcodeService } from '#shared/phone/barcode-service';
import { JobHead } from '../shared/job-head';
import { partsUntil } from '../shared/time-at-work';
import { ClockInOutController } from './clock-in-out-controller';
import { clockOutDetail } from './clock-out-doors';
import { ClockOutExtras } from './clock-out-extras';
import { HoursPartsCandidateComponent } from './hours-parts-candidate-component';

/** The hours of a shift, as they are going to be paid. The company can confirm them at once, with its code. */
@Component({
  selector: 'brx-clockinout-detail',
  imports: [
    Button,
    Checkbox,
    ClockOutExtras,
    DateFormatPipe,
    DurationPipe,
    HoursPartsCandidateComponent,
    Icon,
    JobHead,
    Label,
    ScreenFrame,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './clock-out-detail-component.html',
  styleUrl: './clock-out-detail-component.scss',
})
export class ClockOutDetailComponent extends BasePage {
  readonly screenName = 'ClockOutDetail';
  override readonly route = clockOutDetail.path;
  override readonly ctrl = inject(ClockInOutController);
  private readonly alerts = inject(BrxAlertService);
  private readonly barcodeService = inject(BarcodeService);

  private readonly input = inputOf(clockOutDetail);
  private readonly given = this.input?.shift;
  readonly isQRConfirmation = !!this.input?.isQRConfirmation;
  readonly shift = signal<ClockOutShift | undefined>(this.given && this.propose(this.given));
  readonly updatefeedback = signal(false);
  readonly idverificationAccepted = signal(false);
  protected readonly sending = action();
  private readonly faults = viewChildren<unknown, ElementRef<HTMLElement>>('fault', { read: ElementRef });

  protected readonly worked = computed(() => (this.shift() ? getShiftDuration(this.shift()) : 0));
  protected readonly hasHours = computed(() => hasPossibleHours(this.shift()!));
  /** The company agrees to it with its code. */
  protected readonly hasPaidBreak = computed(() => {
    const { parts, fee } = this.shift()!;
    const paidBreak = fee?.info?.paidbreak || PaidBreakType.unpaid;
    return this.isQRConfirmation && parts.length > 1 && paidBreak !== PaidBreakType.unpaid;
  });
  /** When the hours were last looked at. */
  private readonly now = signal(new Date());
  protected readonly isInFuture = computed(() => {
    const shift = this.shift();
    return !!shift && this.hasHours() && lastStop([...shift.parts]) > minutesInto(shift.at, this.now());
  });
  protected readonly hasTooManyColdHours = computed(() => {
    const { flags, extraone = 0, extratwo = 0, extrathree = 0 } = this.shift() ?? {};
    return (
      !this.isQRConfirmation &&
      !!flags?.temperature &&
      Number(extraone) + Number(extratwo) + Number(extrathree) > this.worked() / 60
    );
  });
  readonly identityverificationNeeded = computed(
    () => !!this.features['idverification'] && this.given?.identityvalidated !== 'Y',
  );
  protected readonly lacksIdentity = computed(
    () => this.identityverificationNeeded() && !this.idverificationAccepted(),
  );
  protected readonly leadsToRating = computed(
    () => this.updatefeedback() || (!!this.given?.needsReview && !this.given.isworkingfirsttime),
  );

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.given) await this.backToOpener();
  }

  protected edit(shift: ClockOutShift): void {
    this.now.set(new Date());
    this.shift.set(shift);
  }

  /** What is wrong stands beside it. */
  private validate(): boolean {
    this.now.set(new Date());
    const isValid = !this.isInFuture() && !this.hasTooManyColdHours();
    if (!isValid) this.faults()[0]?.nativeElement.scrollIntoView({ block: 'center' });
    return isValid;
  }

  async doConfirmHours(): Promise<void> {
    if (!this.validate()) return;
    const shift: ClockOutShift = {
      ...this.shift()!,
      ...(this.identityverificationNeeded() && { identityvalidated: this.idverificationAccepted() ? 'Y' : 'N' }),
    };
    if (this.leadsToRating()) await this.ctrl.openRatingScreen(shift);
    else await this.ctrl.doClockOut(this.sending, shift);
  }

  async scanQRCode(): Promise<void> {
    if (!this.validate()) return;
    if (!this.barcodeService.canScan) return this.alerts.alertOk(this._('checkin.scanInApp'));
    this.ctrl.setClockOutLocalStorageVariable('Y');
    const code = await this.barcodeService.scan();
    if (code) await this.ctrl.doConfirmHoursViaQr(this.sending, this.shift()!, code);
    else await this.alerts.alertOk(this._('settings.invalid'));
  }

  /** The hours are sent already: the company confirms them later. */
  doSkipScanQR(): Promise<void> {
    return this.ctrl.openClockOutSuccessScreen(this.shift()!);
  }

  /** Hours that were sent stay as they are. Else the work has ended by now. */
  private propose(shift: ClockOutShift): ClockOutShift {
    const parts = this.isQRConfirmation ? shift.newparts : partsUntil(shift.parts, Math.floor(minutesInto(shift.at)));
    const hasbreak = shift.hasbreak && parts.length > 1;
    return { ...shift, parts, hasbreak, status: HireStatus.ClockedOut, negotiation: shift.id };
  }
}
