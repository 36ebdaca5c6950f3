import { computed, inject, type Signal } from '@angular/core';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { Choice } from './choice-list';

/** To look for work, or for people. */
export function roleChoices(): Signal<readonly Choice[]> {
  const texts = inject(AppTranslateService);
  return computed(() => [
    { id: 'rdoCandidate', value: RegistrationType.Candidate, label: texts.translate('register.candidate.label') },
    { id: 'rdoCustomer', value: RegistrationType.Customer, label: texts.translate('register.customer.label') },
  ]);
}
