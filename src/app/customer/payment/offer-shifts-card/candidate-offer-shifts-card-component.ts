import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { toggleShift } from '#core/common/dates/shift-timing';
import { sum } from '#core/common/values/values';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { getPoolMemberIcon, toPoolType } from '#core/common/work/pool-members';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { Avatar } from '#design-system/avatar/avatar';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import type { OfferShift } from '#domain/jobs/managed-job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Pay } from '#shared/money/pay';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { ShiftFeesComponent } from '#customer/shared/shift-fees/shift-fees-component';
import type { FavoriteWithShifts } from '../offered-people';

/** Somebody who is to get an offer, with its shifts and what they cost. */
@Component({
  selector: 'brx-candidate-offer-shifts-card',
  imports: [Avatar, Checkbox, CountPipe, DateFormatPipe, Icon, Pay, Row, ShiftHoursComponent, TranslatePipe],
  templateUrl: './candidate-offer-shifts-card-component.html',
  styleUrl: './candidate-offer-shifts-card-component.scss',
  host: { class: 'rows' },
})
export class CandidateOfferShiftsCardComponent {
  private readonly brxModalService = inject(BrxModalService);

  readonly candidateShifts = input.required<FavoriteWithShifts>();
  readonly hideBreakdown = input(false, { transform: booleanAttribute });
  readonly origin = input<CustomerPage>();
  /** Another choice of shifts. */
  readonly candidateShiftsChange = output<FavoriteWithShifts>();

  protected readonly shifts = computed(() => this.candidateShifts().shifts);
  protected readonly badge = computed(() => getPoolMemberIcon(toPoolType(this.shifts()[0].favoritetype)));
  protected readonly selected = computed(() => this.shifts().filter((shift) => shift.selected));
  protected readonly isVolunteerJob = computed(() => this.shifts()[0].target === JobTarget.Volunteer);
  protected readonly isPaid = computed(() => !this.isVolunteerJob() && this.shifts()[0].type !== JobType.Jobday);
  /** Also what nobody can work together. */
  protected readonly canSelectShifts = computed(
    () =>
      (this.origin() === CustomerPage.candidate && this.shifts().length > 1) ||
      this.selected().length < this.shifts().length,
  );
  protected readonly amount = computed(() => sum(this.selected(), ({ gross }) => gross));
  protected readonly hasBreakdown = computed(
    () => !this.hideBreakdown() && this.isPaid() && this.shifts().some(({ codes }) => codes.length),
  );

  protected openFeeBreakdownModal(): void {
    void this.brxModalService.modal(ShiftFeesComponent, { candidate: this.candidateShifts() });
  }

  protected select(shift: OfferShift): void {
    const chosen = toggleShift(this.selected(), shift);
    const shifts = this.shifts().map((one) => ({
      ...one,
      selected: chosen.includes(one),
      chosen: chosen.includes(one),
    }));
    this.candidateShiftsChange.emit({ ...this.candidateShifts(), shifts });
  }
}
