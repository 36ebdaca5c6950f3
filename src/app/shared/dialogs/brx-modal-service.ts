import { DOCUMENT } from '@angular/common';
import { inject, Injectable, Injector, reflectComponentType, type Type } from '@angular/core';
import { NavigationStart } from '@angular/router';
import type { ModalOptions } from '@ionic/angular';
import { filter, from, fromEvent, type Observable } from 'rxjs';
import { ModalController } from '#core/feedback/overlay-controllers';
import { isChanging } from '#core/pages/action';
import { ActiveViews } from '#core/navigation/active-views';
import { BrxRouter } from '#core/navigation/brx-router';
import { ScreenStack } from '#core/navigation/screen-stack';
import { ModalParams } from './modal-params';
import { getOpenModals, getReachableModal } from './modal-stack';

type Props = Readonly<Record<string, unknown>>;

export type BrxModalOptions = Omit<ModalOptions, 'component' | 'componentProps'> & {
  /** That of the opening screen, for a modal that needs services of its feature. */
  readonly injector?: Injector;
  /** What the screens of the modal go back in. Without it, going back closes the modal. */
  readonly stack?: ScreenStack;
};

export interface ModalOutcome<Result> {
  readonly data?: Result;
  readonly role?: string;
}

interface BackButtonEvent {
  readonly detail: { register(priority: number, close: () => void): void };
}

/** Where the UI kit's own overlays answer the back button. */
const overlayPriority = 100;

/** Opens screens over the screen. Each call waits until its modal is closed, and gives what the modal gave back. */
@Injectable({ providedIn: 'root' })
export class BrxModalService {
  private readonly modalController = inject(ModalController);
  private readonly injector = inject(Injector);
  private readonly router = inject(BrxRouter);
  private readonly stacks = new WeakMap<HTMLIonModalElement, ScreenStack>();
  private readonly filledIn = new WeakSet<Element>();

  constructor() {
    const document = inject(DOCUMENT);
    this.closeByKeys(document);
    fromEvent(document, 'input').subscribe(({ target }) => {
      const modal = holdsInput(target as Element) && (target as Element).closest('ion-modal');
      if (modal) this.filledIn.add(modal);
    });
    fromEvent(document, 'ionModalWillPresent').subscribe(({ target }) => nameAfterHeading(target as HTMLElement));
    this.router.events$
      .pipe(filter((event) => event instanceof NavigationStart && event.url.startsWith('/errors/')))
      .subscribe(() => this.dismissAllModals());
  }

  openModal<Result>(component: Type<unknown>, props?: Props, options?: BrxModalOptions): Promise<Result | undefined> {
    return this.modal(component, props, { backdropDismiss: false, ...options });
  }

  /** The modal opens at the call, whether or not anybody listens. */
  openModalObservable<Result>(
    component: Type<unknown>,
    props?: Props,
    options?: BrxModalOptions,
  ): Observable<Result | undefined> {
    return from(this.openModal<Result>(component, props, options));
  }

  /** A sheet at the bottom of the screen, as high as its content. */
  openBottomModal<Result>(
    component: Type<unknown>,
    props?: Props,
    options?: BrxModalOptions,
  ): Promise<Result | undefined> {
    const cssClass = [options?.cssClass ?? [], 'bottom-modal'].flat().join(' ');
    return this.openModal(component, props, { ...options, cssClass });
  }

  /** Like `openModal`, but a tap beside the modal closes it. */
  async modal<Result>(component: Type<unknown>, props?: Props, options?: BrxModalOptions): Promise<Result | undefined> {
    return (await this.modalOutcome<Result>(component, props, options)).data;
  }

  /** Like `modal`, for those who also want to know how it was closed. */
  async modalOutcome<Result>(
    component: Type<unknown>,
    props: Props = {},
    { injector = this.injector, stack: givenStack, ...options }: BrxModalOptions = {},
  ): Promise<ModalOutcome<Result>> {
    const stack: ScreenStack = givenStack ?? {
      canPop: () => false,
      pop: () => modal.dismiss(),
      getCurrentState: <State>() => props as State,
    };
    const modal = await this.modalController.create({
      ...options,
      component,
      componentProps: inputsAmong(props, component),
      injector: Injector.create({
        parent: injector,
        providers: [
          { provide: ModalParams, useValue: new ModalParams(props) },
          { provide: ScreenStack, useValue: stack },
        ],
      }),
    });
    this.stacks.set(modal, stack);
    // Before it opens: a modal that is closed at once would never answer.
    const outcome = modal.onDidDismiss<Result>();
    // What the modal was asked for may be sent next.
    void outcome.then(() => setTimeout(() => this.readFailedScreenAnew()));
    await modal.present();
    return outcome;
  }

