/*
 * Offers the references endpoints as one app-wide injectable service built by coreServices.
 */
import { Injectable } from '@angular/core';
import { references } from '../endpoints/references';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class ReferencesCoreApi extends coreServices(references) {}
