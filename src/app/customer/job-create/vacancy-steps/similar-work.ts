import { inject, Injectable } from '@angular/core';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { AppController } from '#core/pages/app-controller';
import type { Job } from '#domain/jobs/job';
import { JobDraft } from '#domain/jobs/job-draft';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { type SimilarJobs, SimilarJobsModalComponent } from './similar-jobs-modal-component';

interface NewWork {
  readonly contractType: CustomerContractType;
  readonly title?: string;
  /** What it is called without a title of its own. */
  readonly work: string;
  readonly displayDate: string;
  readonly place: Partial<Pick<Job, 'street' | 'nr' | 'bus' | 'zip' | 'city'>>;
}

/** The law calls a freelancer an employee who does the same work as temps beside them. */
@Injectable({ providedIn: 'root' })
export class SimilarWork {
  private readonly app = inject(AppController);
  private readonly draft = inject(JobDraft);
  private readonly modals = inject(BrxModalService);

  /** Asks whether this is another job than one for the same work that is open. The job remembers the answer. */
  async acknowledge(displayDate: string): Promise<boolean> {
    const job = this.draft.job();
    const work = job.functionname || job.functionName();
    const { Interim: contractType } = CustomerContractType;
    const isAnother = await this.isAnotherJob({ contractType, title: job.title, work, displayDate, place: job });
    if (isAnother) this.draft.change((changed) => (changed.acknowledgedSimilarWork = true));
    return isAnother;
  }

  async isAnotherJob({ contractType, title, work, displayDate, place }: NewWork): Promise<boolean> {
    const { customer } = this.app;
    const { street, nr: number, bus, zip: zipcode, city } = place;
    const given: SimilarJobs = {
      currentContractType: contractType,
      displayDate,
      jobTitle: title || work,
      jobTitleSimilarJobs: work,
      imageUrl: customer.getPicturePrimary(),
      clientName: customer.ciename ?? '',
      location: formatAddressOneLine({ street, number, bus, zipcode, city }, customer.country === Country.France),
    };
    return !!(await this.modals.openModal<boolean>(SimilarJobsModalComponent, { ...given }));
  }
}
