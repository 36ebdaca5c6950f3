import type { Routes } from '@angular/router';
import { GALLERY_SECTIONS, kitSections } from './design-system/gallery/gallery-sections';
import { sharedSections } from './shared/gallery/shared-sections';
import { startSections } from './start/gallery/start-sections';

export const galleryRoutes: Routes = [
  {
    path: 'gallery',
    loadComponent: async () => (await import('./design-system/gallery/gallery-page')).GalleryPage,
    providers: [{ provide: GALLERY_SECTIONS, useValue: [...kitSections, ...sharedSections, ...startSections] }],
  },
];
