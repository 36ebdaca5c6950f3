import { Injectable } from '@angular/core';
import { systemStatus } from '../endpoints/system';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class SystemStatusNLApi extends nlServices(systemStatus) {}
