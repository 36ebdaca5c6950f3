import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { ErrorService } from '#core/errors/error-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { StartService } from '#domain/start/start-service';
import { RecaptchaService } from '#shared/forms/recaptcha/recaptcha-service';

type Phone = { readonly phonenumber?: string; readonly countryphone?: string } | undefined;

/** Codes by text message. Candidates get theirs for the account of the group, others for their registration record. */
@Injectable({ providedIn: 'root' })
export class SmsCodes {
  private readonly alertService = inject(BrxAlertService);
  private readonly errorService = inject(ErrorService);
  private readonly recaptchaService = inject(RecaptchaService);
  private readonly startService = inject(StartService);
  private readonly translateService = inject(AppTranslateService);

  async sendCandidateSmsCode({ phonenumber, countryphone = '' }: Phone = {}): Promise<boolean> {
    if (!phonenumber) return this.reportFailure('settings.invalidphonenr');
    const token = await this.recaptchaService.execute('candidatePhoneStart');
    const answer$ = this.startService.sendSmsVerificationCodeCandidate(phonenumber, countryphone, token);
    return (await firstValueFrom(answer$)).success || this.reportFailure('error.unknown');
  }

  async sendSmsCode(registrationId: number, { phonenumber }: Phone = {}): Promise<boolean> {
    if (!phonenumber) return this.reportFailure('settings.invalidphonenr');
    const token = await this.recaptchaService.execute('customerPhoneStart');
    const answer = await this.startService.sendSMSCode(registrationId, phonenumber, token);
    return answer.status === 'OK' || this.reportFailure(answer.message ?? 'error.unknown');
  }

  /** Gives nothing when the code is right, else what is wrong with it. */
  async findCandidateCodeFault(code: string, { phonenumber = '', countryphone = '' }: Phone = {}) {
    const { success } = await firstValueFrom(
      this.startService.checkSmsVerificationCodeUnitrailCandidate(phonenumber, countryphone, code),
    );
    return success ? undefined : this.refuse(this.translateService.translate('Code is incorrect'));
  }

  async findCodeFault(registrationId: number, code: string, { phonenumber = '' }: Phone = {}) {
    const { status, res } = await this.startService.checkSMSCode(registrationId, code, phonenumber);
    return status === 'OK' && res.status === 'OK' ? undefined : this.refuse(this.errorService.getErrorMessage(res));
  }

  private async refuse(text: string): Promise<string> {
    await this.alertService.alertOk(text);
    return text;
  }

  private async reportFailure(message: string): Promise<false> {
    await this.alertService.alertOk(this.errorService.getErrorMessage({ message }));
    return false;
  }
}
