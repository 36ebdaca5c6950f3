import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Door, inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { toTimeOfDay } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { groupByDay } from '../shared/group-by-day';
import type { InterviewSlot } from './appointment-service';
import { InterviewController } from './interview-controller';

const place = new Door<{ readonly jobId: number }>(`${CandidateRoutes.interviewcalendar}?jobId`);

/** The times at which a candidate can have the interview for a job, day by day. */
@Component({
  selector: 'brx-interview-calendar',
  imports: [Button, DateFormatPipe, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'interview.calendar.title' | translate">
      <p class="soft">{{ 'interview.calendar.text' | translate }}</p>
      @for (day of openSlots(); track day.at) {
        <h2>{{ day.at | df: 'long' }}</h2>
        <div class="slots">
          @for (slot of day.slots; track slot.id) {
            <bxs-button class="outline" [loading]="booking()" (click)="book(slot)">{{ slot.time }}</bxs-button>
          }
        </div>
      } @empty {
        <section class="card message">
          <p>{{ 'interview.calendar.none' | translate }}</p>
          <bxs-button class="outline" (click)="goRoot()">{{ 'navigation.home' | translate }}</bxs-button>
        </section>
      }
    </brx-screen>
  `,
  styles: `
    .slots {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(6rem, 1fr));
      gap: var(--space-2);
    }
  `,
})
export class InterviewCalendarPage extends BasePage {
  readonly screenName = 'InterviewCalendar';
  override readonly route = CandidateRoutes.interviewcalendar;
  override readonly ctrl = inject(InterviewController);

  readonly jobId = inputOf(place)?.jobId;
  private readonly slots = signal<readonly InterviewSlot[]>([]);
  readonly openSlots = computed(() =>
    groupByDay(this.slots().map((slot) => ({ ...slot, time: toTimeOfDay(slot.start) }))),
  );
  readonly booking = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.jobId) return this.backToOpener();
    this.slots.set(await this.ctrl.getOpenSlots(this.jobId));
  }

  async book(slot: InterviewSlot): Promise<void> {
    const { jobId } = this;
    if (!jobId) return;
    await this.booking.run(
      () => this.ctrl.bookTimeSlot(slot.id, jobId),
      (interview) => this.ctrl.openConfirmationScreen(interview ?? slot),
    );
  }
}
