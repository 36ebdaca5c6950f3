import type { Routes } from '@angular/router';
import { galleryRoutes } from './design-system/gallery/gallery-routes';

export const routes: Routes = [...galleryRoutes];
