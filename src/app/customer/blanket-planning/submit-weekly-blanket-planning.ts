import { Component, computed, inject, input, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiWeekPlanning } from '#api/core/models/blanket-work';
import { addDays, isSameDay } from '#core/common/dates/dates';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { sum } from '#core/common/values/values';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Calendar } from '#design-system/calendar/calendar';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { BlanketPlanningService } from '#domain/contracts/blanket-planning-service';
import {
  type BlanketContract,
  SharedBlanketContractCustomerService,
} from '#domain/contracts/shared-blanket-contract-customer-service';
import { hasPossibleHours, hasSameScheduleEachDay } from '#domain/jobs/shift-checks';
import { type BlanketRoster, hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import { Flow } from '#shared/flows/flow';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { HoursByDay, type HoursOfDay } from '#shared/work/shift-times/hours-by-day';
import { daysOfRoster, type RosterEntry, toFixedRoster } from '#shared/work/shift-times/roster-days';
import { PartsPipe } from './parts-pipe';
import { daysToPlan, type PlannableDay } from './week-plan';
import { type PlannedCandidate, WeeklyBlanketPlanningNavManager } from './weekly-blanket-planning-nav-manager';

const usualParts = [{ start: 480, stop: 720 }];

/** On which days somebody works next week, and when. Says what speaks against a day. */
@Component({
  selector: 'brx-submit-weekly-blanket-planning',
  imports: [
    Avatar,
    Button,
    Calendar,
    Checkbox,
    ColonPipe,
    DateFormatPipe,
    DurationPipe,
    FormsModule,
    HoursByDay,
    Label,
    PartsPipe,
    Row,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './submit-weekly-blanket-planning.html',
  styleUrl: './submit-weekly-blanket-planning.scss',
})
export class SubmitWeeklyBlanketPlanningComponent extends BasePage {
  override readonly screenName = 'submit-weekly-blanket-planning';
  override readonly ctrl = inject(AppController);
  readonly contractId = input.required<number>();
  private readonly contracts = inject(SharedBlanketContractCustomerService);
  private readonly flow = inject(Flow);
  private readonly formats = inject(Formats);
  private readonly navManager = inject(WeeklyBlanketPlanningNavManager);
  private readonly plannings = inject(BlanketPlanningService);
  private readonly trouble = inject(Trouble);

  protected readonly mondayOfNextWeek = this.navManager.monday;
  protected readonly sundayOfNextWeek = addDays(this.mondayOfNextWeek, 6);
  protected readonly contract = signal<BlanketContract | undefined>(undefined);
  protected readonly candidate = signal<PlannedCandidate | undefined>(undefined);
  protected readonly week = signal<readonly PlannableDay[]>([]);
  /** Those of which there is something to say. */
  protected readonly described = computed(() =>
    this.week().filter(({ obstacle, open, free }) => obstacle || open || free),
  );
  private readonly chosen = signal<readonly RosterEntry[]>([]);
  protected readonly isNotWorking = signal(false);
  /** The chosen days are kept apart, so that a week ticked off by mistake loses none. */
  protected readonly days = computed(() => (this.isNotWorking() ? [] : this.chosen()));
  protected readonly law = computed(() => {
    const { customer } = this.ctrl;
    const id = this.contract()?.customerSubfunctionId;
    const work = customer.subfunctions.find(({ customerSubfunctionId }) => customerSubfunctionId === id);
    const { maxShift: maxshift, minBreak: minbreak } = (work ?? {}) as { maxShift?: number; minBreak?: number };
    const age = this.candidate()?.age;
    return { ctrl: this.ctrl, maxshift, minbreak, ages: age ? [age] : [] };
  });

  protected readonly selectedDates = computed(() => this.days().map(({ dayOfWeek }) => this.dateOf(dayOfWeek)));
  protected readonly canPick = computed(() => {
    const open = this.isNotWorking() ? [] : this.week().filter(({ obstacle }) => !obstacle);
    return (date: Date) => open.some((day) => isSameDay(day.date, date));
  });
  protected readonly hours = computed(() =>
    this.days().map(({ dayOfWeek, parts }): HoursOfDay => ({
      label: this.formats.date(this.dateOf(dayOfWeek), 'long'),
      parts,
    })),
  );
  private readonly planning = computed((): ApiWeekPlanning => {
    const roster = this.contract()?.roster;
    const usual = roster?.type === 'fixed' ? roster : undefined;
    const { type: _, ...week } = toFixedRoster(this.days(), usual) as Extract<BlanketRoster, { type: 'fixed' }>;
    return week as ApiWeekPlanning;
  });
  /** Minutes, without the breaks. */
  protected readonly currentPlannedHoursTotal = computed(() =>
    sum(
      weekDaysFromMonday.flatMap((day) => this.planning()[day]?.parts ?? []),
      ({ start, stop }) => stop - start,
    ),
  );
  protected readonly wanted = computed(() => {
    const { roster } = this.contract()!;
    return (roster.plannedHoursPerWeek ?? hoursPerWeekOf(roster)) * 60;
  });
  protected readonly canSave = computed(
    () => this.isNotWorking() || (this.days().length > 0 && this.days().every(hasPossibleHours)),
  );
  protected readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [contract, availabilities] = await Promise.all([
      firstValueFrom(this.contracts.getBlanketContractById(this.contractId())),
      firstValueFrom(this.plannings.getAvailabilities(this.contractId(), this.navManager.yearWeek)),
      this.navManager.getData(),
    ]);
    const { openingHours } = this.navManager;
    const week = daysToPlan(this.mondayOfNextWeek, { contract, openingHours, availabilities });
    this.week.set(week);
    this.candidate.set(this.navManager.candidateInfo?.find(({ id }) => id === contract.candidateId));
    this.contract.set(contract);
    if (contract.roster.type !== 'fixed') return;
    const isOpen = (name: WeekDay) => week.some((day) => day.name === name && !day.obstacle);
    this.chosen.set(daysOfRoster(contract.roster).filter(({ dayOfWeek }) => isOpen(dayOfWeek)));
  }

  private dateOf(day: WeekDay): Date {
    return addDays(this.mondayOfNextWeek, weekDaysFromMonday.indexOf(day));
  }

  protected choose(dates: readonly Date[]): void {
    const before = this.days();
    // As long as all days are alike, so is a new one.
    const parts = before.length && hasSameScheduleEachDay(before) ? before[0].parts : usualParts;
    this.change(
      weekDaysFromMonday
        .filter((day) => dates.some((date) => isSameDay(date, this.dateOf(day))))
        .map((dayOfWeek) => before.find((one) => one.dayOfWeek === dayOfWeek) ?? { dayOfWeek, parts }),
    );
  }

  protected changeHours(hours: readonly HoursOfDay[]): void {
    this.change(this.days().map(({ dayOfWeek }, index) => ({ dayOfWeek, parts: hours[index].parts })));
  }

  protected setNotWorking(isNotWorking: boolean): void {
    this.isNotWorking.set(isNotWorking);
    this.flow.holdInput();
  }

  private change(days: readonly RosterEntry[]): void {
    this.chosen.set(days);
    this.flow.holdInput();
  }

  protected saveChanges(): Promise<void> {
    const [contract, planning] = [this.contract()!, this.planning()];
    return this.saving.run(
      () => this.navManager.submitWeeklyPlanning(contract, planning),
      () => this.navManager.showResult(contract, planning),
      async (refusal) => {
        const isPlanned = quietly(this.navManager.isPlanned(contract.id));
        await this.trouble.tell(refusal);
        if (await isPlanned) await this.navManager.goOnAfter(contract);
      },
    );
  }
}
