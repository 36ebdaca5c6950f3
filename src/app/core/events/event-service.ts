import { Injectable } from '@angular/core';
import { filter, map, type Observable, Subject, type Subscription } from 'rxjs';
import type { AppEvent } from '../common/app/app-event';

interface Message {
  readonly name: AppEvent;
  readonly payload: unknown;
}

/** The app-wide bus. An event reaches those who listen at that moment, and is not kept for others. */
@Injectable({ providedIn: 'root' })
export class EventService {
  private readonly messages = new Subject<Message>();

  publish(name: AppEvent, payload?: unknown): void {
    this.messages.next({ name, payload });
  }

  subscribe<Payload = unknown>(name: AppEvent, handler: (payload: Payload) => void): Subscription {
    return this.on<Payload>(name).subscribe(handler);
  }

  /** The payloads of one event, for those who end with their screen. */
  on<Payload = unknown>(name: AppEvent): Observable<Payload> {
    return this.messages.pipe(
      filter((message) => message.name === name),
      map(({ payload }) => payload as Payload),
    );
  }
}
