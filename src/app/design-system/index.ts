export { Icon } from './icon/icon';
export { IconSize, IconStyle, IconType } from './icon/icon-types';
export type { GlyphWeight } from './icon/icon-types';
export type { Glyph } from './icon/glyphs';
