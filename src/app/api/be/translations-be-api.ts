import { Injectable } from '@angular/core';
import { translations } from '../endpoints/system';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class TranslationsBEApi extends beServices(translations) {}
