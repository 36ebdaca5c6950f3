import { NgModule } from '@angular/core';
import { mapToCanDeactivate, RouterModule, type Routes } from '@angular/router';
import { later } from '../../shared/frame/later/later';
import { VacanciesCandidateGroupPage } from './group/vacancies-candidate-group-page';
import { VacanciesCandidateOverviewPage } from './overview/vacancies-candidate-overview-page';
import { VacanciesCandidateLeaveGuard } from './vacancies-candidate-leave-guard';

const screens: Routes = [
  { path: '', pathMatch: 'full', component: VacanciesCandidateOverviewPage },
  { path: 'group', component: VacanciesCandidateGroupPage },
  ...later,
];
const canDeactivate = mapToCanDeactivate([VacanciesCandidateLeaveGuard]);

@NgModule({ imports: [RouterModule.forChild(screens.map((screen) => ({ ...screen, canDeactivate })))] })
export class VacanciesCandidateModule {}
