import { afterRenderEffect, Component, ElementRef, inject, input, model } from '@angular/core';

export interface Segment {
  readonly id: string;
  readonly text: string;
  /** How many things wait there. */
  readonly count?: number;
  readonly disabled?: boolean;
}

/** The parts of one screen, of which one shows. They scroll sideways and never wrap. */
@Component({
  selector: 'bxs-segments',
  template: `
    @for (segment of segments(); track segment.id) {
      <button
        type="button"
        role="tab"
        [attr.aria-selected]="segment.id === chosen()"
        [attr.tabindex]="segment.id === chosen() ? 0 : -1"
        [disabled]="segment.disabled"
        (click)="chosen.set(segment.id)"
      >
        {{ segment.text }}
        @if (segment.count !== undefined) {
          <span>{{ segment.count }}</span>
        }
      </button>
    }
  `,
  styleUrl: './segments.scss',
  host: { role: 'tablist', '[attr.aria-label]': 'label()', '(keydown)': 'press($event)' },
})
export class Segments {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly segments = input.required<readonly Segment[]>();
  readonly chosen = model.required<string>();
  readonly label = input<string>();

  constructor() {
    afterRenderEffect(() => {
      this.chosen();
      this.segments();
      const tab = this.host.querySelector<HTMLElement>('[aria-selected=true]');
      if (tab) this.host.scrollTo({ left: tab.offsetLeft - (this.host.clientWidth - tab.offsetWidth) / 2 });
    });
  }

  protected press(event: KeyboardEvent): void {
    const open = this.segments().filter(({ disabled }) => !disabled);
    const place = open.findIndex(({ id }) => id === this.chosen());
    const goals: Partial<Record<string, number>> = {
      ArrowLeft: place - 1,
      ArrowRight: place + 1,
      Home: 0,
      End: open.length - 1,
    };
    const goal = goals[event.key];
    if (goal === undefined || !open.length) return;
    event.preventDefault();
    const next = open.at(goal % open.length)!;
    this.chosen.set(next.id);
    const tabs = this.host.querySelectorAll<HTMLElement>('[role=tab]');
    tabs[this.segments().indexOf(next)].focus();
  }
}
