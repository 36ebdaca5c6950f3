import { Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { ProgressBar } from '../../../design-system/progress-bar/progress-bar';
import { PageHeader } from '../../../shared/frame/page-header/page-header';

/** One question, with the way back above it and the way on below. */
@Component({
  selector: 'brx-question-screen',
  imports: [IonContent, IonFooter, PageHeader, ProgressBar, TranslatePipe],
  template: `
    <brx-page-header [heading]="'register.header' | translate" (goBack)="goBack.emit()" />
    <ion-content>
      <bxs-progress-bar slot="fixed" [progress]="progress() * 100" />
      <div class="question"><ng-content /></div>
    </ion-content>
    <ion-footer class="ion-no-border">
      <div class="actions"><ng-content select="[footer]" /></div>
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
