/*
 * Turns the French auto-backup endpoint table into a root-provided Angular service.
 */
import { Injectable } from '@angular/core';
import { autoBackupFR } from '../endpoints/auto-backup-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class AutoBackupContractsFRApi extends frServices(autoBackupFR) {}
