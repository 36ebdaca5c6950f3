import { Component, computed, inject, input } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { toPieces } from '#shared/formats/plain-text';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** What somebody has written, with its addresses to tap. */
@Component({
  selector: 'brx-message-text',
  template: `
    @for (piece of pieces(); track $index) {
      @if (piece.address) {
        <a [href]="piece.address" (click)="open($event, piece.address)">{{ piece.text }}</a>
      } @else if (piece.isBold) {
        <strong>{{ piece.text }}</strong>
      } @else {
        <span>{{ piece.text }}</span>
      }
    }
  `,
  styles: `
    :host {
      white-space: pre-wrap;
    }

    a {
      color: inherit;
    }
  `,
})
export class MessageText {
  private readonly deeplinkService = inject(DeeplinkService);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly scheme = inject(BrxApp).getUrlScheme();
  readonly content = input.required<string>();
  protected readonly pieces = computed(() => toPieces(this.content(), this.scheme));

  protected open(press: Event, address: string): void {
    press.preventDefault();
    if (address.startsWith(this.scheme)) void this.deeplinkService.handleDeepLink(address);
    else void this.openUrlService.openUrl(address);
  }
}
