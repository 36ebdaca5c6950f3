import { computed, signal } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { type DateValue, dateTimeToDateString, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { answerOf } from '#core/transport/answer-of';
import type { Permit, PermitScan } from '#domain/documents/permit';
import { PaperSide } from '#candidate/account/papers/paper-side';

interface PermitRoad {
  /** Keys of the heading and of the label of the date. */
  readonly title: string;
  readonly dateLabel: string;
  /** Germany keeps just the day on which a permit ends. */
  readonly hasPictures: boolean;
  readonly load: () => Observable<Permit>;
  readonly save: (permit: PermitScan) => Observable<unknown>;
}

/** A permit as the screen shows it, with what somebody has changed. */
export class PermitDraft {
  readonly front = new PaperSide();
  readonly back = new PaperSide();
  readonly isRequired = signal(false);
  readonly expiresAt = signal<string | null>(null);
  private readonly storedDate = signal<string | null>(null);

  readonly hasExpired = computed(() => !!this.expiresAt() && isPastDay(this.expiresAt()!));
  readonly isChanged = computed(
    () =>
      this.isRequired() && (this.expiresAt() !== this.storedDate() || this.front.isChanged() || this.back.isChanged()),
  );
  /** One that has run out doesn't keep people from handing in the other. */
  readonly isComplete = computed(
    () =>
      !!this.expiresAt() &&
      !(this.isChanged() && this.hasExpired()) &&
      (!this.road.hasPictures || (this.front.isThere() && this.back.isThere())),
  );

  constructor(readonly road: PermitRoad) {}

  async load(): Promise<Permit> {
    const permit = await firstValueFrom(this.road.load());
    const date = permit.expiresAt ? dateTimeToDateString(permit.expiresAt) : null;
    this.storedDate.set(date);
    this.expiresAt.set(date);
    this.front.keep(permit.document?.front);
    this.back.keep(permit.document?.back);
    this.isRequired.set(permit.isRequired);
    return permit;
  }

  setDate(date: DateValue | null): void {
    this.expiresAt.set(date ? dateTimeToDateString(date) : null);
  }

  /** Remembers that it has arrived: if the other permit fails, only that one is sent again. */
  async save(): Promise<void> {
    const [front, back] = this.road.hasPictures ? await Promise.all([this.front.file(), this.back.file()]) : [];
    const expiresAt = parseApiDate(this.expiresAt()!);
    await answerOf(this.road.save({ front: front ?? undefined, back: back ?? undefined, expiresAt }));
    this.storedDate.set(this.expiresAt());
    this.front.markAsSent();
    this.back.markAsSent();
  }
}
