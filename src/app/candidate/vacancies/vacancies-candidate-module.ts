import { NgModule } from '@angular/core';
import { mapToCanDeactivate, RouterModule, type Routes } from '@angular/router';
import { VacanciesCandidateGroupPage } from './group/vacancies-candidate-group-page';
import { VacanciesCandidateOverviewPage } from './overview/vacancies-candidate-overview-page';
import { VacanciesCandidateLeaveGuard } from './vacancies-candidate-leave-guard';

const screens: Routes = [
  { path: '', pathMatch: 'full', component: VacanciesCandidateOverviewPage },
  { path: 'group', component: VacanciesCandidateGroupPage },
  {
    path: 'details',
    loadComponent: () => import('../jobs/detail/job-detail-component').then((m) => m.JobDetailComponent),
  },
];
const canDeactivate = mapToCanDeactivate([VacanciesCandidateLeaveGuard]);

@NgModule({ imports: [RouterModule.forChild(screens.map((screen) => ({ ...screen, canDeactivate })))] })
export class VacanciesCandidateModule {}
