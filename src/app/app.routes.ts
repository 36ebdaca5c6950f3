import type { Routes } from '@angular/router';
import { galleryRoutes } from './app-gallery-routes';

export const routes: Routes = [...galleryRoutes];
