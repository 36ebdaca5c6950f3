import type { EnvironmentProviders, Provider } from '@angular/core';
import type { Routes } from '@angular/router';

/**
 * The shipped app has no gallery and no stand-ins. Builds for development and for the journeys (configuration "gallery")
 * take app-gallery-routes.dev.ts in place of this file.
 */
export const galleryRoutes: Routes = [];
export const standIns: readonly (EnvironmentProviders | Provider)[] = [];
