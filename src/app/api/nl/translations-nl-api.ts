import { Injectable } from '@angular/core';
import { translations } from '../endpoints/system';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class TranslationsNLApi extends nlServices(translations) {}
