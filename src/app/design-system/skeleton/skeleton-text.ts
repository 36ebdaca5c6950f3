import { booleanAttribute, Component, computed, input, numberAttribute, signal } from '@angular/core';
import type { OnInit } from '@angular/core';

const margins: Record<string, string | undefined> = { left: '0', center: '0 auto', right: '0 0 0 auto' };

/** Stands in for lines of text that are still loading. They keep the size that they were first shown with. */
@Component({
  selector: 'bxs-skeleton-text',
  template: `
    <div class="group" aria-busy="true" aria-hidden="true" [class.inline]="isInline()" [style.gap]="gap()">
      @for (line of rows(); track line) {
        <div class="line" [style]="lineLook()"></div>
      }
    </div>
  `,
  styleUrl: './skeleton-text.scss',
})
export class SkeletonText implements OnInit {
  readonly lines = input(1, { transform: numberAttribute });
  readonly lineGap = input('4px');
  readonly hasRandomWidth = input(false, { transform: booleanAttribute });
  readonly width = input('33%');
  readonly height = input('16px');
  readonly position = input<'left' | 'center' | 'right'>('left');
  readonly inline = input(false, { transform: booleanAttribute });

  protected readonly rows = computed(() => Array.from({ length: this.lines() }, (_, index) => index));
  protected readonly lineLook = signal<Record<string, string | undefined>>({});
  protected readonly gap = signal('');
  protected readonly isInline = signal(false);

  ngOnInit(): void {
    this.gap.set(this.lineGap());
    this.isInline.set(this.inline());
    this.lineLook.set({
      height: this.height(),
      width: this.hasRandomWidth() ? `${Math.random() * 100}%` : this.width(),
      margin: margins[this.position()],
      display: this.inline() ? 'inline-block' : 'block',
    });
  }
}
