import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { SafetyDocumentController, type SafetyDocumentInfo } from '#domain/documents/safety-document-controller';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ContinueButton } from './continue-button';
import { DocumentToRead } from './document-to-read';

/** Documents about safety, which German candidates read one after the other. */
@Component({
  selector: 'brx-safety-documents-flow-step-modal',
  imports: [Checkbox, ContinueButton, DocumentToRead, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'safetydocument.accept.header' | translate">
      <h2>{{ 'safetydocument.accept.title' | translate }} {{ index() + 1 }}/{{ safetyDocumentInfos().length }}</h2>
      <p>{{ 'safetydocument.accept.description' | translate }}</p>
      <!-- Each has a viewer of its own: two can lead to the same file. -->
      @for (one of [document()]; track one) {
        <brx-document-to-read
          [src]="one.src"
          [label]="'safetydocument.accept.title' | translate"
          (left)="left.set($event)"
          (failed)="stop()"
        />
      }
      <bxs-checkbox
        footer
        required
        [text]="'safetydocument.accept.understood' | translate"
        [value]="isUnderstood()"
        (valueChanged)="isUnderstood.set(!!$event)"
      />
      <brx-continue-button
        footer
        [left]="left()"
        [disabled]="!isUnderstood()"
        [loading]="confirming()"
        (click)="confirm()"
      />
    </brx-screen>
  `,
})
export class SafetyDocumentsStep extends BasePage {
  override readonly screenName = 'Safety-documents';
  override readonly ctrl = inject(AppController);
  private readonly alerts = inject(BrxAlertService);
  private readonly documents = inject(SafetyDocumentController);
  private readonly flow = inject(Flow);

  readonly safetyDocumentInfos = input.required<readonly SafetyDocumentInfo[]>();
  readonly next = input.required<() => unknown>();

  protected readonly index = signal(0);
  protected readonly document = computed(() => this.safetyDocumentInfos()[this.index()]);
  protected readonly left = signal<number | undefined>(undefined);
  protected readonly isUnderstood = signal(false);
  protected readonly confirming = action();

  protected confirm(): Promise<void> {
    if (this.left() !== 0 || !this.isUnderstood()) return Promise.resolve();
    return this.confirming.run(
      () => this.documents.markAsRead(this.document()),
      () => {
        if (this.index() === this.safetyDocumentInfos().length - 1) return void this.next()();
        this.left.set(undefined);
        this.isUnderstood.set(false);
        this.index.update((index) => index + 1);
      },
    );
  }

  /** Without a document to read there can be no acceptance. */
  protected async stop(): Promise<void> {
    await this.alerts.alertOk(this._('reviewContractTerms.riskDocUnavailable.error'));
    await this.flow.cancel();
  }
}
