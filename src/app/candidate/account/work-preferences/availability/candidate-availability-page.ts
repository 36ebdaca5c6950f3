import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays } from 'date-fns';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { parseApiDate } from '#core/common/dates/dates';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { Button } from '#design-system/button/button';
import { Calendar, type CalendarMark, type CalendarTap } from '#design-system/calendar/calendar';
import { toggleDay } from '#design-system/calendar/calendar-page';
import { Label } from '#design-system/label/label';
import { type Occupancy, ofDay } from '#domain/profile/occupancies';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateAvailabilityModal } from './candidate-availability-modal';

/** Later ones are never read. */
const daysAhead = 365;

/** The days on which the candidate can or can't work. New ones are chosen together, stored ones open one by one. */
@Component({
  selector: 'brx-available',
  imports: [Button, Calendar, Label, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.available' | translate">
      <h2>{{ 'settings.availability.selectdates' | translate }}</h2>
      <p class="soft">{{ 'settings.availability.selectdatesmessage' | translate }}</p>
      <div class="card">
        <bxs-calendar
          [days]="selectedDays()"
          [marks]="coloredDays()"
          [min]="today"
          [max]="lastDay"
          (dayTap)="changeAvailability($event)"
        />
        <div class="legend">
          <bxs-label icon="circle-check" status="success">{{ 'availability.model.available' | translate }}</bxs-label>
          <bxs-label icon="circle-minus" status="danger">{{ 'availability.model.notavailable' | translate }}</bxs-label>
        </div>
      </div>
      <bxs-button
        footer
        id="btnAddAvailability"
        expand="block"
        [disabled]="!selectedDays().length"
        (click)="openAvailabilityPopup(selectedDays())"
      >
        {{ 'settings.availability.addavailability' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    .legend {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2) var(--space-4);
      padding-top: var(--space-3);
    }
  `,
})
export class CandidateAvailabilityPage extends BasePage {
  readonly screenName = 'Settings-availability';
  override readonly route = CandidateRoutes.occupancies;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly modalService = inject(BrxModalService);

  protected readonly today = new Date();
  protected readonly lastDay = addDays(this.today, daysAhead);
  readonly originalOccupancies = signal<readonly Occupancy[]>([]);
  readonly selectedDays = signal<readonly Date[]>([]);
  protected readonly coloredDays = computed(() =>
    this.originalOccupancies().map(({ at, type }): CalendarMark =>
      type === AvailabilityState.available
        ? {
            date: parseApiDate(at),
            shape: 'dot',
            color: 'var(--success)',
            label: this._('availability.model.available'),
          }
        : {
            date: parseApiDate(at),
            shape: 'bar',
            color: 'var(--danger)',
            label: this._('availability.model.notavailable'),
          },
    ),
  );

  protected override async brxGetData(): Promise<void> {
    const answer = await this.ctrl.candidateService.getAvailabilities(this.today, this.lastDay);
    const { occupancies } = succeed(answer as RpcAnswer<{ occupancies: readonly Occupancy[] }>);
    this.originalOccupancies.set(occupancies);
    // They may have been stored though the answer got lost.
    this.selectedDays.update((days) => days.filter((day) => !ofDay(occupancies, day).length));
  }

  protected changeAvailability({ date }: CalendarTap): void {
    if (ofDay(this.originalOccupancies(), date).length) void this.openAvailabilityPopup([date]);
    else this.selectedDays.set(toggleDay(this.selectedDays(), date));
  }

  /** What is chosen stays chosen until something has been saved. */
  protected async openAvailabilityPopup(days: readonly Date[]): Promise<void> {
    const stored = ofDay(this.originalOccupancies(), days[0]);
    if (!(await this.modalService.openModal(CandidateAvailabilityModal, { days, stored }))) return;
    this.selectedDays.set([]);
    await this.load();
  }
}
