import { computed, signal } from '@angular/core';
import { type DateValue, dateTimeToDateString, isPastDay } from '#core/common/dates/dates';
import type { ApiPublicTransportRequest } from '#api/fr/models/candidates';
import { PaperSide } from '#candidate/account/papers/paper-side';

/** A year, a quarter and a month, in days. */
export const publicTransportDurationOptions = [365, 91, 30].map((value) => ({
  name: `settings.publictransport.duration.${value}`,
  value,
}));

const none: ApiPublicTransportRequest = { subscription: false, duration: null, expirationdate: null, price: null };

/** A subscription to public transport as the screen shows it. What is hidden without one doesn't count then. */
export class TransportDraft {
  readonly pass: PaperSide;
  private readonly stored = signal(none);
  readonly record = signal(none);

  readonly hasExpired = computed(() => {
    const { expirationdate } = this.record();
    return !!expirationdate && isPastDay(expirationdate);
  });
  readonly isComplete = computed(() => {
    const { subscription, duration, expirationdate, price } = this.record();
    return !subscription || (!!duration && !!expirationdate && !this.hasExpired() && !!price && this.pass.isThere());
  });
  readonly isChanged = computed(
    () =>
      JSON.stringify(this.request()) !== JSON.stringify(requestOf(this.stored())) ||
      (this.record().subscription && this.pass.isChanged()),
  );
  /** Nothing but the end of it is told of a subscription that has ended. */
  readonly request = computed(() => requestOf(this.record()));

  constructor(maxMegabytes?: number) {
    this.pass = new PaperSide(maxMegabytes);
  }

  load(
    stored: { readonly [Field in keyof ApiPublicTransportRequest]?: ApiPublicTransportRequest[Field] },
    pass?: string | null,
  ) {
    const { subscription = false, duration = null, expirationdate, price = null } = stored;
    const record = { subscription, duration, expirationdate: toDay(expirationdate), price };
    this.stored.set(record);
    this.record.set(record);
    this.pass.keep(pass);
  }

  change(change: Partial<ApiPublicTransportRequest>): void {
    this.record.update((record) => ({ ...record, ...change }));
  }

  setDate(date: DateValue | null): void {
    this.change({ expirationdate: toDay(date) });
  }

  markAsSent(): void {
    this.stored.set(this.record());
    this.pass.markAsSent();
  }
}

const toDay = (date: DateValue | null | undefined) => (date ? dateTimeToDateString(date) : null);
const requestOf = (record: ApiPublicTransportRequest) => (record.subscription ? record : none);
