import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiValidationMessage } from '#api/core/models/shared';
import { Country } from '#core/common/places/country';
import { LegalValidationError } from '#core/common/wire/legal-validation-error';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { quietly } from '#core/errors/quietly';
import { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Toggle } from '#design-system/toggle/toggle';
import type { Job } from '#domain/jobs/job';
import { hasPossibleHours } from '#domain/jobs/shift-checks';
import { JobCreateFlow, JobCreateStep } from '#domain/jobs/job-create-steps';
import { SharedCustomerOpeningHoursService } from '#domain/settings/shared-customer-opening-hours-service';
import type { BlanketJobInfo, BlanketRoster } from '#domain/vacancies/blanket-job';
import { BlanketJobController } from '#domain/vacancies/blanket-job-controller';
import { WorkWeekOption } from '#domain/vacancies/work-week-option';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Formats } from '#shared/formats/formats';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { type FlexibleHours, FlexibleRosterForm } from '#shared/work/shift-times/flexible-roster-form';
import { daysOfRoster, type RosterEntry, toFixedRoster } from '#shared/work/shift-times/roster-days';
import { WeeklyRosterForm } from '#shared/work/shift-times/weekly-roster-form';
import { BarredPeople, type BarredPerson } from '../favorites/barred-people';
import { SimilarWork } from '../vacancy-steps/similar-work';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { Missing } from '#shared/forms/missing';
import { closedDays } from './closed-days';
import { hoursOfRoster, toFlexibleRoster } from './flexible-hours';

const workingWeek: readonly WeekDay[] = weekDaysFromMonday.slice(0, 5);

/** When people work in a usual week of a long job. Then the backend has a look at it. */
@Component({
  selector: 'brx-create-blanket-roster',
  imports: [
    Button,
    DateFormatPipe,
    FlexibleRosterForm,
    FormsModule,
    Icon,
    JobStep,
    Label,
    Missing,
    NumberPickerComponent,
    Toggle,
    TranslatePipe,
    WeeklyRosterForm,
  ],
  templateUrl: './create-blanket-roster-page.html',
  styleUrl: './create-blanket-roster-page.scss',
})
export class CreateBlanketRosterPage extends JobStepPage {
  override readonly screenName = 'create-blanket-roster';
  private readonly barredPeople = inject(BarredPeople);
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly formats = inject(Formats);
  private readonly openingHours = inject(SharedCustomerOpeningHoursService);
  private readonly similarWork = inject(SimilarWork);

  protected readonly info = computed(() => this.draft.blanketJobInfo() ?? this.blanketJobs.getDefaults());
  protected readonly ends = computed(() => [
    { label: 'tk.startDate', date: this.info().startDate },
    { label: 'tk.endDate', date: this.info().endDate ?? this.info().startDate },
  ]);
  private readonly isOffer = this.draft.jobFlowType() === JobCreateFlow.createDirectOffer;
  protected readonly showRequiredPeople = this.draft.jobFlowType() === JobCreateFlow.createVaca;
  protected readonly people = { nr: this.info().nrOfPeopleNeeded };

  protected readonly isFlexible = signal(false);
  protected readonly flexibleRosterInfo = signal<FlexibleHours>({
    hoursPerWeek: 0,
    unstableHoursDescription: '',
    nightWork: false,
    startHour: 480,
    workWeekOption: WorkWeekOption.week,
  });
  protected readonly hoursPerWeekMinimum = signal(1);
  protected readonly maxRosterHours = signal(40);
  protected readonly lacksDescription = computed(() => !this.flexibleRosterInfo().unstableHoursDescription.trim());

  protected readonly fixedRosterInfo = signal<readonly RosterEntry[]>([]);
  protected readonly disabledDays = signal<readonly WeekDay[]>([]);
  private readonly usualShift = this.ctrl.findOrNewShift(new Date());
  protected readonly usualParts = this.usualShift.parts;
  protected readonly law = {
    ctrl: this.ctrl,
    ages: this.draft.selectedFavorites().map((person) => person.getAge()),
    maxshift: this.usualShift.maxshift,
    minbreak: this.usualShift.minbreak,
  };

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [config, openingHours] = await Promise.all([
      this.isOffer ? this.blanketJobs.getBlanketContractConfig() : this.blanketJobs.getBlanketVacancyConfig(),
      quietly(this.openingHours.getKnownOpeningHours()),
    ]);
    this.hoursPerWeekMinimum.set(config.minFlexibleRosterHours);
    this.maxRosterHours.set(config.maxRosterHours);
    this.flexibleRosterInfo.update((hours) => ({ ...hours, hoursPerWeek: config.defaultFlexibleRosterHours ?? 0 }));

