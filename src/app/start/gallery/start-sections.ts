import type { GallerySection } from '#design-system/gallery/gallery-sections';

/** What else opens only after a link, or for few people. */
export const startSections: readonly GallerySection[] = [
  { id: 'links', title: 'Links', load: async () => (await import('./links-section')).LinksSection },
  { id: 'dialogues', title: 'First login', load: async () => (await import('./dialogues-section')).DialoguesSection },
];
