import { Component, signal } from '@angular/core';
import { Specimen } from '#design-system/gallery/specimen';
import { SuccessScreenKind, type SuccessState } from '../frame/success/success-kinds';
import { SuccessPage } from '../frame/success/success-page';

/** All cards, each as high as a small phone. */
@Component({
  selector: 'brx-success-section',
  imports: [Specimen, SuccessPage],
  template: `
    @for (state of states(); track $index) {
      <bxs-specimen stacked [name]="state.screen ?? ''">
        <brx-success isModal [state]="state" />
      </bxs-specimen>
    }
  `,
  styles: `
    brx-success {
      position: relative;
      display: block;
      height: 560px;
      border: 1px solid var(--line);
    }
  `,
})
export class SuccessSection {
  readonly states = signal<readonly SuccessState[]>(
    Object.values(SuccessScreenKind).map((screen) => ({
      screen,
      name: 'Emma Peeters',
      candidatename: 'Emma Peeters',
      commercialname: 'Koffie & Co',
      nett: 96.5,
      price: 148,
      validated: false,
    })),
  );
}
