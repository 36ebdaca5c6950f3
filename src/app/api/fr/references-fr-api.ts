/*
 * Joins the shared reference endpoints with the French ones, which take precedence on equal keys.
 */
import { Injectable } from '@angular/core';
import { references } from '../endpoints/references';
import { referencesFR } from '../endpoints/references-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class ReferencesFRApi extends frServices({ ...references, ...referencesFR }) {}
