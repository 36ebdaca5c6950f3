import { Component, computed, input } from '@angular/core';
import { Button } from '../button/button';
import type { ShowcaseTileConfig } from './showcase-tile-config';

/** A promotion: a picture with a title, a few words and at most one button. */
@Component({
  selector: 'bxs-showcase-tile',
  imports: [Button],
  template: `
    @let tile = config();
    <h2 [style.color]="tile.titleColor">{{ tile.title }}</h2>
    @if (tile.description) {
      <p>{{ tile.description }}</p>
    }
    @if (tile.button) {
      <bxs-button thin [class.secondary-button]="tile.secondaryButton" (click)="tile.clickFunction?.()">
        @if (tile.buttonIcon) {
          <i aria-hidden="true" [class]="tile.buttonIcon"></i>
        }
        {{ tile.button }}
      </bxs-button>
    }
  `,
  styleUrl: './showcase-tile.scss',
  host: { '[style.background-image]': 'background()' },
})
export class ShowcaseTile {
  readonly config = input.required<ShowcaseTileConfig>();

  protected readonly background = computed(() => {
    const { backgroundImageUrl, backgroundGradient } = this.config();
    const picture = `url(${JSON.stringify(backgroundImageUrl)})`;
    return backgroundGradient ? `linear-gradient(to top right, ${backgroundGradient}), ${picture}` : picture;
  });
}
