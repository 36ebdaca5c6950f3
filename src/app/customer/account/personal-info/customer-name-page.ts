import { Component, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Customer } from '#core/models/customer';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { BlockSpecialCharactersDirective } from '#shared/forms/block-special-characters-directive';
import { SubSettingCustomerPage } from '#shared/frame/pages/sub-setting-customer-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

type NameField = 'firstname' | 'lastname' | 'companyposition';

const salutations = [
  { name: 'title.sr', value: 'SR' },
  { name: 'title.ms', value: 'MS' },
  { name: 'title.mm', value: 'MM' },
];

/** How we address the person who hires. */
@Component({
  selector: 'brx-settings-name',
  imports: [
    Alert,
    BlockSpecialCharactersDirective,
    Button,
    FormErrors,
    FormsModule,
    Row,
    ScreenFrame,
    TextInput,
    TranslatePipe,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'tk.name' | translate">
      <bxs-alert type="warning">{{ 'company.change.warning' | translate }}</bxs-alert>
      <div class="rows">
        <bxs-row [name]="'settings.salutation' | translate" (open)="openSelecterTitle()">
          {{ salutation() && (salutation() | translate) }}
        </bxs-row>
      </div>
      <section class="card fields">
        @for (field of fields(); track field.name) {
          <bxs-text-input
            required
            blockSpecialCharacters
            [autocomplete]="field.autocomplete"
            [label]="field.label | translate"
            [ngModel]="customer[field.name]"
            (ngModelChange)="change(field.name, $event)"
          />
        }
      </section>
      @if (hasMessage()) {
        <tbx-form-errors footer [errors]="[message()]" />
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!isSaveEnabled()"
        [loading]="isLoading()"
        (click)="trimData()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CustomerNamePage extends SubSettingCustomerPage {
  override readonly route = CustomerRoutes.personalinfoname;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly selectorService = inject(BrxSelectorService);

  protected fields(): readonly { readonly name: NameField; readonly label: string; readonly autocomplete: string }[] {
    const names = [
      { name: 'firstname', label: 'tk.firstName', autocomplete: 'given-name' },
      { name: 'lastname', label: 'settings.lastname', autocomplete: 'family-name' },
    ] as const;
    const hasPosition = this.customer.country === Country.France;
    return hasPosition
      ? [...names, { name: 'companyposition', label: 'settings.companyposition', autocomplete: 'organization-title' }]
      : names;
  }

  protected salutation(): string {
    return salutations.find(({ value }) => value === this.customer.title)?.name ?? '';
  }

  protected getFields({ lastname, firstname, title, companyposition, country }: Customer): object {
    return { lastname, firstname, title, ...(country === Country.France && { companyposition }) };
  }

  change(field: NameField | 'title', value: string | null): void {
    this.customer = Object.assign(this.customer, { [field]: value ?? '' });
  }

  isSaveEnabled(): boolean {
    return this.hasChanged() && this.fields().every(({ name }) => this.checkFiledLength(this.customer[name]));
  }

  checkFiledLength(text?: string | null): boolean {
    return !!text?.trim();
  }

  async openSelecterTitle(): Promise<void> {
    const { choice } = await this.selectorService.open(
      this._('settings.salutation'),
      salutations,
      this.customer.title,
      { translateName: true },
    );
    if (choice) this.change('title', choice.value);
  }

  trimData(): Promise<void> {
    for (const { name } of this.fields()) this.change(name, this.customer[name]?.trim() ?? '');
    return this.updateData();
  }
}
