import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiKnownInfo } from '#api/core/models/accounts';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { StartService } from '#domain/start/start-service';
import { forgetRegistration } from '../saved-registration';
import type { RegisterItem } from '../services/register-item';
import { hasField, RegistrationStepKind, type RegistrationStep } from '../steps/registration-step';

/** What the server has against an answer, to be shown at the field. */
export interface FieldRefusal {
  readonly field: string;
  readonly text: string;
}

/** Asks the server whether it takes the answers of a step. */
@Injectable({ providedIn: 'root' })
export class RegistrationChecks {
  private readonly alertService = inject(BrxAlertService);
  private readonly brxRouter = inject(BrxRouter);
  private readonly startService = inject(StartService);
  private readonly translateService = inject(AppTranslateService);

  async findRefusal(
    step: RegistrationStep,
    type: RegistrationType | null,
    item: RegisterItem,
    known: ApiKnownInfo = {},
  ): Promise<FieldRefusal | undefined> {
    if (hasField(step, 'email')) return this.checkEmail(step, type, item.email ?? '', !!known.email?.email);
    if (hasField(step, 'password')) return this.checkPassword(type, item.password ?? '');
    if (step.type === RegistrationStepKind.phone && !known.phone)
      return this.checkPhoneNumber(item.phone?.phonenumber ?? '');
    return undefined;
  }

  private async checkEmail(
    { type: stepKind }: RegistrationStep,
    type: RegistrationType | null,
    email: string,
    isKnown: boolean,
  ): Promise<FieldRefusal | undefined> {
    if (type === RegistrationType.Customer) {
      const { isInUse } = await firstValueFrom(this.startService.checkEmailUnsedInUnitrailCustomer(email));
      return isInUse ? this.offerLogin('email', 'tk.emailinuse.pleaselogin') : undefined;
    }
    if (stepKind === RegistrationStepKind.email) {
      if (isKnown) return undefined;
      const { isInUse } = await firstValueFrom(this.startService.checkEmailUnsedInUnitrailCandidate(email));
      return isInUse ? this.offerLogin('email', 'tk.emailinuse.pleaselogin') : undefined;
    }
    const { status } = await this.startService.checkEmail(email);
    return status === 'NOK' ? this.refuse('email', 'emailalreadyused') : undefined;
  }

  private async checkPassword(type: RegistrationType | null, password: string): Promise<FieldRefusal | undefined> {
    const { isValid } = await (type === RegistrationType.Customer
      ? this.startService.verifyPasswordCriteriaCustomer(password)
      : this.startService.verifyPasswordCriteriaCandidate(password));
    return isValid ? undefined : this.refuse('password', 'tk.password.not.meetrequirements');
  }

  private async checkPhoneNumber(phoneNumber: string): Promise<FieldRefusal | undefined> {
    const { isInUse } = await firstValueFrom(
      this.startService.isPhoneNumberAlreadyInUseForUnitrailCandidate(phoneNumber),
    );
    return isInUse ? this.offerLogin('phonenumber', 'tk.phoneinuse.pleaselogin') : undefined;
  }

  private async refuse(field: string, key: string): Promise<FieldRefusal> {
    const text = this.translateService.translate(key);
    await this.alertService.alertOk(text);
    return { field, text };
  }

  /** An e-mail address or number in use belongs to an account, and its owner can log in. */
  async offerLogin(field: string, key: string): Promise<FieldRefusal> {
    if (await this.alertService.isSure({ message: key, no: 'tk.ok', yes: 'login.login' })) {
      forgetRegistration();
      await this.brxRouter.setRoot([GeneralRoutes.login]);
    }
    return { field, text: this.translateService.translate(key) };
  }
}
