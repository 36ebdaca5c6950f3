import { inject, Injectable } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { AppEvent } from '../common/app/app-event';
import { EventService } from '../events/event-service';
import { untilDrawn } from './time-to-see';

/** The second half of a double tap comes so many milliseconds after people see what the first did, and so many pixels from it. */
const doubleTap = { time: 450, distance: 24 };
const pressable = 'button, a, input, label, [role], ion-item, ion-toggle';
const topmost = 1000;

/**
 * Swallows presses that people didn't mean: the second half of a double tap when it would hit something new, and all
 * while an answer is on its way that they have to wait for.
 */
@Injectable({ providedIn: 'root' })
export class Presses {
  private readonly device = inject(Platform);
  private readonly events = inject(EventService);
  private last?: Press;
  private isNew = false;
  private held = 0;

  /** Whether people have to wait for an answer where they are. */
  get areHeld(): boolean {
    return this.held > 0;
  }

  start(): void {
    // One press can click twice: a label also clicks its field.
    document.addEventListener('pointerdown', () => (this.isNew = true), { capture: true });
    document.addEventListener('click', (click) => this.judge(click), { capture: true });
    const stopEscape = (press: KeyboardEvent) => {
      if (press.key === 'Escape' && this.isHeld(press.target as Element)) press.stopImmediatePropagation();
    };
    document.addEventListener('keydown', stopEscape, { capture: true });
  }

  /** For what can't be taken back: its answer needs this screen. */
  async holdUntil<Value>(end: Promise<Value>): Promise<Value> {
    this.held++;
    const backButton = this.device.backButton.subscribeWithPriority(topmost, () => {});
    this.events.publish(AppEvent.loadingShow);
    try {
      return await end;
    } finally {
      this.held--;
      backButton.unsubscribe();
      this.events.publish(AppEvent.loadingHide);
    }
  }

  /** Alerts that come up meanwhile can be answered. */
  private isHeld(element: Element): boolean {
    return this.areHeld && !element.closest('ion-alert');
  }

  private judge(event: MouseEvent): void {
    const pressed = event.target as Element;
    const target = pressed.closest(pressable) ?? pressed;
    if (this.isHeld(pressed) || (this.isNew && this.meantAnother(event, target))) {
      event.preventDefault();
      event.stopImmediatePropagation();
      return;
    }
    if (this.isNew) void this.remember({ place: event, target });
    this.isNew = false;
  }

  private async remember(press: Press): Promise<void> {
    this.last = press;
    await untilDrawn();
    await new Promise((resolve) => setTimeout(resolve, doubleTap.time));
    if (this.last === press) this.last = undefined;
  }

  /** The first tap has put something else under the finger, which people haven't seen yet. */
  private meantAnother({ clientX, clientY }: MouseEvent, target: Element): boolean {
    if (!this.last || this.last.target === target) return false;
    const { place } = this.last;
    return Math.hypot(clientX - place.clientX, clientY - place.clientY) < doubleTap.distance;
  }
}

interface Press {
  readonly place: MouseEvent;
  readonly target: Element;
}
