import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TodoListComponent } from '#customer/shared/todo-list/todo-list';

/** All things to do of one kind. */
@Component({
  selector: 'brx-todo-overview',
  imports: [ScreenFrame, TodoListComponent, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="input && (input.title | translate)">
      <brx-todo-list [todoCollection]="input?.todos" />
    </brx-screen>
  `,
})
export class CustomerTodoOverviewPage extends BasePage {
  readonly screenName = 'Todo-overview';
  override readonly route = CustomerRoutes.toDoOverview;
  readonly input = inputOf(CustomerRoutes.toDoOverview);

  /** After a reload nobody knows any more what was to be shown. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input) await this.backToOpener();
  }
}
