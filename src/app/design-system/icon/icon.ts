import { Component, computed, input } from '@angular/core';
import type { Glyph } from './glyphs';
import type { GlyphWeight, IconSize, IconStyle, IconType } from './icon-types';

const glyphOfType: Record<IconType, Glyph | undefined> = {
  user: 'user',
  euro: 'euro-sign',
  upload: 'upload',
  heart: 'heart',
  qr: 'qrcode',
  sparkles: 'sparkles',
  none: undefined,
};

/** One pictogram, by `name` or as one of the kit's icon types. It is decoration: the words beside it say what it means. */
@Component({
  selector: 'bxs-icon',
  template: '',
  host: { 'aria-hidden': 'true', '[class]': 'classes()', '[style.font-size]': 'fontSize()' },
})
export class Icon {
  readonly name = input<Glyph>();
  readonly weight = input<GlyphWeight>('regular');
  readonly type = input<IconType>();
  readonly size = input<IconSize>();
  /** The weight under the name that goes with `type`; it wins over `weight`. */
  readonly faStyle = input<IconStyle>();

  protected readonly classes = computed(() => {
    const glyph = this.name() ?? glyphOfType[this.type() ?? 'none'];
    return glyph ? `fa-${this.faStyle() ?? this.weight()} fa-${glyph}` : '';
  });

  protected readonly fontSize = computed(() => {
    const size = this.size();
    return size && size !== 'none' ? `${size.slice('size'.length)}px` : null;
  });
}
