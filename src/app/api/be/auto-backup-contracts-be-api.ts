import { Injectable } from '@angular/core';
import { autoBackupBE } from '../endpoints/auto-backup-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class AutoBackupContractsBEApi extends beServices(autoBackupBE) {}
