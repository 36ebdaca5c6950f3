const modals = 'ion-modal:not(.overlay-hidden)';
const blockers = ['ion-modal', 'ion-alert', 'ion-action-sheet', 'ion-popover', 'ion-loading']
  .map((tag) => `${tag}:not(.overlay-hidden)`)
  .join();

/** The open modals, the one on top last. */
export function getOpenModals(): HTMLIonModalElement[] {
  return [...document.querySelectorAll<HTMLIonModalElement>(modals)];
}

/** The modal on top, unless an alert, a menu or the loading sign lies over it. */
export function getReachableModal(): HTMLIonModalElement | undefined {
  const top = [...document.querySelectorAll(blockers)].pop();
  return top?.matches(modals) ? (top as HTMLIonModalElement) : undefined;
}
