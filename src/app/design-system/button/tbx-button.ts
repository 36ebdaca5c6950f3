import { Component, ElementRef, inject } from '@angular/core';

/** The group kit's outlined button. Its press is read on the pointer going down. */
@Component({
  selector: 'tbx-button',
  template: `<button type="button" (click)="pressByKey($event)"><ng-content /></button>`,
  styles: `
    :host {
      display: inline-flex;
    }

    button {
      display: inline-flex;
      gap: var(--space-2);
      align-items: center;
      min-height: var(--touch);
      padding: 0 var(--space-4);
      font: inherit;
      font-weight: var(--weight-strong);
      color: var(--ink);
      cursor: pointer;
      background: var(--card);
      border: 1.5px solid transparent;
      border-radius: var(--radius-m);
    }

    :host(.button-outline) button {
      border-color: var(--ink);
    }
  `,
})
export class TbxButton {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** A press by keyboard has no pointer, so it gets one. */
  protected pressByKey({ detail }: MouseEvent): void {
    if (detail === 0) this.host.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  }
}
