import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

/** The look of the first screens: a scene fills the top, a sheet with words and choices lies over its foot. */
@Component({
  selector: 'brx-scene-screen',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="screen">
        <header>
          <div class="scene"><ng-content select="[scene]" /></div>
          <div class="bar"><ng-content select="[bar]" /></div>
        </header>
        <div class="body"><ng-content /></div>
      </div>
    </ion-content>
  `,
  styleUrl: './scene-screen.scss',
  host: { class: 'ion-page' },
})
export class SceneScreen {}
