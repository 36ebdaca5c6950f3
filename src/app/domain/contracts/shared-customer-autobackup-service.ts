import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { AutoBackupContractsBEApi } from '#api/be/auto-backup-contracts-be-api';
import type { ApiAutoBackupDay } from '#api/fr/models/auto-backup';
import { answerOf } from '#core/transport/answer-of';
import { Once } from '#core/transport/once';
import { Outdated } from '#core/transport/refusal';
import { withDates, type WithDates } from '../with-dates';

export interface AutoBackupDay extends Omit<ApiAutoBackupDay, 'day'> {
  readonly day: WithDates<ApiAutoBackupDay['day'], 'at'>;
}

/** The search for somebody else when a candidate cancels. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerAutobackupService {
  private readonly api = inject(AutoBackupContractsBEApi);
  private readonly once = inject(Once);

  getAutoBackupDay(autobackupdayid: number, customerid: number): Observable<AutoBackupDay> {
    return this.api
      .customerAutoBackupContractsBEGet({ customerid, autobackupdayid })
      .pipe(map((found) => ({ ...found, day: withDates(found.day, 'at') })));
  }

  closeAutoBackupDay(autobackupdayid: number, customerid: number): Promise<unknown> {
    const readStatus = async () => (await firstValueFrom(this.getAutoBackupDay(autobackupdayid, customerid))).status;
    return this.once.change(
      ['stand-in', autobackupdayid],
      async () => {
        // Somebody has said yes since, and comes.
        if ((await readStatus()) === 'Filled') throw new Outdated();
        return answerOf(this.api.customerAutoBackupContractsBEClose({ customerid, autobackupdayid }));
      },
      async () => (await readStatus()) === 'Closed',
    );
  }
}
