import type { Type } from '@angular/core';

export interface GallerySection {
  readonly id: string;
  readonly title: string;
  readonly load: () => Promise<Type<unknown>>;
}

/** Each section is a component that shows parts of the kit in all their states. */
export const gallerySections: readonly GallerySection[] = [
  { id: 'icons', title: 'Icons', load: async () => (await import('./icons-section')).IconsSection },
];
