import { type EnvironmentProviders, inject, type Provider, provideAppInitializer } from '@angular/core';
import type { CanActivateFn, Routes } from '@angular/router';
import { candidateSections } from './candidate/gallery/candidate-sections';
import { BrxRouter } from './core/navigation/brx-router';
import { type Door, doorTo } from './core/navigation/door';
import { DOOR_FLOWS, Doors } from './core/navigation/doors';
import { customerSections } from './customer/gallery/customer-sections';
import { GALLERY_SECTIONS, kitSections } from './design-system/gallery/gallery-sections';
import { sharedSections } from './shared/gallery/shared-sections';
import { DOCUMENT_SCANNER_STAND_IN } from './shared/phone/document-scanner';
import { DocumentScannerStandIn } from './shared/phone/document-scanner-stand-in';
import { SCANNER_STAND_IN, ScannerStandIn } from './shared/phone/scanner-stand-in';
import { startSections } from './start/gallery/start-sections';
import { timesheetSections } from './timesheets/gallery/timesheet-sections';

const sections = [
  ...kitSections,
  ...sharedSections,
  ...startSections,
  ...candidateSections,
  ...customerSections,
  ...timesheetSections,
];

/**
 * Opens a screen with what another screen would hand over: /open?screen=candidate/interviews/calendar?jobId&input={…}
 * What answers at a door instead of a page opens above the home.
 */
const openWithInput: CanActivateFn = ({ queryParams: { screen, input } }) => {
  const [brxRouter, doors] = [inject(BrxRouter), inject(Doors)];
  const given = JSON.parse(input) as object;
  const door: Door<object> = doorTo(screen);
  // A page with its input in the address is what a reload opens, without the flow before it.
  const hasFlow = !screen.includes('?') && inject(DOOR_FLOWS).some(([path]) => path === door.path);
  if (!hasFlow) void brxRouter.setRoot(...door.wayWith(given));
  else void brxRouter.setRoot([screen.split('/')[0], 'home']).then(() => doors.open(door, given));
  return false;
};

/** Goes on from the screen on show, as its buttons do: dispatchEvent(new CustomEvent('goOn', { detail: 'candidate/planning' })) */
function goOnWhenAsked(): void {
  const brxRouter = inject(BrxRouter);
  addEventListener('goOn', (event) => void brxRouter.navigateTo([(event as CustomEvent<string>).detail]));
}

/** For what only phones have. */
export const standIns: readonly (EnvironmentProviders | Provider)[] = [
  provideAppInitializer(goOnWhenAsked),
  { provide: SCANNER_STAND_IN, useExisting: ScannerStandIn },
  { provide: DOCUMENT_SCANNER_STAND_IN, useExisting: DocumentScannerStandIn },
];

export const galleryRoutes: Routes = [
  { path: 'open', canActivate: [openWithInput], children: [] },
  {
    path: 'gallery',
    loadComponent: async () => (await import('./design-system/gallery/gallery-page')).GalleryPage,
    providers: [{ provide: GALLERY_SECTIONS, useValue: sections }],
  },
];
