export { BX_BXS_PLATFORM, BxsPlatform } from './bxs-platform';
export { ComponentStatusType } from './component-status-type';
export { Icon } from './icon/icon';
export { IconSize, IconStyle, IconType } from './icon/icon-types';
export type { GlyphWeight } from './icon/icon-types';
export type { Glyph } from './icon/glyphs';
