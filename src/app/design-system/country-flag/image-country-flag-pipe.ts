import { inject, InjectionToken, Pipe } from '@angular/core';
import type { PipeTransform } from '@angular/core';

/** Where the flag pictures lie: a folder of the app, or the address of a flag service. */
export const FLAG_PICTURES = new InjectionToken('FLAG_PICTURES', { factory: () => 'assets/flags/' });

@Pipe({ name: 'bxsImageCountryFlag' })
export class ImageCountryFlagPipe implements PipeTransform {
  private readonly base = inject(FLAG_PICTURES);

  transform(code: string | null | undefined): string | null {
    return code ? `${this.base}16x12/${code.toLowerCase()}.png` : null;
  }
}
