import { Injectable } from '@angular/core';
import { geoLocation } from '../endpoints/geolocation';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class GeoLocationBEApi extends beServices(geoLocation) {}
