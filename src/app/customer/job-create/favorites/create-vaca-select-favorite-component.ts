import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-createvaca-select-favorite',
  imports: [ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.navigation.pool' | translate">
      <section class="card">
        <p>{{ draft.selectedFavorites().length }}</p>
      </section>
    </brx-screen>
  `,
})
export class CreateVacaSelectFavoriteComponent extends JobStepPage {
  override readonly screenName = 'Job-create-vacation';
}
