import { Component, DestroyRef, inject, input, linkedSignal, output } from '@angular/core';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { PdfViewer } from '#shared/documents/pdf-viewer';

const secondsToRead = 5;

/** A document that people can only leave behind once it has stood there for a moment. */
@Component({
  selector: 'brx-document-to-read',
  imports: [PdfViewer, SkeletonText],
  template: `
    @if (secondsLeft() === undefined) {
      <bxs-skeleton-text aria-busy="true" [lines]="8" width="100%" lineGap="16px" />
    }
    <brx-pdf-viewer [attr.aria-label]="label()" [src]="src()" (loaded)="count()" (failed)="failed.emit($event)" />
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class DocumentToRead {
  readonly src = input.required<string>();
  readonly label = input.required<string>();
  readonly left = output<number>();
  readonly failed = output<unknown>();

  /** Nothing until the document is there. */
  protected readonly secondsLeft = linkedSignal<string, number | undefined>({
    source: this.src,
    computation: () => undefined,
  });
  private ticking?: ReturnType<typeof setInterval>;

  constructor() {
    inject(DestroyRef).onDestroy(() => clearInterval(this.ticking));
  }

  protected count(): void {
    clearInterval(this.ticking);
    this.tell(secondsToRead);
    this.ticking = setInterval(() => {
      this.tell(this.secondsLeft()! - 1);
      if (!this.secondsLeft()) clearInterval(this.ticking);
    }, 1000);
  }

  private tell(seconds: number): void {
    this.secondsLeft.set(seconds);
    this.left.emit(seconds);
  }
}
