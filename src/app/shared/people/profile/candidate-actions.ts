import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CallNumberService } from '#shared/phone/call-number-service';

/** What a customer can do with a candidate. The screen says what, and does it. */
@Component({
  selector: 'brx-candidate-actions',
  imports: [AmountPipe, ColonPipe, Icon, TranslatePipe],
  template: `
    @if (canCall()) {
      <button type="button" (click)="openContactActionSheet()">
        <bxs-icon name="phone" /> {{ 'JobManage.call' | translate }}
      </button>
    }
    @if (showChatOptions()) {
      <button id="btnchat" type="button" (click)="openChatWindow()">
        <bxs-icon name="comment" /> {{ 'JobManage.chat' | translate }}
      </button>
    }
    @if (showCodes()) {
      <button id="btnshowcodes" type="button" (click)="clickCodes()">
        <bxs-icon name="circle-info" /> {{ 'candidateactions.codes' | translate }}
        @if (gross()) {
          <span>{{ gross() | amount }}</span>
        }
      </button>
    }
    @if (showMeetingActions()) {
      <button id="btnmeetingedit" type="button" (click)="cancelMeetingActionSheet()">
        <bxs-icon name="calendar-clock" /> {{ 'candidateactions.interview' | translate }}
      </button>
    }
    @if (canEdit()) {
      <button id="btnedit" type="button" (click)="editShiftActionSheet()">
        <bxs-icon name="pen" /> {{ 'tk.edit' | translate }}
      </button>
    }
    @if (gross() && !showCodes()) {
      <p>{{ 'candidateactions.codes' | translate | colon: (gross() | amount) }}</p>
    }
  `,
  styleUrl: './candidate-actions.scss',
})
export class CandidateActions {
  private readonly callNumberService = inject(CallNumberService);

  readonly canCall = input(false, { transform: booleanAttribute });
  readonly showChatOptions = input(false, { transform: booleanAttribute });
  readonly showCodes = input(false, { transform: booleanAttribute });
  readonly showMeetingActions = input(false, { transform: booleanAttribute });
  readonly canEdit = input(false, { transform: booleanAttribute });
  readonly phone = input<string>();
  /** For the chosen shifts. */
  readonly gross = input<number>();

  readonly onOpenContactClicked = output();
  readonly onOpenChatClicked = output();
  readonly onCodesClicked = output();
  readonly onMeetingActionsClicked = output();
  readonly onEditClicked = output();

  openContactActionSheet(): void {
    this.onOpenContactClicked.emit();
  }

  openChatWindow(): void {
    this.onOpenChatClicked.emit();
  }

  clickCodes(): void {
    this.onCodesClicked.emit();
  }

  cancelMeetingActionSheet(): void {
    this.onMeetingActionsClicked.emit();
  }

  editShiftActionSheet(): void {
    this.onEditClicked.emit();
  }

  callNumber(phone = this.phone() ?? ''): Promise<void> {
    return this.callNumberService.callNumber(phone);
  }
}
