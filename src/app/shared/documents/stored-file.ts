import { Component, inject, input, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { OpenUrlService } from '../phone/open-url-service';

/** Something that was uploaded. What is no picture opens outside the app. */
@Component({
  selector: 'brx-stored-file',
  imports: [Button, TranslatePipe],
  template: `
    @if (isPicture()) {
      <img [alt]="alt()" [src]="src()" (error)="isPicture.set(false)" />
    } @else {
      <p>{{ 'viewer.noPicture' | translate }}</p>
      <bxs-button expand="block" (click)="openUrlService.openUrl(src())">{{ 'viewer.open' | translate }}</bxs-button>
    }
  `,
  styles: `
    :host {
      display: block;
    }

    p {
      margin: 0 0 var(--space-3);
    }

    img {
      display: block;
      max-width: var(--widest, 100%);
      height: var(--height, auto);
      margin: auto;
      border-radius: var(--radius-m);
    }
  `,
})
export class StoredFile {
  protected readonly openUrlService = inject(OpenUrlService);
  readonly src = input.required<string>();
  readonly alt = input('');
  readonly isPicture = linkedSignal(() => !!this.src());
}
