import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { BaseModal } from '../dialogs/base-modal';
import { OpenUrlService } from '../phone/open-url-service';

type Way = 'partner' | 'yourself';

/** Where French freelancers get the number of their business. The links open beside the sheet. */
@Component({
  selector: 'brx-request-siret-number',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <bxs-icon name="rocket" />
    <h2>{{ 'tk.request.siret.title' | translate }}</h2>
    @for (way of ways; track way) {
      <section>
        <h3>{{ 'tk.request.siret.' + way + '.title' | translate }}</h3>
        <button type="button" [id]="way" (click)="openLink(way)">
          {{ 'tk.request.siret.' + way + '.url' | translate }}
          <bxs-icon name="arrow-up-right-from-square" />
        </button>
      </section>
    }
    <bxs-button class="secondary outline" expand="block" (click)="closeModal()">{{
      'tk.close' | translate
    }}</bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }

    :host > bxs-icon {
      font-size: var(--text-xxl);
      color: var(--brand);
    }

    h2,
    h3 {
      margin: 0;
      font-size: var(--text-xl);
      font-weight: var(--weight-bold);
    }

    h3 {
      font-size: var(--text-m);
    }

    button {
      display: flex;
      gap: var(--space-2);
      align-items: center;
      min-height: var(--touch);
      padding: 0;
      font: inherit;
      color: var(--accent);
      text-align: start;
      text-decoration: underline;
      cursor: pointer;
      background: none;
      border: 0;
    }
  `,
})
export class RequestSiretNumberModal extends BaseModal {
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);
  protected readonly ways: readonly Way[] = ['partner', 'yourself'];

  openLink(way: Way): Promise<void> {
    return this.openUrlService.openUrl(this.translateService.translate(`tk.request.siret.${way}.url`));
  }

  closeModal(): void {
    void this.dismiss();
  }
}
