import { Component, inject } from '@angular/core';
import { escapeMarkup } from '#core/errors/escape-markup';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { BaseModal } from '../base-modal';
import { Notice } from './notice';

export interface InformationModalConfig {
  readonly modalTitle: string;
  readonly modalText: string;
  readonly buttonText: string;
  readonly showIcon?: boolean;
  readonly showTopBorder?: boolean;
  /** Each is the key of a text, unless it says otherwise. */
  readonly translateTitle?: boolean;
  readonly translateText?: boolean;
  readonly translateButtonText?: boolean;
}

/** Tells one thing, with one button to close it. */
@Component({
  selector: 'brx-information-modal',
  imports: [Button, Notice],
  template: `
    <brx-notice
      [sign]="config.showIcon ? 'circle-exclamation' : undefined"
      [edged]="!!config.showTopBorder"
      [heading]="title"
      [text]="text"
    >
      <bxs-button class="outline" expand="block" (click)="dismiss()">{{ buttonText }}</bxs-button>
    </brx-notice>
  `,
})
export class InformationModalComponent extends BaseModal<InformationModalConfig> {
  private readonly translateService = inject(AppTranslateService);
  protected readonly config = this.modalParams.data;

  protected readonly title = this.textOf(this.config.modalTitle, this.config.translateTitle);
  /** Only our own texts may carry markup. */
  protected readonly text =
    this.config.translateText === false ? escapeMarkup(this.config.modalText) : this.textOf(this.config.modalText);
  protected readonly buttonText = this.textOf(this.config.buttonText, this.config.translateButtonText);

  private textOf(text: string, isKey = true): string {
    return isKey ? this.translateService.translate(text) : text;
  }
}
