import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { type DateValue, parseApiDate } from '../../core/common/dates';
import { AppTranslateService } from '../../core/texts/app-translate-service';

const months = [
  ...['january', 'february', 'march', 'april', 'may', 'june'],
  ...['july', 'august', 'september', 'october', 'november', 'december'],
];
const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Writes a date by a pattern of tokens: "DD d Mx yy" gives "Tuesday 5 Mar 2024". Each token counts once. "yy" is the
 * whole year, "yx" its last two digits; a small x takes the leading zero off, after a capital it shortens the name.
 */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'df' })
export class DateFormatPipe implements PipeTransform {
  private readonly translateService = inject(AppTranslateService);

  transform(value: DateValue | null | undefined, format?: string): string {
    const date = value === null || value === undefined ? undefined : parseApiDate(value);
    if (!date || Number.isNaN(date.getTime())) return '-';

    const [day, month, year] = [date.getDate(), date.getMonth() + 1, date.getFullYear()];
    const word = (key: string) => this.translateService.translate(key);
    const shortMonth = () => word(months[month - 1].slice(0, 3));
    if (!format) return `${day} ${shortMonth()} ${year}`;

    // The order matters: later tokens are looked for in what the earlier ones have written.
    const tokens: [string, () => string | number][] = [
      ['mm', () => twoDigits(month)],
      ['mx', () => month],
      ['m', () => month],
      ['dd', () => twoDigits(day)],
      ['dx', () => day],
      ['d', () => day],
      ['yy', () => year],
      ['yx', () => twoDigits(year % 100)],
      ['y', () => twoDigits(year % 100)],
      ['MM', () => word(months[month - 1])],
      ['Mx', shortMonth],
      ['DD', () => word(weekdays[date.getDay()])],
      ['Dx', () => word(weekdays[date.getDay()].slice(0, 3))],
    ];
    return tokens.reduce((text, [token, write]) => text.replace(token, () => String(write())), format);
  }
}
