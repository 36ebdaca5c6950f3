import { inject, Injectable } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { hourlyWageKey } from '#domain/jobs/hourly-wage';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import type { JobCardFacts } from '#shared/work/job-card/job-card';
import type { VacancySchedule } from '../schedule/vacancy-schedule-mapper';

interface PaidWork {
  readonly isVolunteer?: boolean;
  readonly isJobDay?: boolean;
  readonly isFreelance: boolean;
  /** The customer speaks of pay by the hour. */
  readonly showHourlyWage: boolean;
  readonly wagePerHour?: number;
  /** Tells more than the gross wage. */
  readonly nettPerHour?: number;
  /** For all days: what reaches the candidate, and what a freelancer charges. */
  readonly nett?: number;
  readonly wage?: number;
  readonly amountOfDays?: number;
}

interface Work extends PaidWork, Pick<JobCardFacts, 'name' | 'company' | 'picture' | 'badge'> {
  readonly isInstantContract: boolean;
  readonly city: string;
  readonly distance: number;
  readonly schedule?: VacancySchedule;
}

/** Puts into words what cards and rows tell of an invite. */
@Injectable({ providedIn: 'root' })
export class VacancyFacts {
  private readonly texts = inject(AppTranslateService);
  private readonly formats = inject(Formats);

  describe(work: Work): JobCardFacts {
    const { name, company, picture, badge, city, distance, schedule, isInstantContract } = work;
    return {
      name,
      company,
      picture,
      badge,
      isInstant: isInstantContract,
      day: schedule && this.formats.period(schedule.firstDay, schedule.lastDay),
      place: this.formats.place(city, distance),
      state: this.stateOf(work),
      pay: this.payOf(work, true),
    };
  }

  /** What the work pays, and what that amount is. */
  payOf(work: PaidWork, isBrief = false): JobCardFacts['pay'] {
    const { isVolunteer, isJobDay, isFreelance, showHourlyWage, nettPerHour, nett, wage, amountOfDays = 1 } = work;
    const wagePerHour = nettPerHour || work.wagePerHour;
    if (isVolunteer || isJobDay) return undefined;
    const days = amountOfDays > 1 ? this.texts.translate('vaca.foramountdays', { amount: amountOfDays }) : '';
    const isHourly = showHourlyWage && !!wagePerHour;
    if (isFreelance && wage) {
      const rate = isHourly ? `${this.formats.amount(wagePerHour)}/${this.texts.translate('hoursshort')}` : '';
      return { amount: wage, what: joinFacts(rate, days) };
    }
    if (isHourly) {
      const hourly = isBrief ? '' : this.texts.translate('jobdetail.hourlywage');
      const what = joinFacts(hourly, isFreelance ? '' : this.texts.translate(hourlyWageKey(nettPerHour)));
      return { amount: wagePerHour, perHour: true, what };
    }
    if (isFreelance || !nett) return undefined;
    return { amount: nett, what: joinFacts(this.texts.translate('jobdetail.netto'), days) };
  }

  private stateOf({ isVolunteer, isJobDay }: PaidWork): JobCardFacts['state'] {
    if (isVolunteer)
      return { text: this.texts.translate('jobdetail.VoluntaryJob'), icon: 'hand-holding-heart', status: 'info' };
    return isJobDay ? { text: this.texts.translate('tk.jobday'), icon: 'users', status: 'info' } : undefined;
  }
}
