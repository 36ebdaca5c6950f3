import { inject, Injectable } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { AppEvent } from '../common/app/app-event';
import { EventService } from '../events/event-service';

/** The second half of a double tap comes within so many milliseconds and pixels. */
const doubleTap = { time: 450, distance: 24 };
/** Whoever presses sooner after something has come up can't have meant it. */
const timeToReact = 150;
/** Nobody presses for the sake of an earlier press after so many milliseconds. */
const patience = 10_000;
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
    const target = toPressable(pressed);
    if (this.isHeld(pressed) || (this.isNew && this.meantAnother(event, target))) {
      event.preventDefault();
      event.stopImmediatePropagation();
      return;
    }
    if (this.isNew) this.watch({ event, target, shown: target, since: event.timeStamp });
    this.isNew = false;
  }

  /** A press has put something else under the finger, which people haven't seen yet. */
  private meantAnother({ timeStamp, clientX, clientY }: MouseEvent, target: Element): boolean {
    const { last } = this;
    if (!last || last.target === target) return false;
    const { event } = last;
    if (Math.hypot(clientX - event.clientX, clientY - event.clientY) >= doubleTap.distance) return false;
    lookUnder(last);
    const isUnseen = last.shown !== last.target && timeStamp < last.since + timeToReact;
    return isUnseen || timeStamp - event.timeStamp < doubleTap.time;
  }

  /** A slow phone or answer puts the next thing under the finger late, just when people press again for the first one. */
  private watch(press: Press): void {
    this.last = press;
    const look = () => {
      if (this.last !== press) return;
      lookUnder(press);
      if (performance.now() - press.event.timeStamp < patience) requestAnimationFrame(look);
      else this.last = undefined;
    };
    requestAnimationFrame(look);
  }
}

interface Press {
  readonly event: MouseEvent;
  readonly target: Element;
  /** What lies there now, and since when. */
  shown: Element | null;
  since: number;
}

const toPressable = (element: Element) => element.closest(pressable) ?? element;

function lookUnder(press: Press): void {
  const top = document.elementFromPoint(press.event.clientX, press.event.clientY);
  const shown = top && toPressable(top);
  if (shown !== press.shown) Object.assign(press, { shown, since: performance.now() });
}
