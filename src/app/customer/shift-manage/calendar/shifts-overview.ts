import { computed, inject, Injectable, signal } from '@angular/core';
import { isSameMonth } from 'date-fns';
import { dateTimeToDateString, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { succeed } from '#core/transport/refusal';
import type { CalendarMark } from '#design-system/calendar/calendar';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { FreelanceCalendar } from './freelance-calendar';
import type { FreelanceCardData, FreelanceContractInfo } from './freelance-cards';

const marks = {
  C: { shape: 'bar', color: 'var(--danger)', label: 'shiftManage.mark.cancelled' },
  P: { shape: 'ring', color: 'var(--warning)', label: 'shiftManage.mark.pending' },
  S: { shape: 'ring', color: 'var(--warning)', label: 'shiftManage.mark.searching' },
  A: { shape: 'dot', color: 'var(--success)', label: 'shiftManage.mark.accepted' },
} as const;
type Letter = keyof typeof marks;
/** What needs the customer most comes first. */
const urgency = Object.keys(marks) as Letter[];

/** How the days of the months stand that somebody has seen. */
@Injectable()
export class ShiftsOverview {
  private readonly custJobService = inject(CustJobService);
  private readonly freelanceCalendar = inject(FreelanceCalendar);
  private readonly texts = inject(AppTranslateService);

  /** By day, as "yyyy-MM-dd". */
  private readonly shiftsOverview = signal<ReadonlyMap<string, Letter>>(new Map());

  readonly marks = computed(() => {
    const letters = new Map(this.shiftsOverview());
    for (const [day, cards] of this.freelanceCalendar.fixedFreelanceVacanciesByDate()) {
      const both = [letters.get(day), determineColorForDate(cards)];
      const letter = urgency.find((one) => both.includes(one));
      if (letter) letters.set(day, letter);
    }
    return [...letters].map(([day, letter]): CalendarMark => {
      const mark = marks[letter];
      return { ...mark, date: parseApiDate(day), label: this.texts.translate(mark.label) };
    });
  });

  /** January is month 0. */
  async getShiftsOverview(year: number, month: number): Promise<void> {
    const { shifts = [] } = succeed(await this.custJobService.getShiftsOverview(year, month));
    this.shiftsOverview.update((known) => {
      // A day can have lost its mark since.
      const days = new Map([...known].filter(([day]) => !isSameMonth(parseApiDate(day), new Date(year, month))));
      for (const { date, status } of shifts) {
        const letter = status === 'V' ? 'A' : urgency.find((one) => one === status);
        if (letter) days.set(dateTimeToDateString(date), letter);
      }
      return days;
    });
  }
}

const calledOff = ['Revoked', 'Declined', 'Expired'];

const isCalledOff = ({ status, contractDayStatus }: FreelanceContractInfo) =>
  calledOff.includes(status) || contractDayStatus === 'NotWorked';

/** Somebody doesn't come, and nobody else in their place. */
function lacksPeople({ contractInfo, numberOfPeople }: FreelanceCardData): boolean {
  const coming = contractInfo.filter((one) => one.status === 'Accepted' && !isCalledOff(one));
  return contractInfo.some(isCalledOff) && coming.length < (numberOfPeople || 1);
}

/** How a day of freelance work stands. No mark where nobody comes and nobody is looked for. */
export function determineColorForDate(cards: readonly FreelanceCardData[]): Letter | undefined {
  const contracts = cards.flatMap(({ contractInfo }) => contractInfo);
  const has = (wanted: string) => contracts.some(({ status }) => status === wanted);
  if (cards.some(lacksPeople)) return 'C';
  if (has('Offered')) return 'P';
  if (cards.some((card) => card.currentAccepted + card.currentOffered > card.numberOfPeople)) return 'S';
  if (has('Accepted')) return 'A';
  return cards.some(({ day, isGivenUp }) => !isGivenUp && !isPastDay(day.at)) ? 'S' : undefined;
}
