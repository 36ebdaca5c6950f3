import { delay, fromEvent, take, takeUntil } from 'rxjs';

/** For a field that gets the focus. Safari drops the selection again at the end of the press that gave it. */
export function selectAll(field: HTMLInputElement): void {
  field.select();
  // Only the click of that press has no other press before it. Who has drawn over a part of the text keeps that.
  fromEvent(field, 'click')
    .pipe(takeUntil(fromEvent(field, 'mousedown')), take(1), delay(0))
    .subscribe(() => field.selectionStart === field.selectionEnd && field.select());
}
