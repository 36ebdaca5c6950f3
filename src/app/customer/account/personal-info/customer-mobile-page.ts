import { Component, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { isValidPhoneNumber } from '#core/common/identity/phone-numbers';
import { HttpStatus } from '#core/common/wire/http-status';
import type { Customer } from '#core/models/customer';
import { action } from '#core/pages/action';
import { Once } from '#core/transport/once';
import type { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { MobileNumber, toInternationalNumber } from '#shared/account/settings/mobile-number';
import { RecaptchaService } from '#shared/forms/recaptcha/recaptcha-service';
import { RecaptchaTermsAndPolicyComponent } from '#shared/forms/recaptcha/recaptcha-terms-and-policy';
import { isWholeCode } from '#shared/forms/whole-code';
import { type SaveCustomerAnswer, SubSettingCustomerPage } from '#shared/frame/pages/sub-setting-customer-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** The customer's mobile number. The server sends a code to one that it doesn't know yet. */
@Component({
  selector: 'brx-settings-customer-mobile',
  imports: [
    Button,
    FormErrors,
    FormsModule,
    MobileNumber,
    RecaptchaTermsAndPolicyComponent,
    ScreenFrame,
    TextInput,
    TranslatePipe,
  ],
  templateUrl: './customer-mobile-page.html',
})
export class CustomerMobilePage extends SubSettingCustomerPage {
  override readonly route = CustomerRoutes.personalinfomobile;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly once = inject(Once);
  private readonly recaptchaService = inject(RecaptchaService);

  readonly code = signal('');
  readonly hasRequestedVerificationCode = signal(false);
  readonly requesting = action();
  readonly checking = action();

  override startup(source: object): void {
    const record = (source as { customer?: Customer }).customer ?? (source as Customer);
    super.startup({ ...record, phone: numberOf(record), countryphone: record.countryphone || record.country });
  }

  protected override readonly choices = [['phone', 'countryphone']];

  /** Only the server says whether a number is verified. */
  protected getFields({ phone, countryphone }: Customer): object {
    return { phone, countryphone, phoneok: 'N' };
  }

  change(fields: Pick<Customer, 'phone'> | Pick<Customer, 'countryphone'>): void {
    this.customer = Object.assign(this.customer, fields);
  }

  override hasChanged(): boolean {
    return super.hasChanged() || !!this.code();
  }

  isValidPhoneNo(): boolean {
    return isValidPhoneNumber(this.customer.phone ?? '', this.customer.countryphone ?? '');
  }

  /** The number on show is stored, but nobody has proved yet that it is theirs. */
  needsVerify(): boolean {
    return !super.hasChanged() && !this.original.isPhoneOk() && this.isValidPhoneNo();
  }

  protected typeCode(code: string): void {
    this.code.set(code);
    if (isWholeCode(code)) void this.savePhone();
  }

  async savePhone(): Promise<void> {
    if (this.needsVerify() && this.code()) return this.tryCode();
    await this.updateData(() => (this.customer.isPhoneOk() ? this.ctrl.saved(this) : this.expectCode()));
  }

  /** Sends another code, or the first one. */
  resendSmsVerificationCode(): Promise<void> {
    this.clearMessage();
    return this.requesting.run(
      async () => {
        const challenge = await this.recaptchaService.execute('customerResendSmsCode');
        return this.customerService.sendCode('phone', this.customer.phone ?? '', challenge);
      },
      () => this.expectCode(),
    );
  }

  private tryCode(): Promise<void> {
    this.clearMessage();
    const [code, phone] = [this.code().trim(), this.customer.phone ?? ''];
    return this.checking.run(
      () =>
        // A code serves once.
        this.once.change(
          ['mobile number', phone],
          () => this.customerService.tryCode('phone', code, phone) as Promise<SaveCustomerAnswer>,
          () => this.findVerified(phone),
        ),
      (answer) => {
        if (answer.customer) this.takeOver(answer.customer);
        return this.ctrl.saved(this);
      },
      (refusal) => this.setMessage(this.textOf(refusal)),
    );
  }

  private async findVerified(phone: string) {
    await this.ctrl.getCustomer();
    const { customer } = this.ctrl;
    return customer.isPhoneOk() && numberOf(customer) === phone && { status: HttpStatus.OK, customer };
  }

  private expectCode(): void {
    this.code.set('');
    this.hasRequestedVerificationCode.set(true);
    void this.ctrl.showToast('settings.verificationcodesent', true);
  }

  /** The server names the reason by the end of a key. */
  private textOf(refusal: Refusal): string {
    const key = `settings.${refusal.message}`;
    const text = this._(key);
    return text === key ? this.ctrl.getErrorMessage(refusal) : text;
  }
}

const numberOf = ({ phone, countryphone, country }: Customer) => toInternationalNumber(phone, countryphone || country);
