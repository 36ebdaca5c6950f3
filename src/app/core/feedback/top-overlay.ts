const overlays = ['ion-modal', 'ion-alert', 'ion-action-sheet', 'ion-popover', 'ion-loading']
  .map((tag) => `${tag}:not(.overlay-hidden)`)
  .join();

/** What lies over the screen and has to go before anything below it: a modal, an alert, a menu or the loading sign. */
export function getTopOverlay(): Element | undefined {
  return [...document.querySelectorAll(overlays)].pop();
}

/** Whether something lies over the screen that people can answer or close. */
export function isDialogOpen(): boolean {
  return [...document.querySelectorAll(overlays)].some(({ localName }) => localName !== 'ion-loading');
}
