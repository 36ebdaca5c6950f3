import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import { quietly } from '#core/errors/quietly';
import { AppController } from '#core/pages/app-controller';
import { SharedCustomerCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import {
  type AutoBackupDay,
  SharedCustomerAutobackupService,
} from '#domain/contracts/shared-customer-autobackup-service';
import { SharedCustomerSubfunctionsService } from '#domain/customers/shared-customer-subfunctions-service';
import type { ContractCardConfig } from '#shared/work/contracts/shared-contract-card';

/** A day on which somebody fell out, and the person it is about. */
export interface Search extends Pick<AutoBackupDay, 'id' | 'status'> {
  readonly card: ContractCardConfig;
  readonly cancelled?: ApiCandidate;
  readonly standIn?: ApiCandidate & NonNullable<AutoBackupDay['replacement']>;
}

/** The customer's searches for stand-ins. */
@Injectable({ providedIn: 'root' })
export class CustomerAutobackupService {
  private readonly app = inject(AppController);
  private readonly candidates = inject(SharedCustomerCandidateService);
  private readonly shared = inject(SharedCustomerAutobackupService);
  private readonly subfunctions = inject(SharedCustomerSubfunctionsService);

  getAutoBackupDayId(id: number) {
    return this.shared.getAutoBackupDay(id, this.app.customer.id);
  }

  closeAutoBackupDay(id: number) {
    return this.shared.closeAutoBackupDay(id, this.app.customer.id);
  }

  async getSearch(id: number): Promise<Search> {
    const day = await firstValueFrom(this.getAutoBackupDayId(id));
    const { originalCandidateId, customerSubfunctionId, replacement } = day;
    const { customer } = this.app;
    const ids = [originalCandidateId, replacement?.candidateId].filter((one) => one !== undefined);
    const [people, work] = await Promise.all([
      firstValueFrom(this.candidates.getCandidatesBasicInformation(ids)),
      customerSubfunctionId
        ? quietly(this.subfunctions.getCustomerSubfunctionBasic(customer.id, customerSubfunctionId))
        : undefined,
    ]);
    const standIn = people.find((person) => person.id === replacement?.candidateId);
    return {
      id: day.id,
      status: day.status,
      card: {
        imageUrl: customer.storypict1url,
        title: day.title ?? '',
        from: day.day.at,
        company: customer.commercialname,
        location: day.location?.city,
        jointCommitee: work?.subfunction.name || undefined,
      },
      cancelled: people.find((person) => person.id === originalCandidateId),
      standIn: standIn && replacement ? { ...standIn, ...replacement } : undefined,
    };
  }
}
