import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ScreenFrame } from '#shared/frame/screen-frame';

export interface SchooldayReason {
  readonly schooldayworkreasonid: number;
}

/** Why somebody who goes to school works on a school day. */
@Component({
  selector: 'brx-schoolday-work-reason',
  imports: [Button, FormRadioGroupComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'schooldayworkreason.selectreasontitle' | translate">
      <h2>{{ 'schooldayworkreason.title' | translate }}</h2>
      <p>{{ 'schooldayworkreason.message' | translate }}</p>
      @if (reasons(); as config) {
        <tbx-form-radio-group [config]="config" (checkedChange)="reason.set($event)" />
      }
      <bxs-button id="btnaccept" footer expand="block" [disabled]="!reason()" (click)="accept()">
        {{ 'jobdetail.accept' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SchooldayWorkReasonModal extends BasePage {
  override readonly screenName = 'Schoolday-work-reason';
  override readonly ctrl = inject(AppController);
  private readonly masterData = inject(MasterDataController);
  private readonly modals = inject(BrxModalService);

  protected readonly reasons = signal<RadioGroupConfig<number> | undefined>(undefined);
  protected readonly reason = signal<number | null>(null);

  protected override async brxGetData(): Promise<void> {
    const reasons = await this.masterData.getSchoolDayWorkReasons();
    this.reasons.set({ name: 'reason', options: reasons.map(({ id: value, name: label }) => ({ value, label })) });
  }

  protected accept(): void {
    void this.modals.dismiss({ schooldayworkreasonid: this.reason()! } satisfies SchooldayReason);
  }
}
