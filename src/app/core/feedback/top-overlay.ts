const overlays = ['ion-modal', 'ion-alert', 'ion-action-sheet', 'ion-popover', 'ion-loading']
  .map((tag) => `${tag}:not(.overlay-hidden)`)
  .join();

/** What lies over the screen and has to go before anything below it: a modal, an alert, a menu or the loading sign. */
export function getTopOverlay(): Element | undefined {
  return [...document.querySelectorAll(overlays)].pop();
}

/** The uppermost thing over the screen that people can answer or close. */
export function getTopDialog(): Element | undefined {
  return [...document.querySelectorAll(overlays)].filter(({ localName }) => localName !== 'ion-loading').pop();
}

/** The kit hides the screen below a dialog from screen readers only. */
export function keepKeysOffHiddenScreen(screen: HTMLElement): void {
  const follow = () => (screen.inert = screen.ariaHidden === 'true');
  new MutationObserver(follow).observe(screen, { attributeFilter: ['aria-hidden'] });
}
