import { Injectable } from '@angular/core';
import { systemStatus } from '../endpoints/system';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class SystemStatusBEApi extends beServices(systemStatus) {}
