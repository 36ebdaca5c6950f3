import { selectAll } from './select-all';

describe('selectAll', () => {
  const selected = ({ value, selectionStart, selectionEnd }: HTMLInputElement) =>
    value.slice(selectionStart!, selectionEnd!);

  /** The field has the focus already. `left` is what Safari leaves selected after the click. */
  it.each([
    { first: 'the press that gave the focus ends', events: ['mouseup', 'click'], left: [2, 2], then: '17:00' },
    { first: 'the mouse has drawn over the minutes', events: ['mouseup', 'click'], left: [3, 5], then: '00' },
    { first: 'another press puts the caret', events: ['mousedown', 'mouseup', 'click'], left: [2, 2], then: '' },
    { first: 'somebody types at once', events: ['mouseup', 'click', 'input'], left: [1, 1], then: '' },
  ])('leaves "$then" selected when $first', async ({ events, left: [start, end], then }) => {
    const field = document.createElement('input');
    field.value = '17:00';
    selectAll(field);
    expect(selected(field)).toBe('17:00');
    for (const event of events) field.dispatchEvent(new MouseEvent(event));
    field.setSelectionRange(start, end);
    await new Promise((resolve) => setTimeout(resolve));
    expect(selected(field)).toBe(then);
  });
});
