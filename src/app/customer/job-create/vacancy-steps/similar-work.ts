import { inject, Injectable } from '@angular/core';
import { toAddressOneLiner } from '../../../core/common/address-lines';
import { Country } from '../../../core/common/country';
import { CustomerContractType } from '../../../core/common/customer-contract-type';
import { AppController } from '../../../core/pages/app-controller';
import { JobDraft } from '../../../domain/jobs/job-draft';
import { BrxModalService } from '../../../shared/dialogs/brx-modal-service';
import { type SimilarJobs, SimilarJobsModalComponent } from './similar-jobs-modal-component';

/** The law calls a freelancer an employee who does the same work as temps beside them. */
@Injectable({ providedIn: 'root' })
export class SimilarWork {
  private readonly app = inject(AppController);
  private readonly draft = inject(JobDraft);
  private readonly modals = inject(BrxModalService);

  /** Whoever looks for freelancers for the same work has to say that this is another job. The job remembers it. */
  async acknowledge(displayDate: string): Promise<boolean> {
    const isAnother = !!(await this.modals.openModal<boolean>(SimilarJobsModalComponent, {
      ...this.describe(displayDate),
    }));
    if (isAnother) this.draft.change((job) => (job.acknowledgedSimilarWork = true));
    return isAnother;
  }

  private describe(displayDate: string): SimilarJobs {
    const job = this.draft.job();
    const { customer } = this.app;
    const { street, nr: number, bus, zip: zipcode, city } = job;
    const work = job.functionname || job.functionName();
    return {
      imageUrl: customer.getPicturePrimary(),
      currentContractType: CustomerContractType.Interim,
      jobTitle: job.title || work,
      jobTitleSimilarJobs: work,
      clientName: customer.ciename ?? '',
      displayDate,
      location: toAddressOneLiner({ street, number, bus, zipcode, city }, customer.country === Country.France),
    };
  }
}
