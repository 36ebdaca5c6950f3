import type { GallerySection } from '#design-system/gallery/gallery-sections';

/** Widgets that several areas of candidates use. */
export const candidateSections: readonly GallerySection[] = [
  {
    id: 'function-rating',
    title: 'Rating of a function',
    load: async () => (await import('./function-rating-section')).FunctionRatingSection,
  },
];
