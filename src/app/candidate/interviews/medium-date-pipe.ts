import { inject, Pipe, type PipeTransform } from '@angular/core';
import { BrxApp } from '../../core/app-context/brx-app';
import { parseApiDate } from '../../core/common/dates';

/** "Mar 5, 2026", as people write it in the language of the app. */
@Pipe({ name: 'mediumDate' })
export class MediumDatePipe implements PipeTransform {
  private readonly brxApp = inject(BrxApp);

  transform(date: string): string {
    const language = this.brxApp.getLanguageWithoutCountry();
    return new Intl.DateTimeFormat(language, { dateStyle: 'medium' }).format(parseApiDate(date));
  }
}
