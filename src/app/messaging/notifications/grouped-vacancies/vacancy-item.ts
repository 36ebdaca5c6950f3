import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { hasVariableHours } from '#core/common/dates/shift-timing';
import { Customer } from '#core/models/customer';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import type { InvitedVacancy } from '#domain/jobs/cand-job-service';
import { hourlyWageKey } from '#domain/jobs/hourly-wage';
import { Job } from '#domain/jobs/job';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';

/** One of several jobs that a notification speaks of. */
@Component({
  selector: 'brx-vacancy-item',
  imports: [JobCard, Label, Pill, ShiftHoursComponent, TranslatePipe],
  template: `
    <brx-job-card [job]="facts()" (open)="open.emit()">
      @if (vacancy().isFlexJob && !isJobDay()) {
        <bxs-pill tag small [selectable]="false">{{ 'vaca.flex' | translate }}</bxs-pill>
      }
      @if (hours(); as shift) {
        <bxs-label hours icon="stopwatch"><brx-shifthours [shift]="shift" /></bxs-label>
      }
    </brx-job-card>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class VacancyItem {
  private readonly formats = inject(Formats);
  private readonly texts = inject(AppTranslateService);

  readonly vacancy = input.required<InvitedVacancy>();
  readonly open = output();

  protected readonly isJobDay = computed(() => Job.isJobday(this.vacancy()));
  private readonly isAvailabilityJob = computed(() => Job.isAvailabilityJob(this.vacancy()));

  /** Those of the first day, when they are the same each day. */
  protected readonly hours = computed(() => {
    const { shifts } = this.vacancy();
    return shifts.length && !this.isAvailabilityJob() && !hasVariableHours(shifts)
      ? { ...shifts[0], hasbreak: false }
      : undefined;
  });

  protected readonly facts = computed((): JobCardFacts => {
    const { functionName, customerName, customerPict, city, distance } = this.vacancy();
    return {
      name: functionName,
      company: customerName,
      picture: Customer.getPicturePrimary(customerPict),
      day: this.days(),
      place: this.formats.place(city, distance),
      state: this.state(),
      pay: this.pay(),
    };
  });

  private days(): string {
    const { shifts, flexibleTime, from, to, hoursPerWeek } = this.vacancy();
    if (!flexibleTime) return this.formats.period(shifts.at(0)?.at, shifts.at(-1)?.at);
    const perWeek =
      hoursPerWeek && this.texts.translate('tk.createVacaLTCOverview.scheduleHPerWeek', { count: hoursPerWeek });
    return joinFacts(this.formats.period(from, to, 'd Mx yy'), perWeek || undefined);
  }

  private state(): JobCardFacts['state'] {
    if (Job.isVolunteerJob(this.vacancy()))
      return { text: this._('jobdetail.VoluntaryJob'), icon: 'hand-holding-heart', status: 'info' };
    return this.isJobDay() ? { text: this._('tk.jobday'), icon: 'users', status: 'info' } : undefined;
  }

  private pay(): JobCardFacts['pay'] {
    const { showHourlyWage, nettPerHour, grossPerHour, nett, shifts } = this.vacancy();
    if (Job.isVolunteerJob(this.vacancy()) || this.isJobDay()) return undefined;
    if (showHourlyWage || this.isAvailabilityJob())
      return { amount: nettPerHour || grossPerHour || null, perHour: true, what: this._(hourlyWageKey(nettPerHour)) };
    const days = shifts.length > 1 ? this.texts.translate('vaca.foramountdays', { amount: shifts.length }) : '';
    return { amount: nett, what: joinFacts(this._('jobdetail.netto'), days) };
  }

  private _(key: string): string {
    return this.texts.translate(key);
  }
}
