import { Directive, ElementRef, inject } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** A date picker in the app's language, whose weeks begin on Monday. */
@Directive({ selector: '[datetime-translation]' })
export class DatetimeTranslationDirective {
  constructor() {
    const translateService = inject(AppTranslateService);
    Object.assign(inject<ElementRef<HTMLIonDatetimeElement>>(ElementRef).nativeElement, {
      locale: translateService.language().replace('_', '-'),
      firstDayOfWeek: 1,
      cancelText: translateService.translate('tk.cancel'),
      doneText: translateService.translate('tk.ok'),
      clearText: translateService.translate('forms.clear'),
    });
  }
}
