import { Injectable } from '@angular/core';
import { revenueShareBE } from '../endpoints/finance-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class RevenueShareBEApi extends beServices(revenueShareBE) {}
