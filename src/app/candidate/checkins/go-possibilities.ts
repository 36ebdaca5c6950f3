import { inject } from '@angular/core';
import { CheckInController } from './check-in-controller';

export function goPossibilities({ tagId }: { readonly tagId?: string }): Promise<void> {
  return inject(CheckInController).goPossibilities(tagId);
}
