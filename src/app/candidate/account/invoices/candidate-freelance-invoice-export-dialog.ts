import { Component, inject, type OnInit, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { format } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { Loader } from '#design-system/loader/loader';
import { SharedCandidateFreelanceInvoiceService } from '#domain/finance/shared-candidate-freelance-invoice-service';
import { BaseModal } from '#shared/dialogs/base-modal';
import { DocumentActions } from '#shared/documents/document-actions';
import { downloadBlob } from '#shared/documents/upload/files';
import { CountPipe } from '#shared/formats/count-pipe';
import { toFileName } from './invoice-file-name';

/** Has several invoices put into one file, and hands it over. */
@Component({
  selector: 'brx-candidate-freelance-invoice-export-dialog',
  imports: [Button, CountPipe, DocumentActions, Label, Loader, TranslatePipe],
  template: `
    <h2>{{ 'tk.candidateinvoices.export.dialog.quantity' | count: invoiceIds.length }}</h2>
    <div role="status">
      @if (failed()) {
        <bxs-label icon="circle-exclamation" status="danger">{{ 'error.unknown' | translate }}</bxs-label>
      } @else if (file()) {
        <bxs-label icon="circle-check" status="success">
          {{ 'tk.candidateinvoices.export.dialog.loaded' | translate }}
        </bxs-label>
      } @else {
        <bxs-loader /> {{ 'tk.candidateinvoices.export.dialog.loading' | translate }}
      }
    </div>
    @if (failed()) {
      <bxs-button expand="block" (click)="read()">{{ 'tk.tryagain' | translate }}</bxs-button>
    } @else {
      <brx-document-actions type="application/zip" [file]="file()" [fileName]="fileName" [title]="title" />
    }
    <bxs-button class="outline secondary" expand="block" (click)="dismiss(!!file())">
      {{ 'tk.close' | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }

    h2 {
      margin: 0;
    }
  `,
})
export class CandidateFreelanceInvoiceExportDialog extends BaseModal implements OnInit {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly invoices = inject(SharedCandidateFreelanceInvoiceService);
  private readonly texts = inject(AppTranslateService);

  protected readonly invoiceIds = this.modalParams.get<readonly number[]>('invoiceIds');
  protected readonly fileName = toFileName(
    [
      this.texts.translate('tk.brellix'),
      this.texts.translate('account.invoices'),
      format(new Date(), 'ddMMyyyyHHmmss'),
    ],
    'zip',
  );
  protected readonly title = [
    this.texts.translate('tk.brellix'),
    `${this.texts.translate('account.invoices')} (${this.invoiceIds.length})`,
  ].join(' - ');
  protected readonly file = signal<Blob | undefined>(undefined);
  protected readonly failed = signal(false);

  ngOnInit(): void {
    void this.read();
  }

  protected async read(): Promise<void> {
    this.failed.set(false);
    try {
      const { zipPath } = await firstValueFrom(this.invoices.downloadBulkInvoices(this.activeUser.id, this.invoiceIds));
      this.file.set(await downloadBlob(zipPath));
    } catch (error) {
      console.error('Exporting invoices', error);
      this.failed.set(true);
    }
  }
}
