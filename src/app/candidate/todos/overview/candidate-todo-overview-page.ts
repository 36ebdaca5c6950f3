import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { AutobackupContractService } from '#domain/contracts/autobackup-contract-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateTodoListComponent } from '#candidate/shared/todo-list/candidate-todo-list';

/** All things to do of one kind. So far only chances to step in have such a list. */
@Component({
  selector: 'brx-candidate-todo-overview',
  imports: [CandidateTodoListComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="input && (input.title | translate)">
      <brx-candidate-todo-list [todoCollection]="todos()" />
    </brx-screen>
  `,
})
export class CandidateTodoOverviewPage extends BasePage {
  readonly screenName = 'Candidate-todo-overview';
  override readonly route = CandidateRoutes.toDoOverview;
  private readonly autoBackups = inject(AutobackupContractService);
  readonly input = inputOf(CandidateRoutes.toDoOverview);
  readonly todos = signal(this.input?.todos);

  /** After a reload nobody knows any more what was to be shown. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener();
    if (!this.loaded()) return; // The home has just read them.
    const left = await firstValueFrom(this.autoBackups.getAllOpenAutoBackupContracts());
    this.todos.set({
      autobackupTodo: left.map((autoBackupContract) => ({ autoBackupContract, toDoType: 'autoBackupTodo' })),
    });
    if (!left.length && this.brxRouter.top() === this.visit) await this.backToOpener();
  }
}
