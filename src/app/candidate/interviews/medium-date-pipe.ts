import { inject, Pipe, type PipeTransform } from '@angular/core';
import { BrxApp } from '../../core/app-context/brx-app';
import { parseApiDate } from '../../core/common/dates';

const look = { weekday: 'short', day: 'numeric', month: 'short', year: 'numeric' } as const;

/** "Thu, Mar 5, 2026", as people write it in the language of the app. */
@Pipe({ name: 'mediumDate' })
export class MediumDatePipe implements PipeTransform {
  private readonly brxApp = inject(BrxApp);

  transform(date: string): string {
    const language = this.brxApp.getLanguageWithoutCountry();
    return new Intl.DateTimeFormat(language, look).format(parseApiDate(date));
  }
}
