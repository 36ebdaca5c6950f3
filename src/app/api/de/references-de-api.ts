/*
 * Joins the general references with the freelanceSubfunctions endpoints in one service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { freelanceSubfunctions, references } from '../endpoints/references';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class ReferencesDEApi extends deServices({ ...references, ...freelanceSubfunctions }) {}
