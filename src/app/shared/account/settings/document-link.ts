import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** A document on the web. Its address is a text, so each country and brand opens its own. */
@Component({
  selector: 'brx-document-link',
  imports: [Button, Icon, TranslatePipe],
  template: `
    @if (heading(); as key) {
      <h2>{{ key | translate }}</h2>
    }
    <p>{{ text() | translate }}</p>
    <bxs-button class="secondary outline" [about]="heading() || text() | translate" (click)="openUrl(address())">
      {{ 'tk.readHere' | translate }}
      <bxs-icon name="arrow-up-right-from-square" />
    </bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
      justify-items: start;
    }
  `,
  host: { class: 'card' },
})
export class DocumentLink {
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);

  /** All three are keys of texts. */
  readonly heading = input<string>();
  readonly text = input.required<string>();
  readonly address = input.required<string>();

  protected openUrl(key: string): Promise<void> {
    return this.openUrlService.openUrl(this.translateService.translate(key));
  }
}
