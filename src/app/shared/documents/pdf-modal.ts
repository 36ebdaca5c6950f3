import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { ErrorService } from '../../core/errors/error-service';
import { BrxPlatformService } from '../../core/platform/brx-platform-service';
import { Button } from '../../design-system/button/button';
import { Icon } from '../../design-system/icon/icon';
import { SkeletonText } from '../../design-system/skeleton/skeleton-text';
import { BaseModal } from '../dialogs/base-modal';
import { PageHeader } from '../frame/page-header/page-header';
import { SocialSharingService } from '../phone/social-sharing-service';
import { OpenPdfService, toPdfName } from './open-pdf-service';
import { PdfViewer } from './pdf-viewer';
import { blobToDataUrl } from './upload/files';

/** A document to read, save and share: `openModal(PdfModal, { heading, fileName, load })`. */
@Component({
  selector: 'brx-pdf-modal',
  imports: [Button, Icon, IonContent, IonFooter, PageHeader, PdfViewer, SkeletonText, TranslatePipe],
  template: `
    <brx-page-header [heading]="heading()" (goBack)="dismiss()" />
    <ion-content>
      @if (failure()) {
        <section role="alert">
          <h2>{{ 'trouble.notLoaded' | translate }}</h2>
          <p>{{ reason() }}</p>
          <bxs-button class="outline" (click)="read()">{{ 'tk.tryagain' | translate }}</bxs-button>
        </section>
      } @else {
        @if (!isShown()) {
          <bxs-skeleton-text aria-busy="true" [lines]="8" width="100%" lineGap="16px" />
        }
        @if (file(); as document) {
          <brx-pdf-viewer
            [attr.aria-label]="heading()"
            [src]="document"
            (loaded)="isShown.set(true)"
            (failed)="failure.set($event)"
          />
        }
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <div>
        @if (canShare()) {
          <bxs-button class="outline" expand="block" [disabled]="!isShown()" (click)="share()">
            <bxs-icon name="arrow-up-from-bracket" /> {{ 'tk.share' | translate }}
          </bxs-button>
        }
        <bxs-button expand="block" [disabled]="!isShown()" (click)="save()">
          <bxs-icon name="arrow-down-to-line" /> {{ 'tk.save' | translate }}
        </bxs-button>
      </div>
    </ion-footer>
  `,
  styleUrls: ['../dialogs/padded-content.scss', './pdf-modal.scss'],
})
export class PdfModal extends BaseModal implements OnInit {
  private readonly platform = inject(BrxPlatformService);
  private readonly openPdfService = inject(OpenPdfService);
  private readonly sharing = inject(SocialSharingService);
  private readonly errors = inject(ErrorService);

  readonly heading = input.required<string>();
  readonly fileName = input.required<string>();
  readonly load = input.required<() => Promise<Blob>>();

  readonly file = signal<Blob | undefined>(undefined);
  readonly isShown = signal(false);
  readonly failure = signal<unknown>(undefined);
  protected readonly reason = computed(() => this.errors.getErrorMessage(this.failure()));
  /** Few browsers hand files to other apps. */
  protected readonly canShare = computed(() => {
    const files = [new File([], 'a.pdf', { type: 'application/pdf' })];
    return this.platform.isNative() || !!navigator.canShare?.({ files });
  });

  ngOnInit(): void {
    void this.read();
  }

  async read(): Promise<void> {
    this.failure.set(undefined);
    this.isShown.set(false);
    try {
      this.file.set(await this.load()());
    } catch (error) {
      this.failure.set(error ?? 'unknown');
    }
  }

  /** On phones the viewer saves it; a browser keeps it with the other downloads. */
  async save(): Promise<void> {
    const file = this.file();
    if (!file) return;
    if (this.platform.isNative()) return this.openPdfService.openPDF(file, this.fileName());
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = toPdfName(this.fileName());
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  }

  async share(): Promise<void> {
    const file = this.file();
    if (!file) return;
    const filename = toPdfName(this.fileName());
    if (!this.platform.isNative()) {
      const files = [new File([file], filename, { type: 'application/pdf' })];
      // Whoever changes their mind shares nothing.
      return navigator.share({ files }).catch(() => {});
    }
    const [, base64Data] = (await blobToDataUrl(file)).split(',');
    await this.sharing.shareWithImage({ base64Data, filename, contentType: 'application/pdf' });
  }
}
