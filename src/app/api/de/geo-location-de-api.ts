/*
 * Offers the geoLocation endpoints as a root-provided service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { geoLocation } from '../endpoints/geolocation';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class GeoLocationDEApi extends deServices(geoLocation) {}
