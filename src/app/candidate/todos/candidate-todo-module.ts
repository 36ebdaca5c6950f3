import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateTodoOverviewPage } from './overview/candidate-todo-overview-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'overview' },
      { path: 'overview', component: CandidateTodoOverviewPage },
    ]),
  ],
})
export class CandidateTodoModule {}
