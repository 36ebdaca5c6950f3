import { Injectable } from '@angular/core';
import { geoLocation } from '../endpoints/geolocation';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class GeoLocationNLApi extends nlServices(geoLocation) {}