  /** Trouble in a modal has the screen below read anew, which may have failed, too. */
  private readFailedScreenAnew(): void {
    const visit = this.router.top();
    if (!isChanging() && !getOpenModals().length && ActiveViews.hasFailed(visit)) void ActiveViews.readAnew(visit);
  }

  modalObservable<Result>(
    component: Type<unknown>,
    props?: Props,
    options?: BrxModalOptions,
  ): Observable<Result | undefined> {
    return from(this.modal<Result>(component, props, options));
  }

  /** Whether somebody has typed something in an open modal. */
  holdsInput(): boolean {
    return getOpenModals().some((modal) => this.filledIn.has(modal));
  }

  /** Closes the modal with that id, or the one on top. */
  dismiss(data?: unknown, role?: string, id?: string): Promise<boolean> {
    return this.modalController.dismiss(data, role, id);
  }

  dismissAllModals(data?: unknown, marker?: string): void {
    BrxModalService.dismissAllModals(data, marker);
  }

  /**
   * Closes the modals from the oldest on; its opener gets the data. The walk ends at the first other modal
   * whose markup holds the marker, such as "<brx-jobcreate-modal".
   */
  static dismissAllModals(data?: unknown, marker?: string): void {
    const modals = getOpenModals();
    for (const [index, modal] of modals.entries()) {
      if (index < modals.length - 1) modal.style.display = 'none';
      if (index === 0) {
        console.log('brxController.dismissAllModals --> Dismissing bottom modal with data:', Object.keys(Object(data)));
        void modal.dismiss(data);
      } else if (marker && modal.outerHTML.includes(marker)) return;
      else void modal.dismiss();
    }
  }

  /** The kit lets the back button and Escape close only what a tap beside it closes too. */
  private closeByKeys(document: Document): void {
    const modalToClose = () => {
      const modal = getReachableModal();
      return modal?.backdropDismiss ? undefined : modal;
    };
    fromEvent<BackButtonEvent>(document, 'ionBackButton').subscribe(({ detail }) => {
      const modal = modalToClose();
      if (modal) detail.register(overlayPriority, () => this.goBackIn(modal));
    });
    fromEvent<KeyboardEvent>(document, 'keydown')
      .pipe(filter(({ key, defaultPrevented }) => key === 'Escape' && !defaultPrevented))
      .subscribe(() => {
        const modal = modalToClose();
        if (modal) this.goBackIn(modal);
      });
  }

  /** The keys do what the arrow at the top of the modal's screen does. */
  private goBackIn(modal: HTMLIonModalElement): void {
    leaveField();
    const stack = this.stacks.get(modal);
    const screen = ActiveViews.getActiveViews()
      .filter((view) => view.stack === stack)
      .at(-1);
    void (screen ? screen.goBack() : stack?.pop());
  }
}

/** What was typed into some fields counts once they are left. The press on an arrow leaves them, the keys don't. */
function leaveField(): void {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement)) return;
  field.blur();
  // Whoever stays after a question goes on typing. On a phone this would open the keyboard.
  if (!matchMedia('(pointer: coarse)').matches) field.focus();
}

/** A search and a tick are quickly made once more. */
export const holdsInput = (field: Element): boolean => !field.matches('[type=checkbox], [type=radio], [type=search]');

/** Screen readers announce a modal by what stands at the top of its screen. */
export function nameAfterHeading(modal: HTMLElement, screen = modal): void {
  const name = screen.querySelector('h1, h2, ion-title')?.textContent?.trim();
  if (name) modal.shadowRoot?.querySelector('[role="dialog"]')?.setAttribute('aria-label', name);
}

/** A screen may declare inputs; the others it reads from its `ModalParams`. */
export function inputsAmong(props: Props, component: Type<unknown>): Props {
  const names = reflectComponentType(component)?.inputs.map(({ templateName }) => templateName) ?? [];
  return Object.fromEntries(Object.entries(props).filter(([name]) => names.includes(name)));
}
