import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/later/later';
import { CandidateHomePage } from './candidate-home-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: CandidateHomePage },
      { path: 'todo-contract-proposal', children: later },
      { path: 'availability-request/:id', children: later },
      { path: 'availability-request', children: later },
      { path: 'availability-weekly', children: later },
      { path: 'missing-information', children: later },
    ]),
  ],
})
export class CandidateHomeModule {}
