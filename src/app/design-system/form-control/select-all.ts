import { delay, fromEvent, merge, take, takeUntil } from 'rxjs';

/** For a field that gets the focus. Safari drops the selection again at the end of the press that gave it. */
export function selectAll(field: HTMLInputElement): void {
  field.select();
  // Only the click of that press has no other press before it. Who has drawn over a part of the text keeps that, and
  // who types already has begun.
  fromEvent(field, 'click')
    .pipe(take(1), delay(0), takeUntil(merge(fromEvent(field, 'mousedown'), fromEvent(field, 'input'))))
    .subscribe(() => field.selectionStart === field.selectionEnd && field.select());
}
