import { afterNextRender, Component, ElementRef, inject, InjectionToken, type Type, viewChild } from '@angular/core';
import { IonNav } from '@ionic/angular/ion-nav';
import { holdsInput, nameAfterHeading } from '../dialogs/brx-modal-service';
import { Flow } from './flow';

export const FIRST_STEP = new InjectionToken<{ readonly step: Type<unknown>; readonly input: object }>('First step');

/** The modal around a flow's steps. */
@Component({
  selector: 'brx-flow',
  imports: [IonNav],
  template: '<ion-nav (ionNavDidChange)="name()" />',
  host: { '(input)': 'noteTyping($event)' },
})
export class FlowHost {
  private readonly flow = inject(Flow);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly nav = viewChild.required(IonNav);

  constructor() {
    const { step, input } = inject(FIRST_STEP);
    const refuse = (press: Event) => {
      if (!this.flow.isMoving) return;
      press.preventDefault();
      press.stopPropagation();
    };
    this.host.addEventListener('click', refuse, { capture: true });
    afterNextRender(() => {
      const nav = this.nav();
      const stage = {
        push: nav.push.bind(nav),
        setRoot: nav.setRoot.bind(nav),
        pop: () => nav.pop(),
        close: () => this.frame.dismiss(),
      };
      void this.flow.begin(stage, step, input);
    });
  }

  private get frame(): HTMLIonModalElement {
    return this.host.closest('ion-modal')!;
  }

  protected async name(): Promise<void> {
    nameAfterHeading(this.frame, (await this.nav().getActive())?.element);
  }

  protected noteTyping({ target }: Event): void {
    if (holdsInput(target as HTMLElement)) this.flow.holdInput();
  }
}
