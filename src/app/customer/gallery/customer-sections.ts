import type { GallerySection } from '#design-system/gallery/gallery-sections';

/** Widgets that several areas of customers use. */
export const customerSections: readonly GallerySection[] = [
  {
    id: 'certificates',
    title: 'Certificates and bans',
    load: async () => (await import('./certificates-section')).CertificatesSection,
  },
  { id: 'jobs', title: 'Doors to jobs', load: async () => (await import('./jobs-section')).JobsSection },
  { id: 'offers', title: 'Before an offer', load: async () => (await import('./offers-section')).OffersSection },
  { id: 'qualities', title: 'Qualities', load: async () => (await import('./qualities-section')).QualitiesSection },
  {
    id: 'vacancy-forms',
    title: 'Vacancy forms',
    load: async () => (await import('./vacancy-forms-section')).VacancyFormsSection,
  },
];
