import { Directive, ElementRef, inject } from '@angular/core';
import { AppTranslateService } from '../../../core/texts/app-translate-service';

/** Puts the words of the app's language on the buttons of a date picker. */
@Directive({ selector: '[datetime-translation]' })
export class DatetimeTranslationDirective {
  constructor() {
    const translateService = inject(AppTranslateService);
    Object.assign(inject<ElementRef<HTMLIonDatetimeElement>>(ElementRef).nativeElement, {
      cancelText: translateService.translate('tk.cancel'),
      doneText: translateService.translate('tk.ok'),
      clearText: translateService.translate('forms.clear'),
    });
  }
}
