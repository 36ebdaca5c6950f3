import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxRouter } from '../../../core/navigation/brx-router';
import { AuthenticationService } from '../../../core/session/authentication-service';
import { animationOptions } from '../../../design-system/animation/animation-options';
import { VectorAnimation } from '../../../design-system/animation/vector-animation';
import { Button } from '../../../design-system/button/button';

/** Stands where a part of the app is still to come, and leads home. */
@Component({
  selector: 'brx-later',
  imports: [Button, IonContent, TranslatePipe, VectorAnimation],
  template: `
    <ion-content>
      <main>
        <bxs-animation [options]="picture" />
        <h1>{{ 'later.title' | translate }}</h1>
        <p>{{ 'later.message' | translate }}</p>
        <bxs-button (click)="goHome()">{{ 'later.home' | translate }}</bxs-button>
      </main>
    </ion-content>
  `,
  styles: `
    main {
      box-sizing: border-box;
      display: grid;
      gap: var(--space-3);
      align-content: center;
      justify-items: center;
      min-height: 100%;
      max-width: var(--readable);
      padding: var(--space-5);
      margin: auto;
      text-align: center;
    }
    h1 {
      margin: 0;
      font-size: var(--text-xl);
    }
    p {
      margin: 0 0 var(--space-4);
      color: var(--ink-soft);
    }
    bxs-animation {
      width: 200px;
    }
  `,
})
export class LaterPage {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);
  protected readonly picture = animationOptions('emptyView');

  protected goHome(): void {
    void this.brxRouter.setRoot([this.authenticationService.getDomain(), 'home']);
  }
}
