import { Component, computed, inject, input, type Signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ErrorService } from '#core/errors/error-service';
import { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';

interface Loaded {
  readonly failure: Signal<unknown>;
  readonly loading: Signal<boolean>;
  load(): unknown;
}

/** Stands where a screen's content would be: why it can't be shown, and a way to try again where that may help. */
@Component({
  selector: 'brx-load-failure',
  imports: [Button, TranslatePipe],
  template: `
    <h2>{{ (isRefused() ? 'trouble.refused' : 'trouble.notLoaded') | translate }}</h2>
    <p>{{ reason() }}</p>
    @if (!isRefused()) {
      <bxs-button class="outline" [loading]="page().loading()" (click)="page().load()">
        {{ 'tk.tryagain' | translate }}
      </bxs-button>
    }
  `,
  host: { class: 'card message', role: 'alert', '(window:online)': 'page().load()' },
})
export class LoadFailure {
  /** The screen, or a part of it that loads by itself. */
  readonly page = input.required<Loaded>();
  private readonly errorService = inject(ErrorService);
  protected readonly isRefused = computed(() => this.page().failure() instanceof Refusal);
  protected readonly reason = computed(() => this.errorService.getErrorMessage(this.page().failure()));
}
