import { Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { Picture } from '#design-system/picture/picture';

/** A promotion on a screen of its own: a picture, the reasons, and below them what the person decides. */
@Component({
  selector: 'brx-promo-layout',
  imports: [IonContent, PageHeader, Picture],
  template: `
    <brx-page-header [heading]="heading()" (goBack)="goBack.emit()" />
    <ion-content>
      <div class="body">
        <bxs-picture [path]="picture()" />
        <ng-content />
      </div>
    </ion-content>
    <footer><ng-content select="bxs-button" /></footer>
  `,
  styleUrl: './promo-layout.scss',
})
export class PromoLayout {
  /** Already translated. */
  readonly heading = input.required<string>();
  readonly picture = input.required<string>();
  readonly goBack = output();
}
