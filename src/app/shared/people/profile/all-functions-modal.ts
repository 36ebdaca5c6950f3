import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import type { NamedFunctionRating } from '#domain/profile/candidate-details-service';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { FunctionRatings } from './function-ratings';

/** All the work that somebody knows. */
@Component({
  selector: 'brx-all-functions-modal',
  imports: [FunctionRatings, IonContent, PageHeader, TranslatePipe],
  template: `
    <brx-page-header [heading]="'JobManage.functions' | translate" (goBack)="dismiss()" />
    <ion-content><brx-function-ratings [ratings]="ratings()" /></ion-content>
  `,
  styleUrl: '../../dialogs/padded-content.scss',
})
export class AllFunctionsModal extends BaseModal {
  readonly ratings = input<readonly NamedFunctionRating[]>([]);
}
