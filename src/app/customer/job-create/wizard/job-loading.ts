import { inject, Injectable } from '@angular/core';
import { AppController } from '#core/pages/app-controller';
import { Refusal } from '#core/transport/refusal';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { Job } from '#domain/jobs/job';

/** Reads a job that exists, as its customer may change it, with what is known of them now. */
@Injectable({ providedIn: 'root' })
export class JobLoading {
  private readonly app = inject(AppController);
  private readonly jService = inject(CustJobService);

  async getJob(id: number, knowsCustomer = false): Promise<Job> {
    const [record]: [{ shifts?: unknown; message?: string } | undefined, unknown] = await Promise.all([
      this.jService.getJobAndShifts(id),
      knowsCustomer || this.app.getCustomer(),
    ]);
    if (!record?.shifts) throw new Refusal([{ message: record?.message }]);
    return new Job(record, this.app.customer).fromYN();
  }
}
