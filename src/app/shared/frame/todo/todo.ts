import { Component, input, output } from '@angular/core';
import type { Glyph } from '#design-system/icon/glyphs';
import { Icon } from '#design-system/icon/icon';
import { Facts } from '#shared/formats/facts';

/**
 * One row of a list of things to do. Without `title` and `text` it shows its content: what carries the attribute
 * "title" stands first. Content with the attribute "end" stands before the arrow.
 */
@Component({
  selector: 'brx-todo',
  imports: [Facts, Icon],
  templateUrl: './todo.html',
  styleUrl: './todo.scss',
  host: { '[attr.title]': 'null', '[style.background]': 'differentBackgroundColor()' },
})
export class TodoComponent {
  readonly title = input<string>();
  readonly text = input<string>();
  readonly id = input<string | number>();
  readonly differentBackgroundColor = input<string>();
  readonly icon = input<Glyph>();
  readonly tone = input<'brand' | 'accent' | 'success' | 'warning'>('brand');
  readonly buttonClick = output();

  protected onClick(): void {
    this.buttonClick.emit();
  }
}
