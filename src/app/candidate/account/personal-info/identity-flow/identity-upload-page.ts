import { Component, computed, effect, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Button } from '#design-system/button/button';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidatePermitsPage } from '#candidate/account/legal-information/permits/candidate-permits-page';
import type { IdentityFlowResult } from './identity-flow-result';

/** Pictures of both sides of a document, in place of a scan. */
@Component({
  selector: 'brx-identity-upload',
  imports: [Button, ReactiveFormsModule, ScreenFrame, TranslatePipe, UploadPhotoOrFileComponent],
  template: `
    <brx-screen [page]="this" [heading]="'settings.idcard' | translate">
      <h2>{{ 'idcard.preview.uploadfront' | translate }}</h2>
      <section class="card fields">
        <brx-upload-photo-or-file
          required
          [label]="'tk.idcardupload.frontside.label' | translate"
          [body]="'tk.idcardupload.instruction.description' | translate"
          [formControl]="frontControl"
        />
        <brx-upload-photo-or-file
          required
          [label]="'tk.idcardupload.backside.label' | translate"
          [body]="'tk.idcardupload.instruction.description' | translate"
          [formControl]="backControl"
        />
      </section>
      @if (showWorkPermit()) {
        <h2>{{ 'tk.idcardupload.workpermit.title' | translate }}</h2>
        <section class="card fields">
          <p>{{ 'tk.idcardupload.workpermit.description' | translate }}</p>
          <bxs-button class="outline" expand="block" (click)="workPermitClicked()">
            {{ 'tk.idcardupload.workpermit.button.text' | translate }}
          </bxs-button>
        </section>
      }
      <bxs-button footer expand="block" [disabled]="isSaveButtonDisabled()" (click)="doSave()">
        {{ 'tk.continue' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class IdentityUploadPage extends BasePage {
  readonly screenName = 'Identity-upload';
  private readonly flow = inject<Flow<IdentityFlowResult>>(Flow);
  private readonly platform = inject(BrxPlatformService);

  readonly idCardType = input<number>();
  readonly selectedNationality = input<string>();
  readonly showWorkPermit = input<boolean>();

  protected readonly frontControl = new FormControl<ChosenFile | null>(null);
  protected readonly backControl = new FormControl<ChosenFile | null>(null);
  private readonly front = toSignal(this.frontControl.valueChanges);
  private readonly back = toSignal(this.backControl.valueChanges);
  readonly isSaveButtonDisabled = computed(() => !this.front() || !this.back());

  constructor() {
    super();
    effect(() => this.flow.holdInput(!!this.front() || !!this.back()));
  }

  doSave(): void {
    const [front, back] = [this.front()!, this.back()!];
    void this.flow.complete({
      type: this.platform.isEmbeddedWebView() ? 'upload-mobile' : 'upload-browser',
      data: {
        front: front.url,
        frontBlob: front.blob,
        back: back.url,
        backBlob: back.blob,
        idCardType: this.idCardType(),
        selectedNationality: this.selectedNationality(),
      },
    });
  }

  workPermitClicked(): void {
    void this.flow.push(CandidatePermitsPage, { showWorkPermit: true });
  }
}
