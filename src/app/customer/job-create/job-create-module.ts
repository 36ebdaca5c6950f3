import { inject, NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { Create4FavoriteModal } from '../payment/favorite-overview/create-4-favorite-modal';
import { EditJobPage } from './information/edit-job-page';
import { JobCreateController } from './wizard/job-create-controller';
import { jobScreens } from './wizard/job-screens';
import { JobSteps } from './wizard/job-steps';

const { pages } = jobScreens;

/** An address opens the first page without the steps of a button, so the draft before would still be there. */
function beginAnew(): boolean {
  inject(JobCreateController).cleanupEverything();
  inject(JobDraft).set({ jobFlowType: JobCreateFlow.createVaca });
  return true;
}

/** Pages of the wizard that have an address, too. "Continue" goes on in the wizard. */
@NgModule({
  imports: [
    RouterModule.forChild([
      {
        path: '',
        canActivate: [() => !!(inject(JobSteps).screens = jobScreens)],
        children: [
          { path: '', pathMatch: 'full', redirectTo: 'job-info' },
          { path: 'job-info', component: pages['job-info'], canActivate: [beginAnew] },
          { path: 'create-shift', component: pages['create-shift'] },
          { path: 'overview', component: pages.overview },
          { path: 'favorite-overview', component: Create4FavoriteModal },
          { path: 'favorite-overview-page', component: Create4FavoriteModal },
          { path: 'choose-favorite', component: pages['choose-favorite'] },
          { path: 'thank-you', component: pages['thank-you'] },
          { path: 'select-job', component: pages['select-job'] },
          { path: 'edit-job', component: EditJobPage },
        ],
      },
    ]),
  ],
})
export class JobCreateModule {}
