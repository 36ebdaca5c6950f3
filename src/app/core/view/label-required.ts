import { Directive, inject } from '@angular/core';
import { BX_CURRENT_APP } from '../app-context/app-defaults';
import { AppKind } from '../common/app/app-kind';
import { AppTranslateService } from '../texts/app-translate-service';

/** Draws the mark of a required field behind a heading or label. */
@Directive({
  selector: '[labelRequired]',
  host: { class: 'label-required', '[style.--required-text]': 'mark' },
})
export class LabelRequired {
  protected readonly mark =
    inject(BX_CURRENT_APP) === AppKind.Mobile
      ? '"*"'
      : `"${inject(AppTranslateService).translate('forms.required') || '*'}"`;
}
