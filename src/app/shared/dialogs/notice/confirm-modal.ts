import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { escapeMarkup } from '#core/errors/escape-markup';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { BaseModal } from '../base-modal';
import { Notice } from './notice';

/** Titles, texts and buttons are keys of texts. */
export interface ConfirmModalConfig {
  readonly title: string;
  readonly text: string;
  readonly textTranslationData?: Readonly<Record<string, string | number>>;
  readonly confirmButtonText: string;
  readonly cancelButtonText: string;
  readonly type: 'warning' | 'danger';
}

/** Asks before something that has consequences. True only if people confirm. */
@Component({
  selector: 'brx-confirm-modal',
  imports: [Button, Notice, TranslatePipe],
  template: `
    <brx-notice edged [type]="config.type" [heading]="config.title | translate" [text]="text">
      <div class="answers">
        <bxs-button class="outline secondary" expand="block" (click)="dismiss(false)">
          {{ config.cancelButtonText | translate }}
        </bxs-button>
        <bxs-button expand="block" [class.danger]="config.type === 'danger'" (click)="dismiss(true)">
          {{ config.confirmButtonText | translate }}
        </bxs-button>
      </div>
    </brx-notice>
  `,
})
export class ConfirmModal extends BaseModal<ConfirmModalConfig> {
  protected readonly config = this.modalParams.data;
  protected readonly text = inject(AppTranslateService).translate(
    this.config.text,
    escapeAll(this.config.textTranslationData),
  );
}

const escapeAll = (data: ConfirmModalConfig['textTranslationData'] = {}) =>
  Object.fromEntries(Object.entries(data).map(([name, value]) => [name, escapeMarkup(String(value))]));
