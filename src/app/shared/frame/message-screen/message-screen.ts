import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { WindowTitle } from '#core/navigation/window-title';

/** A screen that says one thing: a picture, a title, a few words, and what to do next at the bottom. */
@Component({
  selector: 'brx-message-screen',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="screen">
        <ng-content select="[top]" />
        <div class="body">
          <div class="picture"><ng-content select="[picture]" /></div>
          <h1>{{ heading() }}</h1>
          @if (text()) {
            <p [innerHTML]="text()"></p>
          }
          <ng-content />
        </div>
        <footer><ng-content select="[actions]" /></footer>
      </div>
    </ion-content>
  `,
  styleUrl: './message-screen.scss',
  host: { class: 'ion-page' },
})
export class MessageScreen {
  /** Both already translated. */
  readonly heading = input.required<string>();
  readonly text = input<string>();

  constructor() {
    inject(WindowTitle).follow(this.heading);
  }
}
