import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { WindowTitle } from '#core/navigation/window-title';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Icon } from '#design-system/icon/icon';

/** Nobody goes back twice within so many milliseconds. */
const doubleTap = 450;

/** The top of a screen: the way back, what the screen is about, and a place for one action. */
@Component({
  selector: 'brx-page-header',
  imports: [Icon, IonHeader, IonToolbar, TranslatePipe],
  template: `
    <ion-header class="ion-no-border">
      <ion-toolbar>
        <div class="row">
          @if (back()) {
            <button
              type="button"
              data-testid="back-button"
              [attr.aria-label]="'tk.back' | translate"
              (click)="press($event)"
            >
              <bxs-icon [name]="arrow" />
            </button>
          }
          <ng-content select="[portrait]" />
          <h1>{{ heading() }}</h1>
          <ng-content />
        </div>
      </ion-toolbar>
    </ion-header>
  `,
  styleUrl: './page-header.scss',
})
export class PageHeader {
  /** Already translated. */
  readonly heading = input('');
  readonly back = input(true, { transform: booleanAttribute });
  readonly goBack = output();
  protected readonly arrow = inject(BrxPlatformService).isIos() ? 'chevron-left' : 'arrow-left';
  private pressedAt = -doubleTap;

  constructor() {
    inject(WindowTitle).follow(this.heading);
  }

  /** Where several steps share the arrow, the second half of a double tap would lead past one. */
  protected press({ timeStamp }: Event): void {
    if (timeStamp - this.pressedAt < doubleTap) return;
    this.pressedAt = timeStamp;
    this.goBack.emit();
  }
}
