/** Fields that a form finds wrong or that have to be filled in, choices to make, and words that say what is missing. */
const missing = [
  '.ng-invalid:not(form, [formGroup], :has(.ng-invalid))',
  '[aria-required=true]',
  'fieldset:has(> .label-required):not(:has(:checked))',
  'bxs-row.missing',
  'brx-missing p',
].join();
/** Empty stars, words, papers, days and choices. They don't say whether they are required, so they come last. */
const open = [
  'tbx-star-rating:has(button):not(:has([aria-pressed=true]))',
  'textarea',
  '[type=file] + bxs-button',
  'bxs-calendar:not(:has([aria-selected=true]))',
  'ion-content:not(:has(:checked, [aria-pressed=true])) :is([type=checkbox], [type=radio], [aria-pressed]:not([aria-label]))',
].join();
const fields = 'input:enabled:not([hidden]), textarea:enabled, button:enabled';

const isEmpty = (element: Element): boolean => {
  const { type, checked, value } = element as HTMLInputElement;
  // A zero stands where nobody has typed a number yet.
  return ['checkbox', 'radio'].includes(type) ? !checked : !value || /^0([.,]0*)?$/.test(value);
};

const fieldOf = (place: Element): HTMLElement | null =>
  place.matches(fields)
    ? (place as HTMLElement)
    : (place.querySelector<HTMLElement>('[tabindex="0"]') ?? place.querySelector<HTMLElement>(fields));

/** A press on a button that is off leads to the first thing for which it waits, and marks it. */
export function leadToMissing(button: HTMLElement): void {
  const screen = button.closest('brx-screen, .ion-page');
  const find = (kind: string) =>
    [...(screen?.querySelectorAll<HTMLElement>(kind) ?? [])].find((one) => isEmpty(one) && one.checkVisibility());
  const wanted = find(missing) ?? find(open) ?? find('input:enabled');
  if (!wanted) return;
  // Words stand below the field that they speak of, or above it.
  const words = wanted.closest('brx-missing');
  const places = words ? [words.previousElementSibling, words.nextElementSibling, words.parentElement] : [wanted];
  const field = places.map((place) => place && fieldOf(place)).find(Boolean);
  wanted.scrollIntoView({ block: 'center' });
  field?.focus({ preventScroll: true });
  (field ?? wanted).dispatchEvent(new CustomEvent('wanted', { bubbles: true }));
  wanted.animate({ background: ['var(--danger-tint)', 'transparent'] }, 1500);
}
