import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiNamed } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { done } from '#core/transport/refusal';
import { type Outcome, outcomeOf } from './outcome';

/** The tags that a customer gives to candidates. */
@Injectable({ providedIn: 'root' })
export class LabelService {
  private readonly api = inject(CustomersCoreApi);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly once = inject(Once);

  getLabels(): Promise<readonly ApiNamed[]> {
    return firstValueFrom(this.api.customerLabelsGetLabelsByCustomerId({ customerid: this.activeUser.id }));
  }

  addLabel({ name }: Pick<ApiNamed, 'name'>): Promise<unknown> {
    const [customerid, customerLabelsInsertLabelsRequestInner] = [this.activeUser.id, [{ name }]];
    return this.once.create({
      content: ['label', name],
      send: () =>
        outcomeOf(this.api.customerLabelsInsertLabels({ customerid, customerLabelsInsertLabelsRequestInner })),
      find: async () => (await this.getLabels()).filter((one) => one.name === name),
    });
  }

  editLabel({ id, name }: ApiNamed): Promise<Outcome> {
    const adminUsersGetByIds200ResponseInner = [{ id, name }];
    return outcomeOf(
      this.api.customerLabelsUpdateLabels({ customerid: this.activeUser.id, adminUsersGetByIds200ResponseInner }),
    );
  }

  removeLabel(labelId: number, customerid: number): Promise<Outcome> {
    return this.once.changeMeanwhile(
      ['label', labelId],
      () => outcomeOf(this.api.customerLabelsDeleteLabels({ customerid, requestBody: [labelId] })),
      async () => (await this.getLabels()).every(({ id }) => id !== labelId) && done,
    );
  }
}
