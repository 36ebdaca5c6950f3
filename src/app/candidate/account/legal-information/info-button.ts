import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Icon } from '#design-system/icon/icon';

/** Explains what stands beside it. */
@Component({
  selector: 'brx-info-button',
  imports: [Icon, TranslatePipe],
  template: `
    <button type="button" [attr.aria-label]="('legal.moreAbout' | translate) + ' ' + about()" (click)="tell()">
      <bxs-icon name="circle-info" />
    </button>
  `,
  styles: `
    button {
      display: grid;
      place-items: center;
      width: var(--touch);
      height: var(--touch);
      padding: 0;
      font-size: var(--text-l);
      color: var(--accent);
      cursor: pointer;
      background: none;
      border: 0;
    }
  `,
})
export class InfoButton {
  private readonly alertService = inject(BrxAlertService);
  private readonly translateService = inject(AppTranslateService);

  /** Already translated: what the explanation is about. */
  readonly about = input.required<string>();
  /** The key of the explanation. */
  readonly text = input.required<string>();

  protected tell(): Promise<void> {
    return this.alertService.alertOk(this.translateService.translate(this.text()));
  }
}
