import { Component } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '../../../core/common/candidate-routes';
import type { CandidateTodoCollection } from '../../../domain/jobs/candidate-todos';
import { PageHeader } from '../../../shared/frame/page-header/page-header';
import { BaseRoutedPage } from '../../../shared/frame/pages/base-routed-page';
import { CandidateTodoListComponent } from '../../shared/todo-list/candidate-todo-list';

interface OverviewState {
  readonly title?: string;
  readonly todos?: Partial<CandidateTodoCollection>;
}

/** All things to do of one kind. */
@Component({
  selector: 'brx-candidate-todo-overview',
  imports: [CandidateTodoListComponent, IonContent, PageHeader, TranslatePipe],
  template: `
    <brx-page-header [heading]="title && (title | translate)" (goBack)="goBack()" />
    <ion-content>
      <main>
        <brx-candidate-todo-list [todoCollection]="todos" />
      </main>
    </ion-content>
  `,
  styleUrl: '../../../shared/screen/_screen.scss',
})
export class CandidateTodoOverviewPage extends BaseRoutedPage<OverviewState> implements ViewWillEnter {
  readonly screenName = 'Candidate-todo-overview';
  readonly route = CandidateRoutes.toDoOverview;
  readonly title = this.navigationState?.title ?? '';
  readonly todos = this.navigationState?.todos ?? {};

  /** After a reload nobody knows any more what was to be shown. */
  ionViewWillEnter(): void {
    if (!this.navigationState?.todos) void this.brxRouter.setRoot([CandidateRoutes.home]);
  }
}
