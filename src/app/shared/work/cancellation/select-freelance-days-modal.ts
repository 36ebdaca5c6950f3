import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { DaysToCancel, type CancellableDay } from './days-to-cancel';

/** Which days of a freelance contract somebody cancels. Gives their numbers; nothing if people go back. */
@Component({
  selector: 'brx-select-freelance-days',
  imports: [Button, DaysToCancel, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.cancelEmploymentShifts.title' | translate">
      <brx-days-to-cancel [work]="subfunctionname" [days]="days" [(chosen)]="chosen" />
      <bxs-button footer class="danger" expand="block" [disabled]="!chosen().length" (click)="cancelShifts()">
        {{ 'JobManage.CancelEmploymentShifts.cancelaction' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SelectFreelanceDaysModal extends BasePage {
  override readonly screenName = 'select-freelance-days';
  private readonly modalService = inject(BrxModalService);
  private readonly params = inject(ModalParams);

  protected readonly subfunctionname = this.params.get<string>('subfunctionname');
  protected readonly days = this.params.get<readonly CancellableDay[]>('days');
  /** All at first, unless some are meant. */
  protected readonly chosen = signal(
    (this.params.data['chosen'] as readonly number[] | undefined) ?? this.days.map(({ id }) => id),
  );

  protected cancelShifts(): Promise<boolean> {
    return this.modalService.dismiss([...this.chosen()]);
  }
}
