import { Injectable } from '@angular/core';
import { freelanceSubfunctions, references } from '../endpoints/references';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class ReferencesBEApi extends beServices({ ...references, ...freelanceSubfunctions }) {}
