import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CustomersCoreApi } from '../../api/core/customers-core-api';
import type { ApiNamed } from '../../api/core/models/shared';
import { BX_ACTIVE_USER } from '../../core/app-context/active-user';
import { type Answer, answerOf } from './answer-of';

/** The tags that a customer gives to candidates. */
@Injectable({ providedIn: 'root' })
export class LabelService {
  private readonly api = inject(CustomersCoreApi);
  private readonly activeUser = inject(BX_ACTIVE_USER);

  getLabels(): Promise<readonly ApiNamed[]> {
    return firstValueFrom(this.api.customerLabelsGetLabelsByCustomerId({ customerid: this.activeUser.id }));
  }

  addLabel({ name }: Pick<ApiNamed, 'name'>): Promise<Answer> {
    const customerLabelsInsertLabelsRequestInner = [{ name }];
    return answerOf(
      this.api.customerLabelsInsertLabels({ customerid: this.activeUser.id, customerLabelsInsertLabelsRequestInner }),
    );
  }

  editLabel({ id, name }: ApiNamed): Promise<Answer> {
    const adminUsersGetByIds200ResponseInner = [{ id, name }];
    return answerOf(
      this.api.customerLabelsUpdateLabels({ customerid: this.activeUser.id, adminUsersGetByIds200ResponseInner }),
    );
  }

  removeLabel(labelId: number, customerid: number): Promise<Answer> {
    return answerOf(this.api.customerLabelsDeleteLabels({ customerid, requestBody: [labelId] }));
  }
}
