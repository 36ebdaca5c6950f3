/*
 * Draws a country's flag as an emoji or a picture, or nothing at all. The code and the source are
 * first combined into one wish, and the template draws a writable signal linked to it. A picture
 * that fails sets that signal to null, and a new wish fills it again.
 */
import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import type { ValueOf } from '#core/common/values/value-of';
import { EmojiCountryFlagPipe } from './emoji-country-flag-pipe';
import { ImageCountryFlagPipe } from './image-country-flag-pipe';
import { OperatingSystem, OsPlatformService } from './os-platform-service';

export const CountryFlagSource = { auto: 'auto', emoji: 'emoji', image: 'image' } as const;
export type CountryFlagSource = ValueOf<typeof CountryFlagSource>;

/** The Netherlands Antilles are no more, and neither is their flag. */
const retiredCode = 'AN';

@Component({
  selector: 'bxs-country-flag',
  imports: [EmojiCountryFlagPipe, ImageCountryFlagPipe],
  template: `
    @if (flag(); as shown) {
      @if (shown.source === 'emoji') {
        <span aria-hidden="true">{{ shown.code | bxsEmojiCountryFlag }}</span>
      } @else {
        <img alt="" width="16" height="12" [src]="shown.code | bxsImageCountryFlag" (error)="flag.set(null)" />
      }
    }
  `,
  styles: `
    :host {
      display: inline-block;
      line-height: 1;
    }

    img {
      object-fit: cover;
      border-radius: 2px;
      vertical-align: -0.0625em;
    }
  `,
})
export class CountryFlag {
  readonly code = input<string | null>();
  readonly source = input<CountryFlagSource>(CountryFlagSource.auto);

  private readonly osPlatformService = inject(OsPlatformService);

  /**
   * Null for a missing, empty or retired code, the last in capitals or not. A change of code or
   * source makes a new object here, which is what resets the linked flag after a failure.
   */
  private readonly wanted = computed(() => {
    const code = this.code();
    if (!code || code.toUpperCase() === retiredCode) return null;
    return { code, source: this.source() === CountryFlagSource.auto ? this.bestSource() : this.source() };
  });
  /** Nothing is drawn after a picture failed, until another one is asked for. */
  protected readonly flag = linkedSignal(() => this.wanted());

  /** Windows has no flags among its emojis. */
  private bestSource(): CountryFlagSource {
    // A result other than windows leads to the emoji.
    const isWindows = this.osPlatformService.getRunningOs() === OperatingSystem.windows;
    return isWindows ? CountryFlagSource.image : CountryFlagSource.emoji;
  }
}
