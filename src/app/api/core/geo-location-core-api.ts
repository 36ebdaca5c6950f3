import { Injectable } from '@angular/core';
import { geoLocation } from '../endpoints/geolocation';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class GeoLocationCoreApi extends coreServices(geoLocation) {}
