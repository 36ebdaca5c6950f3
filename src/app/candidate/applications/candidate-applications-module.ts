import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateApplicationsPage } from './candidate-applications-page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CandidateApplicationsPage }])] })
export class CandidateApplicationsModule {}
