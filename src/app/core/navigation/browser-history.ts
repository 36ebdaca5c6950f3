import { type LocationChangeListener, PathLocationStrategy } from '@angular/common';
import { effect, inject, Injectable } from '@angular/core';
import { ComingDialogs } from '../feedback/coming-dialogs';
import { getTopOverlay } from '../feedback/top-overlay';

/** Marks the app's two entries in the browser's history. */
type Place = 'screen' | 'spare';

/**
 * The app keeps its own stack of screens, so the browser's history only holds the address on show. While there
 * is something to go back to, a spare entry lies over it. The browser's Back leaves that entry and nothing else:
 * the app does what it does at the back button of a phone, and returns to the spare entry.
 */
@Injectable({ providedIn: 'root' })
export class BrowserHistory extends PathLocationStrategy {
  private readonly comingDialogs = inject(ComingDialogs);
  private isOurs = false;
  private countBelow = () => 0;
  private address = location.href;

  /** Only for the app in a window of its own: in a frame the history belongs to the page around it. */
  takeOver(countBelow: () => number): void {
    if (window.parent !== window) return;
    this.isOurs = true;
    this.countBelow = countBelow;
    window.addEventListener('popstate', ({ state }) => this.follow(state?.place));
    // A screen that was opened directly, and what opens over a screen.
    for (const sign of ['click', 'keydown', 'didPresent'])
      document.addEventListener(sign, () => this.addSpareEntry(), { capture: true });
    this.comingDialogs.changes$.subscribe(() => this.addSpareEntry());
    // Back already means a screen that is still on its way.
    effect(() => {
      if (countBelow() > 0) this.addSpareEntry();
    });
  }

  /** The router would take a move between the two entries for a wish to open an address. */
  override onPopState(listener: LocationChangeListener): void {
    super.onPopState((event) => {
      if (!history.state?.place) listener(event);
    });
  }

  override getState(): unknown {
    return null;
  }

  override pushState(state: unknown, title: string, url: string, query: string): void {
    this.replaceState(state, title, url, query);
  }

  override replaceState(_: unknown, title: string, url: string, query: string): void {
    super.replaceState(history.state, title, url, query);
    this.address = location.href;
    this.addSpareEntry();
  }

  private follow(place?: Place): void {
    // The screen may have changed while the browser was on its way here.
    if (place === 'spare') history.replaceState(history.state, '', this.address);
    if (place !== 'screen') return;
    if (!this.canGoBack()) return history.back();
    // Before the app gets to work: a second press may be close behind.
    if (this.hasDialog() || this.countBelow() > 1) history.forward();
    document.dispatchEvent(new Event('backbutton'));
  }

  private canGoBack(): boolean {
    return this.countBelow() > 0 || (this.isOurs && this.hasDialog());
  }

  private hasDialog(): boolean {
    return !!getTopOverlay() || this.comingDialogs.isOneComing();
  }

  /** Browsers pass over entries that come without anybody having touched the page. */
  private addSpareEntry(): void {
    if (history.state?.place === 'spare' || !this.canGoBack() || navigator.userActivation?.hasBeenActive === false)
      return;
    // Whoever goes back and then stays after all is at the address of the screen below.
    history.replaceState({ place: 'screen' satisfies Place }, '', this.address);
    history.pushState({ place: 'spare' satisfies Place }, '', this.address);
  }
}
