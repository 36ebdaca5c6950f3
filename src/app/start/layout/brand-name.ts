import { Component, inject } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';

/** The name of the running brand, as its logo writes it. */
@Component({
  selector: 'brx-brand-name',
  template: `{{ name }}`,
  styles: `
    :host {
      font-size: var(--text-xxl);
      font-weight: var(--weight-bold);
      line-height: 1;
      letter-spacing: -0.04em;
      color: var(--brand-strong);
    }
  `,
})
export class BrandName {
  protected readonly name = inject(BrxApp).brandSettings.name.toLowerCase();
}
