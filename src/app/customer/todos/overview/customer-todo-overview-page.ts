import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '../../../core/common/customer-routes';
import { AppController } from '../../../core/pages/app-controller';
import { BasePage } from '../../../core/pages/base-page';
import type { CustomerTodoCollection } from '../../../domain/jobs/customer-todos';
import { PageHeader } from '../../../shared/frame/page-header/page-header';
import { TodoListComponent } from '../../shared/todo-list/todo-list';

interface OverviewState {
  readonly title?: string;
  readonly todos?: Partial<CustomerTodoCollection>;
}

/** All things to do of one kind. */
@Component({
  selector: 'brx-todo-overview',
  imports: [IonContent, PageHeader, TodoListComponent, TranslatePipe],
  template: `
    <brx-page-header [heading]="title && (title | translate)" (goBack)="goBack()" />
    <ion-content>
      <main>
        <brx-todo-list [todoCollection]="todos" />
      </main>
    </ion-content>
  `,
  styleUrl: '../../../shared/screen/_screen.scss',
})
export class CustomerTodoOverviewPage extends BasePage {
  readonly screenName = 'Todo-overview';
  override readonly route = CustomerRoutes.toDoOverview;
  override readonly ctrl = inject(AppController);

  private readonly input = this.brxRouter.getCurrentState<OverviewState>();
  readonly title = this.input?.title ?? '';
  readonly todos = this.input?.todos ?? {};

  /** After a reload nobody knows any more what was to be shown. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input?.todos) await this.setRoot([CustomerRoutes.home]);
  }
}
