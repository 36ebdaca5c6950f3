import { getTopOverlay } from '#core/feedback/top-overlay';

const modals = 'ion-modal:not(.overlay-hidden)';

/** The open modals, the one on top last. */
export function getOpenModals(): HTMLIonModalElement[] {
  return [...document.querySelectorAll<HTMLIonModalElement>(modals)];
}

/** Closes alerts and menus without an answer. */
export function closeQuestions(): Promise<unknown> {
  const questions = document.querySelectorAll<HTMLIonAlertElement | HTMLIonActionSheetElement>(
    'ion-alert:not(.overlay-hidden), ion-action-sheet:not(.overlay-hidden)',
  );
  return Promise.all([...questions].map((question) => question.dismiss()));
}

/** The modal on top, unless an alert, a menu or the loading sign lies over it. */
export function getReachableModal(): HTMLIonModalElement | undefined {
  const top = getTopOverlay();
  return top?.matches(modals) ? (top as HTMLIonModalElement) : undefined;
}
