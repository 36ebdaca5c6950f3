import type { ElementRef } from '@angular/core';
import { afterNextRender, booleanAttribute, Component, input, signal, viewChild } from '@angular/core';
import { ComponentStatusType } from '../component-status-type';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/icon';
import type { GlyphWeight } from '../icon/icon-types';

/** A line of text in the colour of a status. The class "title" makes it a heading. */
@Component({
  selector: 'bxs-label',
  imports: [Icon],
  templateUrl: './label.html',
  styleUrl: './label.scss',
})
export class Label {
  readonly icon = input<Glyph>();
  readonly iconType = input<GlyphWeight>('regular');
  readonly iconRight = input(false, { transform: booleanAttribute });
  readonly status = input<ComponentStatusType>(ComponentStatusType.default);

  private readonly text = viewChild<ElementRef<HTMLElement>>('text');
  protected readonly isEmpty = signal(false);

  constructor() {
    afterNextRender(() => this.isEmpty.set(!this.text()?.nativeElement.hasChildNodes()));
  }
}
