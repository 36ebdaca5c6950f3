import { InjectionToken } from '@angular/core';

/** Turns the error keys of a form control into words; an empty text stands for none. */
export interface FormErrorTranslations {
  translate(key: string): string;
}

export const TBX_FORM_ERROR_TRANSLATIONS = new InjectionToken<FormErrorTranslations>('TBX_FORM_ERROR_TRANSLATIONS');
