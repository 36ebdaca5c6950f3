import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../../design-system/button/button';
import { Icon } from '../../../design-system/icon/icon';
import { AmountPipe } from '../../formats/amount-pipe';
import { CallNumberService } from '../../phone/call-number-service';

/** What a customer can do with a candidate. The screen says what, and does it. */
@Component({
  selector: 'brx-candidate-actions',
  imports: [AmountPipe, Button, Icon, TranslatePipe],
  template: `
    @if (canCall()) {
      <bxs-button class="small" (click)="openContactActionSheet()">
        <bxs-icon name="phone" /> {{ 'JobManage.call' | translate }}
      </bxs-button>
    }
    @if (showChatOptions()) {
      <bxs-button id="btnchat" class="small" (click)="openChatWindow()">
        <bxs-icon name="comment" /> {{ 'JobManage.chat' | translate }}
      </bxs-button>
    }
    @if (showCodes()) {
      <bxs-button id="btnshowcodes" class="small outline" (click)="clickCodes()">
        <bxs-icon name="circle-info" /> {{ 'candidateactions.codes' | translate }}
      </bxs-button>
    }
    @if (showMeetingActions()) {
      <bxs-button id="btnmeetingedit" class="small outline" (click)="cancelMeetingActionSheet()">
        <bxs-icon name="pen-to-square" /> {{ 'candidateactions.interview' | translate }}
      </bxs-button>
    }
    @if (canEdit()) {
      <bxs-button id="btnedit" class="small outline" (click)="editShiftActionSheet()">
        <bxs-icon name="pen" /> {{ 'tk.edit' | translate }}
      </bxs-button>
    }
    @if (gross()) {
      <p>{{ 'candidateactions.gross' | translate }}: {{ gross() | amount }}</p>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      align-items: center;
      justify-content: center;
    }

    p {
      flex-basis: 100%;
      margin: 0;
      color: var(--ink-soft);
      text-align: center;
    }
  `,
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
