import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-jobcreate-select-favorite',
  imports: [JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'tk.navigation.pool' | translate">
      <section class="card">
        <p>{{ draft.selectedFavorites().length }}</p>
      </section>
    </brx-job-step>
  `,
})
export class JobCreateSelectFavoritePage extends JobStepPage {
  override readonly screenName = 'Job-create-favorite';
}
