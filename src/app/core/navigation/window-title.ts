import { DOCUMENT } from '@angular/common';
import { DestroyRef, effect, inject, Injectable, signal } from '@angular/core';
import { AppTranslateService } from '../texts/app-translate-service';

/** Names the window after the screen on top, so that tabs, the browser's history and screen readers tell screens apart. */
@Injectable({ providedIn: 'root' })
export class WindowTitle {
  private readonly headings = signal<readonly (() => string)[]>([]);

  constructor() {
    const page = inject(DOCUMENT);
    const texts = inject(AppTranslateService);
    effect(() => {
      const heading = this.headings()
        .filter((one) => one())
        .at(-1);
      page.title = [heading?.(), texts.translate('tk.brellix')].filter(Boolean).join(' – ');
    });
  }

  /** For the screen or dialog that is being built, as long as it lives. What lies below it keeps its place. */
  follow(heading: () => string): void {
    this.headings.update((all) => [...all, heading]);
    inject(DestroyRef).onDestroy(() => this.headings.update((all) => all.filter((one) => one !== heading)));
  }
}