    const { startDate, endDate = startDate } = this.info();
    const closed = closedDays(startDate, endDate, openingHours);
    this.disabledDays.set(closed);
    const isFrench = this.ctrl.customer.country === Country.France;
    const proposed = isFrench && openingHours ? weekDaysFromMonday : workingWeek;
    this.showRoster(this.draft.enteredRoster() ?? this.info().roster, proposed);
  }

  private showRoster(roster: BlanketRoster | undefined, proposed: readonly WeekDay[]): void {
    const isFlexible = roster?.type === 'flexible';
    this.isFlexible.set(isFlexible);
    if (isFlexible) this.flexibleRosterInfo.set(hoursOfRoster(roster));
    const parts = this.usualParts;
    const stored = roster && !isFlexible ? daysOfRoster(roster) : [];
    const days = stored.length ? stored : proposed.map((dayOfWeek) => ({ dayOfWeek, parts }));
    this.fixedRosterInfo.set(days.filter(({ dayOfWeek }) => !this.disabledDays().includes(dayOfWeek)));
  }

  protected setPeople(nrOfPeopleNeeded: number): void {
    this.draft.set({ blanketJobInfo: { ...this.info(), nrOfPeopleNeeded } });
  }

  override hasPassedDays(): boolean {
    return this.draft.hasPassedDays();
  }

  override canGoNext(): boolean {
    if (this.loading()) return false;
    const days = this.fixedRosterInfo();
    if (!this.isFlexible()) return days.length > 0 && days.every(hasPossibleHours);
    const { hoursPerWeek } = this.flexibleRosterInfo();
    return (
      hoursPerWeek >= this.hoursPerWeekMinimum() && hoursPerWeek <= this.maxRosterHours() && !this.lacksDescription()
    );
  }

  private readRoster(): BlanketRoster {
    return this.isFlexible() ? toFlexibleRoster(this.flexibleRosterInfo()) : toFixedRoster(this.fixedRosterInfo());
  }

  /** Keeps the hours, also unfinished ones, for the way back from the dates. */
  override goBack(): Promise<void> {
    if (this.loaded()) this.draft.set({ enteredRoster: this.readRoster() });
    return super.goBack();
  }

  override async mayGoNext(): Promise<boolean> {
    return this.canGoNext() && this.check(this.filledIn());
  }

  override async goNext(): Promise<void> {
    this.draft.set({ blanketJobInfo: this.filledIn(), enteredRoster: undefined });
    await this.ctrl.navigateToStep(JobCreateStep.overview);
  }

  private filledIn(): BlanketJobInfo {
    return { ...this.info(), roster: this.readRoster() };
  }

  /** What the backend refuses is thrown. Only about similar work, and who gets the offer, the customer has a say. */
  private async check(info: BlanketJobInfo): Promise<boolean> {
    const { messages, barred } = await (this.isOffer
      ? this.doBlanketContractValidation(info)
      : this.doBlanketVacancyValidation(info));
    if (messages.length) {
      if (!messages.some(({ code }) => code === LegalValidationError.SimilarWorkExists))
        throw new Refusal([...messages]);
      const period = this.formats.period(info.startDate, info.endDate, 'numeric');
      if (!this.isHere() || !(await this.similarWork.acknowledge(period))) return false;
    }
    return this.isHere() && this.barredPeople.mayGoOnWithout(barred);
  }

  private async doBlanketVacancyValidation(info: BlanketJobInfo): Promise<Objections> {
    const { isValid, validationMessages } = await this.blanketJobs.validateBlanketVacancy(this.job, info);
    return { messages: isValid ? [] : orUnknown(validationMessages), barred: [] };
  }

  private async doBlanketContractValidation(info: BlanketJobInfo): Promise<Objections> {
    const ids = this.draft.selectedFavoriteIds();
    const { isJobValid, jobErrors, candidates } = await this.blanketJobs.validateBlanketContract(this.job, info, ids);
    // Whoever is refused only because of the job itself isn't in the way once the customer has had a say about that.
    const isBarred = (why: readonly ApiValidationMessage[]) =>
      isJobValid !== false || why.some(({ code }) => code !== LegalValidationError.SimilarWorkExists);
    const barred = candidates
      .filter(({ isValid, validationMessages }) => !isValid && isBarred(validationMessages))
      .map(({ candidateId: id, validationMessages: why }) => ({ id, why }));
    return { messages: isJobValid === false ? orUnknown(jobErrors) : [], barred };
  }

  private get job(): Job {
    return this.draft.job() as Job;
  }
}

const orUnknown = (messages: readonly ApiValidationMessage[] | null | undefined): readonly ApiValidationMessage[] =>
  messages?.length ? messages : [{ code: 'error.unknown', message: '' }];

/** Against the job, and against single people. */
interface Objections {
  readonly messages: readonly ApiValidationMessage[];
  readonly barred: readonly BarredPerson[];
}
