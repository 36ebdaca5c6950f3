import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PaidBreakType } from '#core/common/money/paid-break';
import { ContractsBEApi } from '#api/be/contracts-be-api';
import { lastStop } from '#core/common/dates/shift-timing';
import { JobType } from '#core/common/work/job-kinds';
import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Change } from '#design-system/change/change';
import { StarRating } from '#design-system/star-rating/star-rating';
import type { ShiftCalendarEntry } from '#domain/jobs/shift-calendar';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { TimePipe } from '#shared/formats/time-pipe';
import { TimePicker } from '#shared/forms/date-pickers/time-picker';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { readClockTime } from '#shared/work/shift-times/shift-hours';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { badgeOf } from '../badge-of';
import { ShiftManageController } from '../shift-manage-controller';
import { endAfter } from './new-end';

/** Somebody works longer than was declared to the Belgian authorities. */
@Component({
  selector: 'brx-prolong-dimona-hours',
  imports: [
    Avatar,
    Button,
    Change,
    DateFormatPipe,
    ScreenFrame,
    ShiftHoursComponent,
    StarRating,
    TimePicker,
    TimePipe,
    TranslatePipe,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'tk.customershiftdetail.prolongdimonadetail.title' | translate">
      <header>
        <bxs-avatar [src]="person.candpicttinyurl" [type]="badge" />
        <div>
          <h2>{{ ctrl.nameOf(person) }}</h2>
          @if (person.totalscore > 1) {
            <tbx-star-rating size="small" [rating]="person.totalscore" />
          } @else {
            <p class="soft">{{ 'jobmanage.noRating' | translate }}</p>
          }
          <p class="soft dotted">
            <span>{{ job.functionname }}</span>
            <span>{{ job.at | df: 'long' }}</span>
          </p>
          @if (!hasOpenHours) {
            <brx-shifthours [shift]="shift" />
          }
          @if (job.paidbreak !== unpaid) {
            <p class="soft">{{ 'company.ispaidbreak' | translate }}</p>
          }
        </div>
      </header>
      <section class="card">
        <bxs-change
          [label]="'tk.customershiftdetail.prolongdimonadetail.plannedend.label' | translate"
          [now]="originalEndHour | time"
        />
        <brx-time-picker
          fieldId="new-end"
          [label]="'tk.customershiftdetail.prolongdimonadetail.newend.label' | translate"
          [time]="time()"
          [canType]="isDesktop"
          [invalid]="isInvalid()"
          (timeChange)="time.set($event)"
          (typed)="type($event)"
        />
        @if (isInvalid()) {
          <p class="wrong" role="alert">{{ 'shiftManage.newEnd.tooEarly' | translate }}</p>
        } @else if (endsNextDay()) {
          <p class="soft">{{ 'CreateJob.endsNextDay' | translate }}</p>
        }
      </section>
      <bxs-button footer expand="block" [disabled]="!newEnd()" [loading]="sending()" (click)="confirm()">
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    header {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    .card {
      display: grid;
      gap: var(--space-4);
    }

    .wrong {
      color: var(--danger);
    }
  `,
})
export class ProlongDimonaHoursModal extends BasePage {
  override readonly screenName = 'prolong-dimona-hours';
  override readonly ctrl = inject(ShiftManageController);
  private readonly api = inject(ContractsBEApi);
  private readonly modalService = inject(BrxModalService);
  private readonly once = inject(Once);

  protected readonly job = inject(ModalParams).get<ShiftCalendarEntry>('job');
  protected readonly person = this.job.candidates[0];
  protected readonly badge = badgeOf(this.person.type);
  /** This person may have agreed to other hours than the shift says. */
  protected readonly shift = { ...this.job, parts: this.person.parts ?? this.job.parts };
  protected readonly hasOpenHours = this.job.variablehours || this.job.jobtype === JobType.Availability;
  protected readonly unpaid = PaidBreakType.unpaid;
  protected readonly originalEndHour = lastStop([...this.shift.parts]);

  protected readonly isDesktop = inject(BrxPlatformService).isDesktop();

  private readonly planned = minutesToTime(this.originalEndHour);
  protected readonly time = signal(this.planned);
  protected readonly newEnd = computed(() => endAfter(this.originalEndHour, timeToMinutes(this.time())));
  protected readonly isInvalid = computed(() => this.time() !== this.planned && !this.newEnd());
  protected readonly endsNextDay = computed(() => this.originalEndHour < 1440 && (this.newEnd() ?? 0) >= 1440);
  protected readonly sending = action();

  protected type(field: HTMLInputElement): void {
    const minutes = readClockTime(field.value);
    if (minutes !== undefined) this.time.set(minutesToTime(minutes));
    field.value = this.time();
  }

  protected confirm(): Promise<void> {
    const newEndHourInMinutes = this.newEnd()!;
    const { negotiation: hireid } = this.person;
    const fixedContractBEExtendRequest = { newEndHourInMinutes };
    return this.sending.run(
      () =>
        this.once.change(
          ['end', hireid, newEndHourInMinutes],
          () =>
            this.api.fixedContractBEExtend({ customerid: this.ctrl.customer.id, hireid, fixedContractBEExtendRequest }),
          async () => lastStop([...(await this.ctrl.getDetail(hireid)).shift.parts]) === newEndHourInMinutes,
        ),
      () => {
        void this.ctrl.showToast('shiftManage.newEnd.saved', true);
        return this.close('success');
      },
    );
  }

  override goBack(): Promise<boolean> {
    return this.close('cancel');
  }

  private close(type: 'success' | 'cancel'): Promise<boolean> {
    return this.modalService.dismiss({ type });
  }
}
