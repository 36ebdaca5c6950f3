import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../../shared/frame/later/later';

@NgModule({ imports: [RouterModule.forChild(later)] })
export class CandidateAccountWorkPreferencesModule {}
