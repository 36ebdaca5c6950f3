import { Component, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Customer } from '#core/models/customer';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { Textarea } from '#design-system/textarea/textarea';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { FlowService } from '#shared/flows/flow-service';
import { SubSettingCustomerPage } from '#shared/frame/pages/sub-setting-customer-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** What candidates read about the company. */
@Component({
  selector: 'brx-settings-description',
  imports: [Button, FormErrors, FormsModule, ScreenFrame, Textarea, TextInput, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.description' | translate">
      <section class="card fields">
        <bxs-textarea
          required
          [label]="'story.mytext' | translate"
          [rows]="8"
          [charLimit]="2000"
          [ngModel]="this.customer.storytext"
          (ngModelChange)="change({ storytext: $event ?? '' })"
        />
        @if (!canSubmit()) {
          <tbx-form-errors [errors]="['CreateJob.validateDescription' | translate]" />
        }
        <bxs-text-input
          autocomplete="url"
          [label]="'story.url' | translate"
          [charLimit]="128"
          [ngModel]="this.customer.storyurl"
          (ngModelChange)="change({ storyurl: $event ?? '' })"
          (blur)="cleanURL()"
        />
      </section>
      @if (hasMessage()) {
        <tbx-form-errors footer [errors]="[message()]" />
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!canSubmit()"
        [loading]="isLoading()"
        (click)="save()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SettingsDescriptionPage extends SubSettingCustomerPage {
  override readonly route = CustomerRoutes.companyinfodescription;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly flows = inject(FlowService);

  protected getFields({ storytext, storyurl }: Customer): object {
    return { storytext, storyurl };
  }

  protected change(fields: Partial<Customer>): void {
    this.customer = Object.assign(this.customer, fields);
  }

  canSubmit(): boolean {
    return !!this.customer.storytext?.trim();
  }

  /** Nobody writes such a text twice. */
  override async goBack(): Promise<void> {
    if (!this.hasChanged() || (await this.flows.mayLoseInput())) await super.goBack();
  }

  cleanURL(): void {
    this.change({ storyurl: this.customer.storyurl?.trim().replace('https://', '').replace('http://', '') });
  }

  /** Enter in the field of the address saves before the field is left. */
  protected save(): Promise<void> {
    this.cleanURL();
    return this.updateData();
  }
}
