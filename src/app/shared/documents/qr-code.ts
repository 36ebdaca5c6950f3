import { Component, computed, input, resource } from '@angular/core';

/** A text as QR code. What the code is for stands beside it. */
@Component({
  selector: 'brx-qr-code',
  template: `
    @if (picture(); as address) {
      <img [src]="address" [style.width.px]="width()" alt="" />
    }
  `,
  styles: `
    img {
      display: block;
      margin: 0 auto;
      border-radius: var(--radius-s);
    }
  `,
})
export class QrCode {
  readonly text = input.required<string>();
  readonly width = input(150);
  private readonly drawing = resource({
    // A code is often known a moment after its screen.
    params: () => (this.text() ? { text: this.text(), width: this.width() * 2 } : undefined),
    loader: async ({ params: { text, width } }) => {
      const { default: qrcode } = await import('qrcode');
      return qrcode.toDataURL(text, { width, margin: 2 });
    },
  });
  readonly picture = computed(() => (this.drawing.hasValue() ? this.drawing.value() : undefined));
}
