import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { CandidateCustomerSubfunctionService } from '#domain/customers/candidate-customer-subfunction-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CallNumberService } from '#shared/phone/call-number-service';
import { JobDetailController } from '../detail/job-detail-controller';
import { Withdrawals } from '../detail/withdrawals';
import { JobAcceptance } from './job-acceptance';

const declarations = [
  'acceptinfodocument.checkbox.onlyperformtasks',
  'acceptinfodocument.checkbox.understood',
  'tk.createsfx.dangerousunhealthyworkacceptoffer.checkbox',
];

/** What people declare about the job sheet that they have read. */
@Component({
  selector: 'brx-accept-information-document',
  imports: [Button, Checkbox, Icon, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.acceptoffer' | translate">
      <h2>{{ 'infodocument.jobsheet.title' | translate }}</h2>
      <p>{{ 'acceptinfodocument.jobsheet.description' | translate }}</p>
      @for (text of shown(); track text) {
        <bxs-checkbox
          required
          [text]="text | translate"
          [value]="ticked().includes(text)"
          (valueChanged)="tick(text, !!$event)"
        />
      }
      <p class="soft">{{ 'acceptinfodocument.jobsheet.questions' | translate }}</p>
      <p>
        <bxs-button class="text-only no-padding" (click)="calls.callNumberViaTranslationKey('supportPhone')">
          <bxs-icon name="phone" />
          {{ 'identityvalidation.failed.callbrellix' | translate }}
        </bxs-button>
      </p>
      <div footer class="answers">
        @if (canDecline) {
          <bxs-button class="text-only secondary" [loading]="answering()" (click)="decline()">
            {{ 'jobdetail.declineoffer' | translate }}
          </bxs-button>
        }
        <bxs-button [disabled]="ticked().length < shown().length" [loading]="answering()" (click)="accept()">
          {{ 'jobdetail.accept' | translate }}
        </bxs-button>
      </div>
    </brx-screen>
  `,
})
export class AcceptInformationDocumentPage extends BasePage {
  override readonly screenName = 'accept-information-document';
  override readonly route = CandidateRoutes.acceptinformationdoc;
  override readonly ctrl = inject(JobDetailController);
  private readonly acceptance = inject(JobAcceptance);
  protected readonly calls = inject(CallNumberService);
  private readonly subfunctionService = inject(CandidateCustomerSubfunctionService);
  private readonly withdrawals = inject(Withdrawals);

  /** In a dialog, which gives the answer to the opener. */
  readonly next = input<(action: 'Accept' | 'Decline') => unknown>();

  private readonly pending = inputOf(CandidateRoutes.acceptinformationdoc);
  /** A vacancy that nobody offered can't be declined here. */
  protected readonly canDecline = this.pending?.kind === undefined || this.pending.kind === 'offer';
  protected readonly isDangerousOrUnhealthy = signal(false);
  protected readonly shown = computed(() => (this.isDangerousOrUnhealthy() ? declarations : declarations.slice(0, 2)));
  protected readonly ticked = signal<readonly string[]>([]);
  protected readonly answering = action();

  protected override async brxGetData(): Promise<void> {
    if (this.next()) return;
    if (!this.pending) return this.backToOpener();
    const { customersubfunction } = this.pending.job;
    if (customersubfunction <= 0) return;
    const [work] = await firstValueFrom(this.subfunctionService.getCustomerSubfunctions([customersubfunction]));
    this.isDangerousOrUnhealthy.set(Boolean(work?.isDangerousOrUnhealthy));
  }

  protected tick(text: string, isTicked: boolean): void {
    this.ticked.update((texts) => [...texts.filter((one) => one !== text), ...(isTicked ? [text] : [])]);
  }

  protected accept(): unknown {
    const next = this.next();
    if (next) return next('Accept');
    const { infoDoc, ...pending } = this.pending!;
    return this.answering.run(
      () =>
        this.acceptance.accept({
          ...pending,
          acceptsDangerousOrUnhealthy: this.isDangerousOrUnhealthy(),
          signInformationDocument: { id: infoDoc.id, type: infoDoc.type },
        }),
      (next) => next?.(),
      this.acceptance.leadBack,
    );
  }

  protected decline(): unknown {
    const next = this.next();
    if (next) return next('Decline');
    const { job: chosen } = this.pending!;
    // All of the offer is declined, also the days that were left out.
    const whole = this.ctrl.jobDetails;
    const job = whole?.jobid === chosen.jobid ? whole : chosen;
    return this.answering.run(
      async () => ((await this.withdrawals.isSureToDecline(job)) ? this.ctrl.declineOffer(job) : undefined),
      (next) => next?.(),
    );
  }
}
