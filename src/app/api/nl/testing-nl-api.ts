import { Injectable } from '@angular/core';
import { testingNL } from '../endpoints/testing-nl';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class TestingNLApi extends nlServices(testingNL) {}
