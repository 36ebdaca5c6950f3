/*
 * Shows a text with an icon that fits its type, which also becomes the CSS class of the element.
 * The config is looked up in a table of icons, and a missing config stops the component at its
 * start.
 */
import { Component, computed, input } from '@angular/core';
import type { OnInit } from '@angular/core';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/icon';

export interface FeedbackCardConfig {
  readonly type: 'info' | 'warning' | 'error';
  readonly text?: string;
}

/**
 * A type without an entry gives undefined, and the template then leaves out the icon.
 */
const icons: Record<string, Glyph | undefined> = {
  error: 'circle-exclamation',
  warning: 'triangle-exclamation',
  info: 'circle-info',
};

/** One line of feedback under a field. */
@Component({
  selector: 'tbx-feedback-card',
  imports: [Icon],
  template: `
    @if (icon(); as name) {
      <bxs-icon weight="solid" [name]="name" />
    }
    @if (config()?.text; as text) {
      <span>{{ text }}</span>
    }
  `,
  styleUrl: './feedback-card.scss',
  host: { '[class]': 'config()?.type' },
})
export class FeedbackCard implements OnInit {
  readonly config = input<FeedbackCardConfig>();

  protected readonly icon = computed(() => icons[this.config()?.type ?? '']);

  ngOnInit(): void {
    // Checked once, after the first inputs are set.
    if (!this.config()) throw new Error('IFeedbackCardComponent config not implemented!');
  }
}
