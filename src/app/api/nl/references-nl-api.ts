import { Injectable } from '@angular/core';
import { freelanceSubfunctions, references } from '../endpoints/references';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class ReferencesNLApi extends nlServices({ ...references, ...freelanceSubfunctions }) {}
