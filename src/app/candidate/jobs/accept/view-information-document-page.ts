import { Component, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { CandJobService, type InformationDocument } from '#domain/jobs/cand-job-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobDetailController } from '../detail/job-detail-controller';
import { ContinueButton } from './continue-button';
import { DocumentToRead } from './document-to-read';

/** The job sheet, which has to be read before the job is accepted. */
@Component({
  selector: 'brx-view-information-document',
  imports: [ContinueButton, DocumentToRead, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.acceptoffer' | translate">
      <h2>{{ 'infodocument.jobsheet.title' | translate }}</h2>
      <p>{{ 'viewinfodocument.jobsheet.description' | translate }}</p>
      @if (infoDoc(); as document) {
        <brx-document-to-read
          [src]="document.url"
          [label]="'infodocument.jobsheet.title' | translate"
          (left)="left.set($event)"
          (failed)="leave()"
        />
      }
      <brx-continue-button id="continue" footer [left]="left()" (click)="continue()" />
    </brx-screen>
  `,
})
export class ViewInformationDocumentPage extends BasePage {
  override readonly screenName = 'view-information-document';
  override readonly route = CandidateRoutes.viewinformationdoc;
  override readonly ctrl = inject(JobDetailController);
  private readonly alerts = inject(BrxAlertService);
  private readonly candJobService = inject(CandJobService);

  /** In a dialog, whose it is and where it leads. */
  readonly customerId = input<number>();
  readonly subfunctionId = input<number>();
  readonly next = input<(document: InformationDocument) => unknown>();

  private readonly pending = inputOf(CandidateRoutes.viewinformationdoc);
  protected readonly infoDoc = signal<InformationDocument | undefined>(undefined);
  protected readonly left = signal<number | undefined>(undefined);

  protected override async brxGetData(): Promise<void> {
    const customerId = this.customerId() ?? this.pending?.job.customerid;
    const subfunctionId = this.subfunctionId() ?? this.pending?.job.subfunction;
    if (!customerId || !subfunctionId) return this.backToOpener();
    if (this.loaded()) return;
    this.infoDoc.set(succeed(await this.candJobService.getInformationDocument(customerId, subfunctionId)).result);
  }

  protected continue(): void {
    const infoDoc = this.infoDoc();
    if (!infoDoc || this.left() !== 0) return;
    const next = this.next();
    if (next) next(infoDoc);
    else void this.ctrl.navManager.candidate.goToAcceptInfoDoc({ ...this.pending!, infoDoc });
  }

  protected async leave(): Promise<void> {
    await this.alerts.alertOk(this._('viewinfodocument.jobsheet.loaderror'));
    await this.goBack();
  }
}
