import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { iso3ToIso2 } from '#core/common/places/country-codes';
import { findIdCardType, MrzDocumentType } from '#core/common/identity/identity-documents';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { urlToFile } from '#shared/documents/upload/files';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { ScannedDocument } from '#shared/phone/document-scanner';
import { OcrScanService } from '#candidate/account/scan/ocr-scan-service';
import { getOcrValidator } from '#candidate/account/scan/ocr-validators';
import type { OcrIdentityData } from './identity-flow-result';
import { IdentityUploadPage } from './identity-upload-page';
import { OcrPreviewModal } from './ocr-preview-modal';

/** How to hold the document, then the scanner. */
@Component({
  selector: 'brx-ocr-instructions',
  imports: [Button, Icon, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.ocrinstructions' | translate">
      <h2>{{ 'register.scanning.title' | translate }}</h2>
      <section class="card">
        <bxs-icon [name]="documentType() === 'id' ? 'id-card' : 'book'" />
        <ol>
          @for (step of steps; track step) {
            <li>{{ 'register.' + (documentType() === 'id' ? 'idcard' : 'passport') + step | translate }}</li>
          }
        </ol>
      </section>
      <bxs-button footer expand="block" [loading]="scanning()" (click)="startScanning()">
        {{ 'tk.next' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    .card > bxs-icon {
      display: block;
      font-size: 72px;
      color: var(--accent);
      text-align: center;
    }

    ol {
      display: grid;
      gap: var(--space-3);
      padding-left: var(--space-5);
      margin: var(--space-4) 0 0;
    }
  `,
})
export class OcrInstructionsPage extends BasePage {
  readonly screenName = 'Ocr-instructions';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly flow = inject(Flow);
  private readonly alerts = inject(BrxAlertService);
  private readonly ocrScanService = inject(OcrScanService);

  readonly documentType = input<'id' | 'passport'>('id');
  readonly canUpload = input(true);
  protected readonly steps = ['.instruction.text1', '.instruction.text2', '.instruction.text3'];
  readonly scanning = action();

  startScanning(): Promise<void> {
    return this.scanning.run(
      () => this.scan(),
      (data) => data && this.flow.push(OcrPreviewModal, { documentType: this.documentType(), data }),
      (refusal) => this.offerUpload(refusal),
    );
  }

  private async scan(): Promise<OcrIdentityData | undefined> {
    const document = this.documentType() === 'id' ? MrzDocumentType.idCard : MrzDocumentType.passport;
    const scan = await this.ocrScanService.scan(document);
    return scan && this.read(scan, document);
  }

  private async read(scan: ScannedDocument, document: MrzDocumentType): Promise<OcrIdentityData> {
    const mrzResult = scan.mrzResult!;
    const country = iso3ToIso2(mrzResult.sanitizedIssuer) ?? this.ctrl.candidate.country;
    const types = (await quietly(this.ctrl.getLicenceTypes())) ?? [];
    const status = scan.residentialStatus?.description ?? '';
    const front = scan.fullDocumentFrontImage ?? scan.fullDocumentImage;
    const [frontImage, backImage] = await Promise.all([toPicture(front), toPicture(scan.fullDocumentBackImage)]);
    return {
      ...getOcrValidator(mrzResult.sanitizedIssuer)!.makePreviewObject({ ...scan, mrzResult }),
      fullDocumentFrontImage: frontImage?.url,
      fullDocumentFrontImageBlob: frontImage?.file,
      fullDocumentBackImage: backImage?.url,
      fullDocumentBackImageBlob: backImage?.file,
      faceImage: scan.faceImage,
      mrzText: mrzResult.mrzText,
      cardIssuer: mrzResult.sanitizedIssuer,
      idcardtype: findIdCardType(country, document, status, types)?.id ?? null,
    };
  }

  /** Some documents can't be scanned: pictures of them can still be uploaded. */
  private async offerUpload(refusal: Refusal): Promise<void> {
    const message = this.ctrl.getErrorMessage(refusal);
    if (!this.canUpload()) return this.alerts.alertOk(message);
    const { value } = await this.alerts.alertP({
      message,
      buttons: [
        { text: this._('identity.scanAgain'), value: 'again', cssClass: 'alert-button-outline' },
        { text: this._('settings.ocrinstruction.otherbutton'), value: 'upload' },
      ],
    });
    if (value === 'upload') await this.flow.push(IdentityUploadPage, {});
  }
}

async function toPicture(base64?: string) {
  if (!base64) return undefined;
  const url = `data:image/jpeg;base64,${base64}`;
  return { url, file: await urlToFile(url, 'document.jpg') };
}
