import { inject, type Provider } from '@angular/core';
import type { CanActivateFn, Routes } from '@angular/router';
import { candidateSections } from './candidate/gallery/candidate-sections';
import { BrxRouter } from './core/navigation/brx-router';
import { customerSections } from './customer/gallery/customer-sections';
import { GALLERY_SECTIONS, kitSections } from './design-system/gallery/gallery-sections';
import { sharedSections } from './shared/gallery/shared-sections';
import { SCANNER_STAND_IN, ScannerStandIn } from './shared/phone/scanner-stand-in';
import { startSections } from './start/gallery/start-sections';

const sections = [...kitSections, ...sharedSections, ...startSections, ...candidateSections, ...customerSections];

/** Opens a screen with what another screen would hand over: /open?screen=candidate/interviews/calendar&input={…} */
const openWithInput: CanActivateFn = ({ queryParams: { screen, input } }) => {
  void inject(BrxRouter).setRoot([screen], { state: JSON.parse(input) });
  return false;
};

/** For what only phones have. */
export const standIns: readonly Provider[] = [{ provide: SCANNER_STAND_IN, useExisting: ScannerStandIn }];

export const galleryRoutes: Routes = [
  { path: 'open', canActivate: [openWithInput], children: [] },
  {
    path: 'gallery',
    loadComponent: async () => (await import('./design-system/gallery/gallery-page')).GalleryPage,
    providers: [{ provide: GALLERY_SECTIONS, useValue: sections }],
  },
];
