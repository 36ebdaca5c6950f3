/*
 * Offers the translation endpoints as a root-provided service on the French configuration.
 */
import { Injectable } from '@angular/core';
import { translations } from '../endpoints/system';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class TranslationsFRApi extends frServices(translations) {}
