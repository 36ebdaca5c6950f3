import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { SharedCandidateFreelanceInvoiceService } from '#domain/finance/shared-candidate-freelance-invoice-service';
import { DocumentActions } from '#shared/documents/document-actions';
import { PdfViewer } from '#shared/documents/pdf-viewer';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateFreelanceInvoiceItem } from './candidate-freelance-invoice-item';
import {
  type CandidateFreelanceInvoice,
  CandidateFreelanceInvoiceService,
} from './candidate-freelance-invoice-service';
import { toFileName } from './invoice-file-name';

/** In percent. */
const zoomLevels = { minimum: 30, start: 70, maximum: 150, step: 10 };
/** Pixels of a page at 100 percent. */
const pageWidth = 794;

/** One invoice as a document, to read and to pass on. */
@Component({
  selector: 'brx-candidate-freelance-invoice-detail',
  imports: [Button, CandidateFreelanceInvoiceItem, DocumentActions, Icon, PdfViewer, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.invoice' | translate">
      @if (invoice(); as one) {
        <div class="rows"><brx-candidate-freelance-invoice-item still [invoice]="one" /></div>
      }
      @if (enableZoomFunctionality) {
        <div class="zoom" role="group" [attr.aria-label]="'tk.candidateinvoices.zoom' | translate">
          <bxs-button
            secondary
            icon-only
            [aria-label]="'tk.candidateinvoices.zoom.out' | translate"
            [disabled]="zoomLevel() <= levels.minimum"
            (click)="zoomBy(-levels.step)"
          >
            <bxs-icon name="minus" />
          </bxs-button>
          <output>{{ zoomLevel() }}&nbsp;%</output>
          <bxs-button
            secondary
            icon-only
            [aria-label]="'tk.candidateinvoices.zoom.in' | translate"
            [disabled]="zoomLevel() >= levels.maximum"
            (click)="zoomBy(levels.step)"
          >
            <bxs-icon name="plus" />
          </bxs-button>
        </div>
      }
      @if (file(); as document) {
        <brx-pdf-viewer
          [attr.aria-label]="'tk.invoice' | translate"
          [src]="document"
          [zoom]="enableZoomFunctionality ? zoomLevel() : 'page-width'"
          (failed)="failure.set($event)"
        />
      }
      <brx-document-actions footer [file]="file()" [fileName]="fileName()" [title]="title()" />
    </brx-screen>
  `,
  styles: `
    .zoom {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: center;
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class CandidateFreelanceInvoiceDetailPage extends BasePage {
  readonly screenName = 'candidate-freelance-invoice-details';
  override readonly route = CandidateRoutes.invoiceDetails;
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly documents = inject(SharedCandidateFreelanceInvoiceService);
  private readonly service = inject(CandidateFreelanceInvoiceService);
  private readonly formats = inject(Formats);
  private readonly invoiceId = inputOf(CandidateRoutes.invoiceDetails)!.id;

  protected readonly enableZoomFunctionality = inject(BrxPlatformService).isBrowser();
  protected readonly levels = zoomLevels;
  /** On narrow windows the page fits at first. */
  protected readonly zoomLevel = signal(
    Math.min(zoomLevels.start, Math.floor((innerWidth / pageWidth) * 10) * 10 || zoomLevels.minimum),
  );
  protected readonly invoice = signal<CandidateFreelanceInvoice | undefined>(undefined);
  protected readonly file = signal<Blob | undefined>(undefined);
  protected readonly fileName = computed(() =>
    toFileName([this._('tk.brellix'), this._('tk.invoice'), this.invoice()?.invoiceNumber], 'pdf'),
  );

  protected readonly title = computed(() => {
    const { invoiceNumber = '', amount } = this.invoice() ?? {};
    return [this._('tk.brellix'), `${this._('tk.invoice')} ${invoiceNumber}`, this.formats.amount(amount)].join(' - ');
  });

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [invoice, file] = await Promise.all([
      firstValueFrom(this.service.getCandidateFreelanceInvoiceById(this.invoiceId), { defaultValue: null }),
      firstValueFrom(this.documents.downloadInvoiceDocument(this.activeUser.id, this.invoiceId)),
    ]);
    if (!invoice) throw new Refusal([{ message: this._('tk.candidateinvoices.gone') }]);
    this.invoice.set(invoice);
    this.file.set(file);
  }

  protected zoomBy(change: number): void {
    const { minimum, maximum } = zoomLevels;
    this.zoomLevel.update((level) => Math.min(Math.max(level + change, minimum), maximum));
  }
}
