import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { isSameDay, isSameISOWeek, startOfDay, startOfToday } from 'date-fns';
import { firstRows, ListEnd } from '#shared/frame/list-end';
import { Days } from '#shared/work/days/days';
import type { VacanciesCandidateVacancy } from '../cards/vacancies-candidate-vacancy';
import { VacanciesCandidateCalendarFacadeService } from '../facades/vacancies-candidate-calendar-facade-service';
import { VacanciesCandidateCarouselFacadeService } from '../facades/vacancies-candidate-carousel-facade-service';
import { VacanciesCandidateNoVacancies } from '../no-vacancies/vacancies-candidate-no-vacancies';
import { chooseDay } from './choose-day';
import { VacanciesCandidateCalendarItem } from './vacancies-candidate-calendar-item';

/** The invites of a week, day by day. */
@Component({
  selector: 'brx-vacancies-candidate-calendar',
  imports: [Days, ListEnd, VacanciesCandidateCalendarItem, VacanciesCandidateNoVacancies],
  template: `
    <brx-days
      [day]="selectedDate()"
      [marks]="marks()"
      [min]="today"
      [loading]="!failed() && !facade.isWeekLoaded()"
      [failed]="failed() && !facade.isWeekLoaded()"
      [isEmpty]="hasOtherJobs() && !filteredVacancies().length"
      (dayChange)="chooseDay($event)"
      (weekChange)="changeWeek($event)"
      (retry)="unloadedWeek.emit()"
    >
      @if (allVacancies().length) {
        <div class="rows">
          @for (vacancy of filteredVacancies().slice(0, shownRows()); track vacancy.id) {
            <brx-vacancies-candidate-calendar-item
              [vacancy]="vacancy"
              (onFollowCustomer)="onFollowCustomer.emit($event)"
              (onUnfollowCustomer)="onUnfollowCustomer.emit($event)"
              (onDeclineVacancy)="onNotInterested.emit($event)"
            />
          }
        </div>
        <brx-list-end [(shown)]="shownRows" [of]="filteredVacancies().length" />
      } @else {
        <brx-vacancies-candidate-no-vacancies />
      }
    </brx-days>
  `,
  styles: `
    :host {
      display: block;
      min-width: 0;
    }
  `,
})
export class VacanciesCandidateCalendar {
  protected readonly facade = inject(VacanciesCandidateCalendarFacadeService);
  private readonly carousel = inject(VacanciesCandidateCarouselFacadeService);

  /** A day of the week on show. */
  readonly initialDate = input.required<Date>();
  readonly failed = input(false);
  /** The week on show has yet to be loaded. */
  readonly unloadedWeek = output();
  readonly onFollowCustomer = output<number>();
  readonly onUnfollowCustomer = output<number>();
  readonly onNotInterested = output<VacanciesCandidateVacancy>();

  protected readonly today = startOfToday();
  protected readonly allVacancies = this.facade.calendarVacancies$;
  /** On other days, or in other weeks. Else an empty end of the week would read as "no jobs at all". */
  protected readonly hasOtherJobs = computed(
    () => this.allVacancies().length + this.carousel.carouselVacancies$().length > 0,
  );
  private readonly daysToMark = computed(() => {
    const days = this.allVacancies().flatMap(({ schedule }) => schedule?.days ?? []);
    return [...new Set(days.map(({ at }) => startOfDay(at).getTime()))].map((day) => new Date(day));
  });
  protected readonly marks = computed(() => this.daysToMark().map((date) => ({ date, color: 'var(--accent)' })));
  protected readonly selectedDate = computed(() =>
    chooseDay(this.facade.selectedDate(), this.initialDate(), this.daysToMark()),
  );
  protected readonly filteredVacancies = computed(() =>
    this.allVacancies().filter(({ schedule }) => schedule?.days.some(({ at }) => isSameDay(at, this.selectedDate()))),
  );
  private readonly shownDay = computed(() => startOfDay(this.selectedDate()).getTime());
  protected readonly shownRows = linkedSignal({ source: this.shownDay, computation: () => firstRows });

  protected chooseDay(day: Date): void {
    this.facade.setSelectedDate(day);
    if (!isSameISOWeek(day, this.initialDate())) this.changeWeek(day);
  }

  protected changeWeek(day: Date): void {
    this.facade.changeWeek(day);
    this.unloadedWeek.emit();
  }
}
