import { computed, inject, type Signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

interface NumberSigns {
  readonly decimal: '.' | ',';
  /** "12,50 €" instead of "€ 12,50". */
  readonly isCurrencyLast: boolean;
}

/** How the language on screen writes what people type into a field. */
export function numberSigns(): Signal<NumberSigns> {
  const language = inject(TranslateService, { optional: true })?.currentLang;
  return computed(() => {
    const code = language?.() ?? 'en';
    return { decimal: code.startsWith('en') ? '.' : ',', isCurrencyLast: /^(fr|de)/.test(code) };
  });
}
