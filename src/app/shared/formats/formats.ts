import { inject, Injectable } from '@angular/core';
import { type DateForm, formatDate, formatPeriod } from '#core/common/dates/date-texts';
import { type DateValue, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { nameCountry } from '#core/common/places/country-names';
import { keepFormatters } from '#core/common/values/kept-formatters';
import { formatEuros, formatNumber } from '#core/common/values/number-texts';
import { isDefined, round } from '#core/common/values/values';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { joinFacts } from './join-facts';
import { formatNameList } from './name-list';

export type DurationFormat = 'minutes' | 'hour' | 'hourminute' | 'hourminutes' | 'hoursminutes';

const plurals = keepFormatters((locale) => new Intl.PluralRules(locale));

/** Writes dates, money, counts and names in the language on screen. The pipes of this folder do so in templates. */
@Injectable({ providedIn: 'root' })
export class Formats {
  private readonly texts = inject(AppTranslateService);

  /** "24 Dec 2026" unless another form is asked for. */
  date(value: DateValue | null | undefined, form: DateForm = 'd Mx yy'): string {
    return isDate(value) ? formatDate(value, form, this.texts.language()) : '-';
  }

  /** "Thu 24 – Sat 26 Dec", or the day when it is only one. */
  period(from: DateValue | null | undefined, to: DateValue | null | undefined, form: DateForm = 'short'): string {
    const hasBoth = isDate(from) && isDate(to);
    return hasBoth ? formatPeriod(from, to, form, this.texts.language()) : this.date(from ?? to, form);
  }

  /** The days of a job: a few by themselves, more as the period around them. */
  days(dates: readonly DateValue[], form: DateForm = 'short'): string {
    return dates.length <= 4 ? this.eachDay(dates, form) : this.period(dates.at(0), dates.at(-1), form);
  }

  /** Some days of a job, and none between them: "Thu 24 Dec and Sat 26 – Sun 27 Dec". */
  eachDay(dates: readonly DateValue[], form: DateForm = 'short'): string {
    const rows: [DateValue, DateValue][] = [];
    for (const date of dates) {
      const row = rows.at(-1);
      if (row && [0, 1].includes(diffInDays(parseApiDate(row[1]), parseApiDate(date)))) row[1] = date;
      else rows.push([date, date]);
    }
    return this.names(rows.map(([from, to]) => this.period(from, to, form)));
  }

  /** "€12.50". Nothing but digits gets through, so it may stand in markup. */
  amount(amount: number | string | null | undefined): string {
    if (amount === '-') return amount;
    if (!isDefined(amount) || amount === '' || Number.isNaN(Number(amount))) return '';
    return formatEuros(Number(amount), this.texts.language());
  }

  number(value: number, decimals = 0): string {
    return formatNumber(value, decimals, this.texts.language());
  }

  /** "Leuven · 2.4 km". Below zero nobody knows how far it is. */
  place(name: string | undefined, kilometres: number | null | undefined): string {
    const isKnown = isDefined(kilometres) && kilometres >= 0;
    return joinFacts(name, isKnown && `${this.number(kilometres, 1)}\u00a0${this.texts.translate('jobdetail.km')}`);
  }

  /** 150 minutes are "150", 2.5 hours, or "2h30". Less than an hour is "30 min". */
  duration(minutes: number | null | undefined, format: DurationFormat = 'hourminutes'): string {
    if (!isDefined(minutes)) return '';
    if (format === 'minutes') return String(minutes);
    if (format === 'hour') return this.number(round(minutes / 60, 2), 2);
    if (minutes > 0 && minutes < 60) return `${minutes}\u00a0min`;
    const rest = minutes % 60;
    const hours = `${Math.floor(minutes / 60)}${this.texts.translate('hoursshort')}`;
    return rest ? hours + String(rest).padStart(2, '0') : hours;
  }

  /** The text "….one" or "….other" of a key, whichever the language takes for this many. */
  count(key: string, count: number, params?: Record<string, unknown>): string {
    const form = plurals(this.texts.language()).select(count) === 'one' ? 'one' : 'other';
    return this.texts.translate(`${key}.${form}`, { count: this.number(count, 2), ...params });
  }

  /** "BE" is "Belgium". */
  country(code: string): string {
    return nameCountry(code, this.texts.language());
  }

  /** "Ann, Ben and Cleo" */
  names(names: readonly string[]): string {
    return formatNameList(names, this.texts.language());
  }
}

function isDate(value: DateValue | null | undefined): value is DateValue {
  return isDefined(value) && !Number.isNaN(parseApiDate(value).getTime());
}
