import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { CancellationDetails, EmploymentShift } from '#domain/jobs/employment-shifts';
import { cancelContract, cancelEmploymentShifts } from '#shared/doors/customer/shift-manage';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { DaysToCancel } from '#shared/work/cancellation/days-to-cancel';
import { ShiftManageController } from '../shift-manage-controller';

/** In the order in which they matter. */
const consequences = [
  { days: 'cancelWithPay', text: 'cancelshifts.cancelWithPay' },
  { days: 'cancelWithoutPay', text: 'cancelshifts.cancelWithoutPay' },
  { days: 'souplesseDays', text: 'cancelshifts.souplessededucated' },
] as const;

/** Which shifts of a French contract the customer calls off, and which of them have to be paid all the same. */
@Component({
  selector: 'brx-cancel-employment-shifts',
  imports: [Button, DaysToCancel, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.cancelEmploymentShifts.title' | translate">
      <brx-days-to-cancel [work]="employmentShifts()[0]?.subfunctionname" [days]="days()" [(chosen)]="chosen" />
      <bxs-button
        footer
        id="btnCancelShifts"
        class="danger"
        expand="block"
        [disabled]="!chosen().length"
        [loading]="asking()"
        (click)="cancelShifts()"
      >
        {{ 'JobManage.CancelEmploymentShifts.cancelaction' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CancelEmploymentShiftsPage extends BasePage {
  readonly screenName = 'CancelEmploymentShifts';
  override readonly route = 'customer/shift-manage/cancel-employment-shifts';
  override readonly ctrl = inject(ShiftManageController);
  private readonly alertService = inject(BrxAlertService);
  private readonly custJobService = inject(CustJobService);
  private readonly doors = inject(Doors);
  private readonly formats = inject(Formats);

  private readonly input = inputOf(cancelEmploymentShifts);
  protected readonly employmentShifts = signal<readonly EmploymentShift[]>([]);
  protected readonly days = computed(() =>
    this.employmentShifts().map(({ negotiation: id, at, nett: fee, parts }) => {
      return { id, at, fee, slots: parts.map(({ start: from, stop: to }) => ({ from, to })) };
    }),
  );
  /** Negotiations. */
  protected readonly chosen = signal<readonly number[]>([]);
  protected readonly asking = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.input?.negotiationId) return this.backToOpener();
    const { results } = succeed(await this.custJobService.getEmploymentShiftsToCancel(this.input.negotiationId));
    this.employmentShifts.set(results);
    // One of the chosen days may have begun, or been called off by the candidate.
    this.chosen.update((ids) => ids.filter((id) => results.some(({ negotiation }) => negotiation === id)));
  }

  protected cancelShifts(): Promise<void> {
    const negoId = this.chosen();
    const dates = this.days().flatMap(({ id, at }) => (negoId.includes(id) ? at : []));
    const subject = joinFacts(this.formats.eachDay(dates), this.input?.candidateName);
    return this.asking.run(
      async () => {
        const { result } = succeed(await this.custJobService.getCancellationDetails(negoId));
        return (await this.confirm(result)) && result;
      },
      (costs) => costs && this.doors.open(cancelContract, { negoId, subject, costs }),
    );
  }

  private confirm(details: CancellationDetails): Promise<boolean> {
    const told = consequences.flatMap(({ days, text }) => {
      const dates = details[days].map(({ at }) => this.formats.date(at, 'short'));
      return dates.length ? [`<strong>${this._(text)}</strong><br/>${dates.join('<br/>')}`] : [];
    });
    return this.alertService.alertYesNo({
      header: this._('cancelshifts.cancellationdetails'),
      message: [...told, this._('cancelshift.areyousure')].join('<br/><br/>'),
    });
  }
}
