import { Injectable } from '@angular/core';
import { finance } from '../endpoints/finance';
import { financeBE } from '../endpoints/finance-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class FinanceBEApi extends beServices({ ...finance, ...financeBE }) {}
