/*
 * Exposes the translations endpoints, defined among the system ones, for /v1/de.
 */
import { Injectable } from '@angular/core';
import { translations } from '../endpoints/system';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class TranslationsDEApi extends deServices(translations) {}
