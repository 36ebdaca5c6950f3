import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateTodoListComponent } from '#candidate/shared/todo-list/candidate-todo-list';

/** All things to do of one kind. */
@Component({
  selector: 'brx-candidate-todo-overview',
  imports: [CandidateTodoListComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="input && (input.title | translate)">
      <brx-candidate-todo-list [todoCollection]="input?.todos" />
    </brx-screen>
  `,
})
export class CandidateTodoOverviewPage extends BasePage {
  readonly screenName = 'Candidate-todo-overview';
  override readonly route = CandidateRoutes.toDoOverview;
  readonly input = inputOf(CandidateRoutes.toDoOverview);

  /** After a reload nobody knows any more what was to be shown. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input) await this.backToOpener();
  }
}
