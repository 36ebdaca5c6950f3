import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { isPastDay } from '#core/common/dates/dates';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PaperSide } from '#candidate/account/papers/paper-side';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';

/** Proves that somebody has no criminal record. The backend knows until when it counts. */
@Component({
  selector: 'brx-candidate-certificate-of-good-conduct',
  imports: [Alert, Button, ColonPipe, DateFormatPipe, PaperSideUpload, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.goodconduct.certificate' | translate">
      @if (hasExpired()) {
        <bxs-alert type="warning">{{ 'legal.expired' | translate }}</bxs-alert>
      }
      <section class="card fields">
        <brx-paper-side-upload label="settings.upload.goodconduct.title" [side]="certificate" />
        @if (expiresAt(); as date) {
          <p>
            {{ 'settings.goodconduct.expirydate' | translate | colon }} <strong>{{ date | df: 'd MM yy' }}</strong>
          </p>
        }
      </section>
      <bxs-button
        footer
        expand="block"
        [hidden]="!certificate.isChanged()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="updateGoodConduct()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateCertificateOfGoodConductPage extends BasePage {
  readonly screenName = 'Candidate-certificate-of-good-conduct';
  override readonly route = CandidateRoutes.goodConduct;
  override readonly ctrl = inject(AccountCandidateController);

  protected readonly certificate = new PaperSide(100);
  protected readonly expiresAt = signal('');
  /** The date is that of the stored certificate and says nothing about a newly chosen one. */
  protected readonly hasExpired = computed(
    () => !!this.expiresAt() && isPastDay(this.expiresAt()) && !this.certificate.isChanged(),
  );
  protected readonly canSave = computed(() => this.certificate.isChanged() && this.certificate.isThere());
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    // A refusal tells that there is none yet.
    const { result } = await this.ctrl.goodConductService.get(this.ctrl.candidate.id);
    this.certificate.keep(result?.url);
    this.expiresAt.set(result?.expiresAt ?? '');
  }

  protected updateGoodConduct(): Promise<void> {
    return this.saving.run(
      async () => {
        const form = new FormData();
        form.set('candidateId', String(this.ctrl.candidate.id));
        form.set('goodConduct', (await this.certificate.file())!);
        succeed(await this.ctrl.goodConductService.save(form));
        await quietly(this.ctrl.getAdditionalCandidateInformation());
      },
      () => this.ctrl.saved(this),
    );
  }
}
