import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { StarRating } from '#design-system/star-rating/star-rating';
import type { ShiftCalendarCandidate, ShiftCalendarEntry } from '#domain/jobs/shift-calendar';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CalendarPersonRow, type PersonState } from '../calendar/person-row';
import { ShiftManageController } from '../shift-manage-controller';
import { ProlongDimonaHoursModal } from './prolong-dimona-hours-modal';

const fixedEnd: PersonState = { text: 'shiftManage.newEnd.fixed', icon: 'circle-info', status: 'default' };

/** Who of several people works longer. */
@Component({
  selector: 'brx-prolong-dimona-hours-candidates',
  imports: [CalendarPersonRow, ScreenFrame, StarRating, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.customershiftdetail.prolongdimonadetail.title' | translate">
      <p>{{ 'shiftManage.newEnd.who' | translate }}</p>
      <div class="rows">
        @for (person of job.candidates; track person.negotiation) {
          <brx-calendar-person
            [name]="ctrl.nameOf(person)"
            [picture]="person.candpicttinyurl"
            [type]="person.type"
            [state]="person.canExtend ? undefined : fixedEnd"
            [still]="!person.canExtend"
            (open)="goToDimonaHours(person)"
          >
            @if (person.totalscore > 1) {
              <tbx-star-rating size="small" [rating]="person.totalscore" />
            } @else {
              <span>{{ 'jobmanage.noRating' | translate }}</span>
            }
          </brx-calendar-person>
        }
      </div>
    </brx-screen>
  `,
})
export class ProlongDimonaHoursCandidatesModal extends BasePage {
  override readonly screenName = 'prolong-dimona-hours-candidates';
  override readonly ctrl = inject(ShiftManageController);
  private readonly modalService = inject(BrxModalService);

  protected readonly job = inject(ModalParams).get<ShiftCalendarEntry>('job');
  protected readonly fixedEnd = fixedEnd;

  protected async goToDimonaHours(candidate: ShiftCalendarCandidate): Promise<void> {
    const job = { ...this.job, candidates: [candidate] };
    const result = await this.modalService.modal<{ readonly type: string }>(ProlongDimonaHoursModal, { job });
    if (result?.type === 'success') await this.modalService.dismiss(result);
  }

  override goBack(): Promise<boolean> {
    return this.modalService.dismiss();
  }
}
