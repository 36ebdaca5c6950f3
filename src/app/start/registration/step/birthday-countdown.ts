import { Component, computed, inject, input } from '@angular/core';
import { addYears, getYear, setYear, startOfToday } from 'date-fns';
import { diffInDays, parseApiDate } from '#core/common/dates/dates';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Picture } from '#design-system/picture/picture';

/** Says below the date of birth how many days are left until the next birthday. */
@Component({
  selector: 'brx-birthday-countdown',
  imports: [Picture],
  template: `
    <bxs-picture [path]="'assets/images/' + picture() + '.svg'" />
    <p>{{ birthdaymessage() }}</p>
  `,
  styles: `
    :host {
      display: grid;
      justify-items: center;
      text-align: center;
    }

    bxs-picture {
      width: 12rem;
      height: 9rem;
    }

    p {
      margin: 0;
      font-weight: var(--weight-strong);
    }
  `,
})
export class BirthdayCountdown {
  private readonly translateService = inject(AppTranslateService);

  readonly birthday = input.required<string>();
  readonly picture = input.required<string>();
  protected readonly birthdaymessage = computed(() => {
    const days = daysTillNext(parseApiDate(this.birthday()));
    return days
      ? this.translateService.translate('register.daystillnextbirthday', { days: String(days) })
      : this.translateService.translate('register.congratsbirthday');
  });
}

function daysTillNext(birthday: Date, today = startOfToday()): number {
  const thisYear = setYear(birthday, getYear(today));
  const next = thisYear < today ? addYears(thisYear, 1) : thisYear;
  return diffInDays(today, next);
}
