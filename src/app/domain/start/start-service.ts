import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiLoggedInCandidate } from '#api/core/models/accounts';
import { StartCustRequests } from '#core/common/wire/requests/customer-requests';
import type { UserDomain } from '#core/common/identity/user-domain';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

import type { City, LinkCheck, StartLoginResult } from './start-answers';

export type LoggedInCandidateIdentity = ApiLoggedInCandidate;

/** All that the app asks of the backend before and around a login. It keeps nothing itself. */
@Injectable({ providedIn: 'root' })
export class StartService extends BrxService {
  private readonly urlCand = 'startcand';
  private readonly urlCust = 'startcust';
  private readonly candidateCoreApi = inject(CandidatesCoreApi);
  private readonly customerCoreApi = inject(CustomersCoreApi);
  protected override readonly flags = ['profilecomplete'];

  loginWithRavolaToken(token: string): Promise<RpcAnswer<StartLoginResult>> {
    return this.post(this.urlCand, 'login', { ravolaOneTimeToken: token });
  }

  /** Learns from the session's own header whom it belongs to, and keeps that. */
  async loginViaHttpHeaders(): Promise<RpcAnswer<StartLoginResult>> {
    const answer = await this.post<StartLoginResult>(this.urlCand, 'login');
    if (answer.status === 'OK') {
      this.brxApp.setDomain(answer.user.domain);
      this.authenticationService.setUserId(answer.user.id);
    }
    return answer;
  }

  async getCities(country: string, query: string): Promise<readonly City[]> {
    const payload = { country, query };
    const answer = await this.post<{ cities: readonly City[] }>(this.urlCand, 'cities', payload);
    return answer.status === 'OK' ? answer.cities : [];
  }

  checkLink(code: string, type: RegistrationType): Promise<RpcAnswer<LinkCheck>> {
    if (type === RegistrationType.Candidate) return this.post(this.urlCand, 'checklink', { referral: code });
    if (type === RegistrationType.Customer)
      return this.post(this.urlCust, StartCustRequests.CheckLink, { referral: code });
    throw new Error('Incorrect registration type');
  }

  checkFollowLink(code: string, registerAs: UserDomain): Promise<RpcAnswer<LinkCheck>> {
    const candid = this.authenticationService.getUserId();
    return this.post(this.urlCand, 'checkFollowLink', { candid, referral: code, registerAs });
  }

  sendSMSCode(id: number, phonenumber: string, challenge: string): Promise<RpcAnswer> {
    return this.post(this.urlCand, 'sendsmscode', { id, phonenumber, table: 'registrations', challenge });
  }

  /** The code is right only when the answer and the `res` in it are both "OK". */
  checkSMSCode(id: number, code: string, phonenumber: string): Promise<RpcAnswer<{ res: RpcAnswer }>> {
    return this.post(this.urlCand, 'checkcode', { id, table: 'registrations', code, phonenumber });
  }

  /** Refused when the address is in use already. */
  checkEmail(email: string): Promise<RpcAnswer> {
    return this.post(this.urlCand, 'checkemail', { email });
  }

  registerNew(id: number, type: RegistrationType, country: string, data: object): Promise<RpcAnswer> {
    return type === RegistrationType.Candidate
      ? this.post(this.urlCand, 'register', { id, candidate: data, country })
      : this.post(this.urlCust, StartCustRequests.Register, { id, customer: data, country });
  }

  registerRavolaUser(data: object): Promise<RpcAnswer<{ id: number; accessToken: string }>> {
    return this.post(this.urlCust, 'ravolaregister', { ...data });
  }

  getSubfunctions(code: string): Promise<RpcAnswer<{ subfunctions: readonly Record<string, unknown>[] }>> {
    return this.post(this.urlCand, 'subfunctions', { referral: code });
  }

  verifyAuthIdentityCandidate(): Observable<LoggedInCandidateIdentity> {
    return this.candidateCoreApi.candidatesRegistrationGetLoggedInCandidate();
  }

  verifyPasswordCriteriaCustomer(password: string) {
    const customerVerifyVerifyPasswordRequest = { password };
    return firstValueFrom(this.customerCoreApi.customerVerifyVerifyPassword({ customerVerifyVerifyPasswordRequest }));
  }

  verifyPasswordCriteriaCandidate(password: string) {
    const verifyCandidatePasswordRequest = { password };
    return firstValueFrom(
      this.candidateCoreApi.candidatesRegistrationVerifyPassword({ verifyCandidatePasswordRequest }),
    );
  }

  checkEmailUnsedInUnitrailCandidate(email: string) {
    return this.candidateCoreApi.candidatesRegistrationVerifyEmail({ verifyEmailCandidateRequest: { email } });
  }

  checkEmailUnsedInUnitrailCustomer(email: string) {
    const candidatesEmailStartEmailVerificationUserRequest = { email };
    return this.customerCoreApi.customerVerifyVerifyEmail({ candidatesEmailStartEmailVerificationUserRequest });
  }

  isPhoneNumberAlreadyInUseForCandidates(phoneNumber: string, countryPhone: string) {
    const language = this.brxApp.getTranslationLanguage();
    return this.candidateCoreApi.candidatesPhoneValidateVerifyPhoneNumber({
      candidatesPhoneValidateVerifyPhoneNumberRequest: { countryPhone, phoneNumber, language },
    });
  }

  isPhoneNumberAlreadyInUseForUnitrailCandidate(phoneNumber: string) {
    const language = this.brxApp.getTranslationLanguage();
    return this.candidateCoreApi.candidatesRegistrationVerifyPhoneNumber({
      verifyCandidateRPhoneNumberRequest: { phoneNumber, language },
    });
  }

  sendSmsVerificationCodeCandidate(phoneNumber: string, countryPhone: string, challenge: string) {
    const language = this.brxApp.getTranslationLanguage();
    return this.candidateCoreApi.candidatesRegistrationStartPhoneVerification({
      startPhoneNumberVerificationRequest: { phoneNumber, countryPhone, language, challenge },
    });
  }

  checkSmsVerificationCodeUnitrailCandidate(phoneNumber: string, countryPhone: string, code: string) {
    return this.candidateCoreApi.candidatesRegistrationCheckPhoneVerification({
      checkPhoneNumberVerificationRequest: { code, countryPhone, phoneNumber },
    });
  }
}
