import { Component } from '@angular/core';
import { glyphs } from '../icon/glyphs';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/icon';
import { IconSize, IconType } from '../icon/icon-types';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-icons-section',
  imports: [Icon, Specimen],
  template: `
    <bxs-specimen name="Types and sizes">
      @for (type of types; track type) {
        <bxs-icon [type]="type" size="size26" />
      }
      @for (size of sizes; track size) {
        <bxs-icon type="heart" faStyle="solid" [size]="size" />
      }
    </bxs-specimen>
    <bxs-specimen name="Weights">
      @for (weight of weights; track weight) {
        <bxs-icon name="handshake" [weight]="weight" size="size34" />
        <bxs-icon name="chevron-right" [weight]="weight" size="size34" />
      }
    </bxs-specimen>
    <bxs-specimen name="Names">
      @for (name of names; track name) {
        <figure>
          <bxs-icon [name]="name" size="size26" />
          <figcaption>{{ name }}</figcaption>
        </figure>
      }
    </bxs-specimen>
  `,
  styles: `
    figure {
      width: 5.5rem;
      margin: 0;
      text-align: center;
    }

    figcaption {
      font-size: var(--text-xs);
      color: var(--ink-soft);
      overflow-wrap: anywhere;
    }
  `,
})
export class IconsSection {
  readonly types = Object.values(IconType).filter((type) => type !== 'none');
  readonly sizes = Object.values(IconSize).filter((size) => size !== 'none');
  readonly weights = ['thin', 'light', 'regular', 'solid'] as const;
  readonly names = Object.keys(glyphs) as Glyph[];
}
