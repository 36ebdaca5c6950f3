/*
 * Moves each letter of a country code into the range of regional indicators, which fonts draw in
 * pairs as flags.
 */
import { Pipe } from '@angular/core';
import type { PipeTransform } from '@angular/core';

const regionalIndicatorOffset = 127397;

@Pipe({ name: 'bxsEmojiCountryFlag' })
export class EmojiCountryFlagPipe implements PipeTransform {
  transform(code: string | null | undefined): string | null {
    if (!code) return null;
    // "A" is 65, and 65 + 127397 is 127462, or U+1F1E6.
    const letters = [...code.toUpperCase()].map((letter) => letter.charCodeAt(0) + regionalIndicatorOffset);
    return String.fromCodePoint(...letters);
  }
}
