/** For a field that gets the focus. Safari drops the selection again once the press is over. */
export function selectAll(field: HTMLInputElement): void {
  field.select();
  const repeat = () => setTimeout(() => field.selectionStart === field.selectionEnd && field.select());
  if (field.matches(':active')) field.addEventListener('click', repeat, { once: true });
}
