import { Injectable } from '@angular/core';
import { testingBE } from '../endpoints/testing-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class TestingBEApi extends beServices(testingBE) {}
