/*
 * Exposes the translations endpoints, defined among the system ones, as a root-provided service.
 */
import { Injectable } from '@angular/core';
import { translations } from '../endpoints/system';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class TranslationsCoreApi extends coreServices(translations) {}
