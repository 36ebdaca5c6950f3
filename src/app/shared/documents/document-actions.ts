import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { SocialSharingService } from '../phone/social-sharing-service';
import { OpenPdfService, saveInBrowser } from './open-pdf-service';
import { blobToDataUrl } from './upload/files';

const pdf = 'application/pdf';

/** What people do with a document: hand it to another app, and keep it. */
@Component({
  selector: 'brx-document-actions',
  imports: [Button, Icon, TranslatePipe],
  template: `
    @if (canShare()) {
      <bxs-button class="outline" expand="block" [disabled]="!file()" (click)="share()">
        <bxs-icon name="arrow-up-from-bracket" /> {{ 'tk.share' | translate }}
      </bxs-button>
    }
    @if (canSave()) {
      <bxs-button expand="block" [disabled]="!file()" (click)="save()">
        <bxs-icon name="arrow-down-to-line" /> {{ 'tk.save' | translate }}
      </bxs-button>
    }
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
    }

    bxs-button {
      flex: 1;
    }
  `,
})
export class DocumentActions {
  private readonly platform = inject(BrxPlatformService);
  private readonly openPdfService = inject(OpenPdfService);
  private readonly sharing = inject(SocialSharingService);

  /** Once it is there. */
  readonly file = input.required<Blob | undefined>();
  /** With its ending. */
  readonly fileName = input.required<string>();
  readonly type = input(pdf);
  /** What other apps call it, such as the subject of an e-mail. */
  readonly title = input<string>();

  /** Few browsers hand files to other apps. */
  protected readonly canShare = computed(
    () => this.platform.isNative() || !!navigator.canShare?.({ files: [new File([], this.fileName(), this.ofType())] }),
  );
  /** Phones keep what they can open: the viewer does it. */
  protected readonly canSave = computed(() => !this.platform.isNative() || this.type() === pdf);

  async save(): Promise<void> {
    const file = this.file();
    if (!file) return;
    if (this.platform.isNative()) await this.openPdfService.openPDF(file, this.fileName());
    else saveInBrowser(file, this.fileName());
  }

  async share(): Promise<void> {
    const file = this.file();
    if (!file) return;
    const filename = this.fileName();
    if (!this.platform.isNative()) {
      const files = [new File([file], filename, this.ofType())];
      // Closing the browser's dialog rejects, too.
      return navigator.share({ files }).catch(() => {});
    }
    const [, base64Data] = (await blobToDataUrl(file)).split(',');
    await this.sharing.shareWithImage({ base64Data, filename, contentType: this.type(), title: this.title() });
  }

  private ofType(): FilePropertyBag {
    return { type: this.type() };
  }
}
