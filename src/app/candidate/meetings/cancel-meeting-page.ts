import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Door, inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { Textarea } from '#design-system/textarea/textarea';
import { CandJobService } from '#domain/jobs/cand-job-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateMeetingController } from '../shared/candidate-meeting-controller';

const place = new Door<{ readonly meetingId: number }>(`${CandidateRoutes.meetingcancel}?meetingId`);

/** Why the candidate can't come to an interview. */
@Component({
  selector: 'brx-cancel-meeting',
  imports: [Button, FormRadioGroupComponent, ReactiveFormsModule, ScreenFrame, Textarea, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'meeting.declinemeetingtitle' | translate">
      <section class="card">
        <tbx-form-radio-group [config]="choices()" (checkedChange)="reason.set($event ?? undefined)" />
      </section>
      <bxs-textarea
        required
        [label]="'jobdetail.remarks' | translate"
        [charLimit]="255"
        [rows]="3"
        [formControl]="remarks"
      />
      <bxs-button footer expand="block" [disabled]="!isComplete()" [loading]="sending()" (click)="send()">
        {{ 'jobdetail.send' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CancelMeetingPage extends BasePage {
  readonly screenName = 'Meeting-cancel';
  override readonly route = CandidateRoutes.meetingcancel;
  override readonly ctrl = inject(CandidateMeetingController);
  private readonly jobs = inject(CandJobService);

  private readonly id = inputOf(place)?.meetingId;
  private readonly reasons = signal<readonly string[]>([]);
  protected readonly reason = signal<string | undefined>(undefined);
  protected readonly remarks = new FormControl('', { nonNullable: true });
  private readonly text = toSignal(this.remarks.valueChanges, { initialValue: '' });
  protected readonly sending = action();

  protected readonly choices = computed(() => ({
    label: this._('jobdetail.reason'),
    required: true,
    name: 'reason',
    options: this.reasons().map((reason) => ({ value: reason, label: reason })),
  }));
  protected readonly isComplete = computed(() => !!this.reason() && !!this.text().trim());

  protected override async brxGetData(): Promise<void> {
    if (!this.id) return this.backToOpener();
    if (this.loaded()) return;
    this.reasons.set(succeed(await this.jobs.getToDoReasons('CDI')).reasons.map(({ name }) => name));
  }

  protected send(): Promise<void> {
    const reason = `${this.reason()}: ${this.text().trim()}`;
    return this.sending.run(
      () => this.ctrl.doAcceptDeclineMeeting(this.id!, 'D', reason, false),
      async () => {
        await this.goBack();
        await this.ctrl.showToast('meeting.declinecancelmeeting', true);
      },
    );
  }
}
