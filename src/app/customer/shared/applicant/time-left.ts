import { Component, computed, effect, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { interval, map, startWith } from 'rxjs';
import { type DateValue, parseApiDate } from '#core/common/dates/dates';
import { Label } from '#design-system/label/label';
import { Formats } from '#shared/formats/formats';

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/** How long a customer can still answer, in words: "4 days left". */
@Component({
  selector: 'brx-time-left',
  imports: [Label],
  template: `<bxs-label icon="hourglass" [status]="left() > day ? 'default' : 'warning'">{{ text() }}</bxs-label>`,
})
export class TimeLeft {
  private readonly formats = inject(Formats);

  readonly until = input.required<DateValue>();
  readonly expired = output();

  protected readonly day = day;
  private readonly now = toSignal(
    interval(second).pipe(
      startWith(0),
      map(() => Date.now()),
    ),
    { requireSync: true },
  );
  protected readonly left = computed(() => Math.max(0, parseApiDate(this.until()).getTime() - this.now()));
  protected readonly text = computed(() => {
    const left = this.left();
    if (left > 2 * day) return this.formats.count('time.left.days', Math.floor(left / day));
    if (left > hour) return this.formats.count('time.left.hours', Math.floor(left / hour));
    return this.formats.count('time.left.minutes', Math.ceil(left / minute));
  });

  constructor() {
    const expiry = effect(() => {
      if (this.left()) return;
      expiry.destroy();
      this.expired.emit();
    });
  }
}
