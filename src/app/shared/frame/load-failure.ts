import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ErrorService } from '../../core/errors/error-service';
import type { BasePage } from '../../core/pages/base-page';
import { Button } from '../../design-system/button/button';

/** Stands where a screen's content would be: why it can't be shown, and a way to try again. */
@Component({
  selector: 'brx-load-failure',
  imports: [Button, TranslatePipe],
  template: `
    <h2>{{ 'trouble.notLoaded' | translate }}</h2>
    <p>{{ reason() }}</p>
    <bxs-button class="outline" [loading]="page().loading()" (click)="page().load()">
      {{ 'tk.tryagain' | translate }}
    </bxs-button>
  `,
  host: { class: 'card message', role: 'alert', '(window:online)': 'page().load()' },
})
export class LoadFailure {
  readonly page = input.required<BasePage>();
  private readonly errorService = inject(ErrorService);
  protected readonly reason = computed(() => this.errorService.getErrorMessage(this.page().failure()));
}
