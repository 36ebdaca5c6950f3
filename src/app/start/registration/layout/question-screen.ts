import { Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { ProgressBar } from '../../../design-system/progress-bar/progress-bar';
import { PageHeader } from '../../../shared/page-header/page-header';

/** One question, with the way back above it and the way on below. */
@Component({
  selector: 'brx-question-screen',
  imports: [IonContent, IonFooter, PageHeader, ProgressBar, TranslatePipe],
  template: `
    <brx-page-header [heading]="'register.header' | translate" (goBack)="goBack.emit()" />
    <bxs-progress-bar [progress]="progress() * 100" />
    <ion-content>
      <main><ng-content /></main>
    </ion-content>
    <ion-footer class="ion-no-border">
      <footer><ng-content select="[footer]" /></footer>
    </ion-footer>
  `,
  styleUrl: './question-screen.scss',
  host: { class: 'ion-page' },
})
export class QuestionScreen {
  /** From 0 to 1. */
  readonly progress = input.required<number>();
  readonly goBack = output();
}
