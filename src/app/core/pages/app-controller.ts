import { Injectable } from '@angular/core';
import { BaseController } from './base-controller';

/** The controller for what belongs to no feature. */
@Injectable({ providedIn: 'root' })
export class AppController extends BaseController {}
