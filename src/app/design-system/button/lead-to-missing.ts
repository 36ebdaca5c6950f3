/** Fields that a form finds wrong or that have to be filled in, choices to make, and words that say what is missing. */
const missing = [
  '.ng-invalid:not(form, [formGroup], :has(.ng-invalid))',
  '[aria-required=true]',
  'fieldset:has(> .label-required):not(:has(:checked))',
  'bxs-row.missing',
  'brx-missing p',
].join();
/** Nobody says whether they have to be given. So they come last. */
const stars = 'tbx-star-rating:has(button):not(:has([aria-pressed=true]))';
const fields = 'input, textarea, button, [tabindex="0"]';

const isEmpty = (element: Element): boolean => {
  const { type, checked, value } = element as HTMLInputElement;
  // A zero stands where nobody has typed a number yet.
  return type === 'checkbox' ? !checked : !value || /^0([.,]0*)?$/.test(value);
};

/** Brings whoever presses a button that is off to the first thing for which it waits, and marks it. */
export function leadToMissing(button: HTMLElement): void {
  const screen = button.closest('brx-screen, ion-modal, form');
  const find = (kind: string) =>
    [...(screen?.querySelectorAll<HTMLElement>(kind) ?? [])].find((one) => isEmpty(one) && one.checkVisibility());
  const wanted = find(missing) ?? find(stars);
  if (!wanted) return;
  // Words stand below the field that they speak of.
  const place = wanted.closest('brx-missing')?.previousElementSibling ?? wanted;
  const field = place.matches(fields) ? place : place.querySelector(fields);
  wanted.scrollIntoView({ block: 'center' });
  (field as HTMLElement | null)?.focus({ preventScroll: true });
  (field ?? wanted).dispatchEvent(new CustomEvent('wanted', { bubbles: true }));
  wanted.animate({ background: ['var(--danger-tint)', 'transparent'] }, 1500);
}
