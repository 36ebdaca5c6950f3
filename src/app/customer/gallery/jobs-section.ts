import { JsonPipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { Candidate } from '../../core/models/candidate';
import { Doors } from '../../core/navigation/doors';
import { AppController } from '../../core/pages/app-controller';
import { Button } from '../../design-system/button/button';
import { emma } from '../../design-system/gallery/demo-people';
import { Specimen } from '../../design-system/gallery/specimen';
import { CustJobService } from '../../domain/jobs/cust-job-service';
import type { Job } from '../../domain/jobs/job';
import * as doors from '../../shared/doors/customer/job-create';

/** Opens what changes and continues jobs, with the newest job of the customer who has signed in. */
@Component({
  selector: 'brx-jobs-section',
  imports: [Button, JsonPipe, Specimen],
  template: `
    <bxs-specimen name="A day of a freelance contract" stacked>
      <bxs-button (click)="editDay()">Hours of a day</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Change the newest job" stacked>
      <bxs-button (click)="editShift()">Its first shift</bxs-button>
      <bxs-button (click)="prolong()">Go on with Emma</bxs-button>
      <bxs-button (click)="createFor()">A job for Emma</bxs-button>
      <bxs-button (click)="editJob()">What it is</bxs-button>
    </bxs-specimen>
    <output>{{ result() | json }}</output>
  `,
})
export class JobsSection {
  private readonly app = inject(AppController);
  private readonly doors = inject(Doors);
  private readonly jobs = inject(CustJobService);

  readonly result = signal<unknown>('…');
  private readonly people = [
    new Candidate({ id: 1001, firstname: 'Emma', lastname: 'Peeters', candpicturl: emma, candpicttinyurl: emma }),
  ];

  private readonly newest = this.getNewestJob();

  private async getNewestJob(): Promise<Job> {
    await this.app.getCustomer();
    return (await this.jobs.getLastJobs(1, this.app.customer))![0];
  }

  async editJob(): Promise<void> {
    const { id: jobId } = await this.newest;
    await this.doors.open(doors.editJob, { jobId });
  }

  async editShift(): Promise<void> {
    const { id: jobId, shifts } = await this.newest;
    this.result.set(await this.doors.open(doors.editShift, { jobId, shiftId: shifts[0].id! }));
  }

  async prolong(): Promise<void> {
    const { id: jobId } = await this.newest;
    await this.doors.open(doors.prolongJob, { jobId, candidates: this.people });
  }

  async createFor(): Promise<void> {
    await this.newest;
    await this.doors.open(doors.createJobFor, { candidates: this.people });
  }

  async editDay(): Promise<void> {
    await this.newest;
    const slots = [{ from: 480, to: 720, break: 0, id: 5 }];
    this.result.set(await this.doors.open(doors.editContractDay, { contractDay: { at: new Date(), slots } }));
  }
}
