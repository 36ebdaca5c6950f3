/*
 * Offers the shared geolocation endpoints as a root-provided service on the French configuration.
 */
import { Injectable } from '@angular/core';
import { geoLocation } from '../endpoints/geolocation';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class GeoLocationFRApi extends frServices(geoLocation) {}
