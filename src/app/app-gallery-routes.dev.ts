import { inject } from '@angular/core';
import type { CanActivateFn, Routes } from '@angular/router';
import { candidateSections } from './candidate/gallery/candidate-sections';
import { BrxRouter } from './core/navigation/brx-router';
import { customerSections } from './customer/gallery/customer-sections';
import { GALLERY_SECTIONS, kitSections } from './design-system/gallery/gallery-sections';
import { sharedSections } from './shared/gallery/shared-sections';
import { startSections } from './start/gallery/start-sections';

const sections = [...kitSections, ...sharedSections, ...startSections, ...candidateSections, ...customerSections];

/** Opens a screen with what another screen would hand over: /open?screen=candidate/interviews/calendar&input={…} */
const openWithInput: CanActivateFn = ({ queryParams: { screen, input } }) => {
  void inject(BrxRouter).setRoot([screen], { state: JSON.parse(input) });
  return false;
};

export const galleryRoutes: Routes = [
  { path: 'open', canActivate: [openWithInput], children: [] },
  {
    path: 'gallery',
    loadComponent: async () => (await import('./design-system/gallery/gallery-page')).GalleryPage,
    providers: [{ provide: GALLERY_SECTIONS, useValue: sections }],
  },
];
