import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiWeekPlanning } from '#api/core/models/blanket-work';
import { addDays } from '#core/common/dates/dates';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { Row } from '#design-system/row/row';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { WeeklyBlanketPlanningNavManager } from './weekly-blanket-planning-nav-manager';

/** The week as the candidate gets it. Then the next contract, if there is one. */
@Component({
  selector: 'brx-submit-weekly-blanket-planning-result',
  imports: [Button, DateFormatPipe, Picture, Row, ScreenFrame, ShiftHoursComponent, TranslatePipe],
  template: `
    <brx-screen [page]="this" [back]="false" [heading]="'tk.shareWeeklyPlanning.pageTitle' | translate">
      <section class="card message">
        <bxs-picture path="assets/images/img-contract.svg" />
        <h2>{{ 'tk.shareWeeklyPlanning.shared.title' | translate }}</h2>
        <p>{{ 'tk.shareWeeklyPlanning.shared.message' | translate: { candidateName: candidateName() } }}</p>
      </section>
      @if (days().length) {
        <div class="rows">
          @for (day of days(); track day.at) {
            <bxs-row still [name]="day.at | df: 'long'"><brx-shifthours [shift]="day" /></bxs-row>
          }
        </div>
      } @else {
        <p class="soft">{{ 'tk.shareWeeklyPlanning.dayOff' | translate }}</p>
      }
      <bxs-button footer expand="block" [class]="hasMore ? 'outline secondary' : ''" (click)="finishFlow()">
        {{ (hasMore ? 'tk.shareWeeklyPlanning.continueLaterButton.label' : 'tk.ok') | translate }}
      </bxs-button>
      @if (hasMore) {
        <bxs-button footer expand="block" (click)="continuePlanning()">
          {{ 'tk.shareWeeklyPlanning.continuePlanningButton.label' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class SubmitWeeklyBlanketPlanningResultComponent extends BasePage {
  override readonly screenName = 'submit-weekly-blanket-planning-result';
  readonly candidateName = input.required<string>();
  /** The plan that was sent. */
  readonly data = input.required<Partial<ApiWeekPlanning>>();
  private readonly navManager = inject(WeeklyBlanketPlanningNavManager);

  protected readonly hasMore = this.navManager.hasMore();
  protected readonly days = computed(() =>
    weekDaysFromMonday.flatMap((name, distance) => {
      const parts = this.data()[name]?.parts;
      return parts ? [{ at: addDays(this.navManager.monday, distance), parts }] : [];
    }),
  );

  protected continuePlanning(): void {
    void this.navManager.showCandidates();
  }

  protected finishFlow(): void {
    void (this.hasMore ? this.navManager.partialFlow() : this.navManager.completeFlow());
  }

  override goBack(): void {
    this.finishFlow();
  }
}
