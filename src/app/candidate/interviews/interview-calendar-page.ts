import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '../../core/common/candidate-routes';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { BasePage } from '../../core/pages/base-page';
import { Button } from '../../design-system/button/button';
import { SkeletonText } from '../../design-system/skeleton/skeleton-text';
import { PageHeader } from '../../shared/frame/page-header/page-header';
import { groupByDay } from '../shared/group-by-day';
import type { InterviewSlot } from './appointment-service';
import { InterviewController } from './interview-controller';
import { MediumDatePipe } from './medium-date-pipe';

interface Input {
  readonly type?: string;
  readonly data?: { readonly jobId: number };
}

/** The times at which a candidate can have the interview for a job, day by day. */
@Component({
  selector: 'brx-interview-calendar',
  imports: [Button, IonContent, MediumDatePipe, PageHeader, SkeletonText, TranslatePipe],
  template: `
    <brx-page-header [heading]="'interview.calendar.title' | translate" (goBack)="goBack()" />
    <ion-content>
      <main>
        <p class="soft">{{ 'interview.calendar.text' | translate }}</p>
        @if (loading()) {
          <div class="card"><bxs-skeleton-text [lines]="4" width="100%" lineGap="12px" /></div>
        } @else {
          @for (day of openSlots(); track day.at) {
            <h2>{{ day.at | mediumDate }}</h2>
            <div class="slots">
              @for (slot of day.slots; track slot.id) {
                <bxs-button class="outline" [disabled]="isBooking()" (click)="book(slot)">
                  {{ slot.time }}
                </bxs-button>
              }
            </div>
          } @empty {
            <section class="card message">
              <p>{{ 'interview.calendar.none' | translate }}</p>
              <bxs-button class="outline" (click)="goRoot()">{{ 'later.home' | translate }}</bxs-button>
            </section>
          }
        }
      </main>
    </ion-content>
  `,
  styleUrl: '../../shared/screen/_screen.scss',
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
  private readonly alertService = inject(BrxAlertService);

  private readonly input = this.brxRouter.getCurrentState<Input>();
  readonly jobId = this.input?.type === 'job' ? this.input.data?.jobId : undefined;

  private readonly slots = signal<readonly InterviewSlot[]>([]);
  readonly openSlots = computed(() => groupByDay(this.slots().map((slot) => ({ ...slot, time: toTime(slot) }))));
  readonly isBooking = signal(false);

  protected override async brxGetData(): Promise<void> {
    if (!this.jobId) return this.goRoot();
    this.slots.set(await this.ctrl.getOpenSlots(this.jobId));
    console.log('InterviewCalendarComponent.prepareSlots', this.openSlots());
  }

  async book(slot: InterviewSlot): Promise<void> {
    if (!this.jobId) return;
    this.isBooking.set(true);
    const { approved, interview } = await this.ctrl.bookTimeSlot(slot.id, this.jobId);
    this.isBooking.set(false);
    if (approved) {
      await this.ctrl.openConfirmationScreen(interview ?? slot);
      return;
    }
    await this.alertService.alertOk(this._('interview.calendar.slotAlreadyTaken'));
    this.slots.set([]);
    await this.ionViewWillEnter();
  }
}

/** "9:05" */
function toTime({ start }: InterviewSlot): string {
  return `${Math.floor(start / 60)}:${String(start % 60).padStart(2, '0')}`;
}
