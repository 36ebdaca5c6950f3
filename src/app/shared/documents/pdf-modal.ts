import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { ErrorService } from '#core/errors/error-service';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { BaseModal } from '../dialogs/base-modal';
import { PageHeader } from '../frame/page-header/page-header';
import { DocumentActions } from './document-actions';
import { toPdfName } from './open-pdf-service';
import { ZoomablePdf } from './zoomable-pdf';

/** A document to read, save and share: `openModal(PdfModal, { heading, fileName, load })`. */
@Component({
  selector: 'brx-pdf-modal',
  imports: [Button, DocumentActions, IonContent, IonFooter, PageHeader, SkeletonText, TranslatePipe, ZoomablePdf],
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
          <brx-zoomable-pdf
            [canZoom]="canZoom()"
            [label]="heading()"
            [src]="document"
            (loaded)="isShown.set(true)"
            (failed)="failure.set($event)"
          />
        }
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <brx-document-actions [file]="isShown() ? file() : undefined" [fileName]="storedName()" />
    </ion-footer>
  `,
  styleUrls: ['../dialogs/padded-content.scss', './pdf-modal.scss'],
})
export class PdfModal extends BaseModal implements OnInit {
  private readonly errors = inject(ErrorService);

  readonly heading = input.required<string>();
  readonly fileName = input.required<string>();
  readonly load = input.required<() => Promise<Blob>>();
  readonly canZoom = input(false);

  readonly file = signal<Blob | undefined>(undefined);
  readonly isShown = signal(false);
  readonly failure = signal<unknown>(undefined);
  protected readonly reason = computed(() => this.errors.getErrorMessage(this.failure()));
  protected readonly storedName = computed(() => toPdfName(this.fileName()));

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
}
