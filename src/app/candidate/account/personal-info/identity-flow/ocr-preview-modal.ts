import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Formats } from '#shared/formats/formats';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { IdentityFlowResult, OcrIdentityData } from './identity-flow-result';

/** Shows what was read from a document: it counts only once the person has agreed. */
@Component({
  selector: 'brx-ocr-preview',
  imports: [Button, DateFormatPipe, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'ocr.preview' | translate">
      <p>
        <strong>{{ 'ocr.preview.info' | translate }}</strong>
      </p>
      <dl class="card">
        @for (fact of facts(); track fact.label) {
          <div>
            <dt>{{ fact.label | translate }}</dt>
            <dd>{{ fact.isDate ? (fact.value | df: 'numeric') : fact.value }}</dd>
          </div>
        }
      </dl>
      <bxs-button footer class="outline" expand="block" (click)="goBack()">
        {{ 'register.preview.nok' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" (click)="isOk()">{{ 'ocr.preview.ok' | translate }}</bxs-button>
    </brx-screen>
  `,
  styleUrl: './ocr-preview-modal.scss',
})
export class OcrPreviewModal extends BasePage {
  readonly screenName = 'Ocr-preview';
  private readonly formats = inject(Formats);
  private readonly flow = inject<Flow<IdentityFlowResult>>(Flow);

  readonly documentType = input.required<'id' | 'passport'>();
  readonly data = input.required<OcrIdentityData>();
  protected readonly facts = computed(() => {
    const { gender, ...data } = this.data();
    const facts = [
      { label: 'tk.firstName', value: data.firstname },
      { label: 'settings.lastname', value: data.lastname },
      { label: 'settings.nationality', value: data.nationality && this.formats.country(data.nationality) },
      { label: 'preview.nationalnumber', value: data.nationalnr },
      { label: 'settings.placeofbirth', value: data.placeofbirth },
      { label: 'settings.gender', value: gender && 'MFX'.includes(gender) ? this._(`settings.${gender}`) : gender },
      { label: 'settings.born', value: data.dateofbirth, isDate: true },
      { label: 'settings.idcardnumber', value: data.idcardnumber },
      { label: 'settings.idexpirydate', value: data.idexpirydate, isDate: true },
    ];
    return facts.filter(({ value }) => value);
  });

  isOk(): void {
    void this.flow.complete({ type: this.documentType(), data: this.data() });
  }
}
