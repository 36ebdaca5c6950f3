import { afterEveryRender, inject, Injectable, Injector } from '@angular/core';
import { getTopDialog } from './top-overlay';

const screens = '.ion-page, ion-alert, ion-action-sheet';
const controls = 'a[href], button, input, textarea, select, [tabindex="0"], ion-picker-column';
const typed = 'textarea, [role=combobox], input:not([type=checkbox], [type=radio], [autocomplete=one-time-code])';
/** In milliseconds. A control that is only drawn anew is back by then. */
const patience = 200;

interface Place {
  readonly control: HTMLElement;
  /** What held the control, from the inside out, and what stood before it there. */
  readonly around: readonly { readonly child: Element; readonly parent: Element; readonly before: Element | null }[];
}

/**
 * A control that goes away or off with its press takes the focus along, and a screen reader begins again at the top.
 * This moves the focus on to what follows. In a dialog the tab key goes round, also in its later steps: the kit looks
 * for the first button, which is hidden in the first one.
 */
@Injectable({ providedIn: 'root' })
export class LostFocus {
  private readonly injector = inject(Injector);
  /** Where people were last, on each screen and in each dialog. */
  private readonly places = new WeakMap<Element, Place>();
  private timer?: ReturnType<typeof setTimeout>;

  watch(): void {
    document.addEventListener('focusin', ({ target }) => this.remember(target as HTMLElement));
    document.addEventListener('keydown', (press) => press.key === 'Tab' && goRound(press));
    const look = () => {
      if (!this.timer && isNowhere()) this.timer = setTimeout(() => this.moveOn(), patience);
    };
    afterEveryRender({ read: look }, { injector: this.injector });
    const enter = ({ target }: Event) => this.comeBack(target as Element);
    document.addEventListener('ionViewDidEnter', enter, { capture: true });
    document.addEventListener('ionViewDidEnter', look, { capture: true });
    // The sign that the app waits has had it, and goes without a successor.
    document.addEventListener('focusout', look);
  }

  private remember(control: HTMLElement): void {
    const screen = control.closest(screens);
    if (!screen || control === screen) return;
    const around = [];
    for (let child: Element = control; child !== screen; child = child.parentElement!)
      around.push({ child, parent: child.parentElement!, before: child.previousElementSibling });
    this.places.set(screen, { control, around });
  }

  /**
   * On the way back the kit would focus what was pressed there first of all, or the heading where Safari gave a pressed
   * button no focus. That scrolls there, and keeps the tab key off it. Where something has the focus, the kit leaves it.
   */
  private comeBack(screen: Element): void {
    const place = this.places.get(screen);
    if (!place || screen.contains(document.activeElement)) return;
    const headings = screen.querySelectorAll<HTMLElement>('h1');
    const next = [place.control, ...headings].find((one) => isReachable(one) && !opensKeyboard(one));
    next?.focus({ preventScroll: true });
  }

  private moveOn(): void {
    this.timer = undefined;
    const screen = screenOnTop();
    const place = screen && this.places.get(screen);
    if (!screen || !isNowhere() || (place && isReachable(place.control))) return;
    // The kit looks for the heading of a new screen once, and some have to load theirs.
    const next = place ? findNext(place, screen) : [...screen.querySelectorAll('h1')].find(isReachable);
    if (next?.matches('h1, h2')) next.setAttribute('tabindex', '-1');
    next?.focus({ preventScroll: true });
  }
}

function goRound(press: KeyboardEvent): void {
  const dialog = getTopDialog();
  const from = document.activeElement;
  if (!from || !dialog?.matches('ion-modal')) return;
  const all = [...dialog.querySelectorAll<HTMLElement>(controls)].filter(isReachable);
  const side = press.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const isAhead = (one: Element) => one !== from && !!(from.compareDocumentPosition(one) & side);
  const next = all.at(press.shiftKey ? -1 : 0);
  if (!next || (dialog.contains(from) && all.some(isAhead))) return;
  press.preventDefault();
  // A wheel has its own control inside.
  (next.shadowRoot?.querySelector<HTMLElement>('[tabindex="0"]') ?? next).focus();
}

function isNowhere(): boolean {
  const { activeElement, body } = document;
  // A whole screen has no name.
  return !activeElement || activeElement === body || activeElement.matches(':disabled, .ion-page');
}

function screenOnTop(): Element | undefined {
  const layer = getTopDialog() ?? document.querySelector('ion-router-outlet');
  const inside = [...(layer?.querySelectorAll(screens) ?? [])].filter((one) => one.checkVisibility());
  return inside.pop() ?? layer ?? undefined;
}

function isReachable(element: Element): boolean {
  return (
    element.checkVisibility({ visibilityProperty: true }) &&
    !element.matches(':disabled, [tabindex="-1"]:not(h1, h2)') &&
    !element.closest('[inert], [aria-hidden=true]')
  );
}

/** On a phone, when it gets the focus. */
const opensKeyboard = (element: Element): boolean => element.matches(typed) && matchMedia('(pointer: coarse)').matches;

function findNext({ around }: Place, screen: Element): HTMLElement | undefined {
  for (const { child, parent, before } of around) {
    if (!screen.contains(parent)) continue;
    const start = child.isConnected ? child : before;
    const isBehind = (one: Element) =>
      !start?.isConnected ||
      (!start.contains(one) && !!(start.compareDocumentPosition(one) & Node.DOCUMENT_POSITION_FOLLOWING));
    const others = [...parent.querySelectorAll<HTMLElement>(`h1, h2, ${controls}`)].filter(
      (one) => isReachable(one) && !opensKeyboard(one),
    );
    const next = others.find(isBehind) ?? others.at(-1);
    if (next) return next;
  }
  return undefined;
}
