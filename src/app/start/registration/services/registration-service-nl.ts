import { inject, Injectable } from '@angular/core';
import type { ApiCandidateRegistration } from '#api/core/models/registration';
import { CandidatesNLApi } from '#api/nl/candidates-nl-api';
import { Country } from '#core/common/places/country';
import { UserDomain } from '#core/common/identity/user-domain';
import { candidateStepsNL } from '../steps/candidate-steps';
import { customerStepsNL } from '../steps/customer-steps';
import { RegistrationService } from './registration-service';
import type { RegisterItem } from './register-item';

@Injectable({ providedIn: 'root' })
export class RegistrationServiceNL extends RegistrationService {
  protected override readonly country = Country.Netherlands;
  private readonly candidateAPI = inject(CandidatesNLApi);

  override getRegistrationSteps(domain: UserDomain) {
    return domain === UserDomain.candidate ? candidateStepsNL : customerStepsNL;
  }

  override registerOldCustomer(id: number, item: RegisterItem) {
    return super.registerOldCustomer(id, { ...item, vatnumber: '' });
  }

  protected override sendCandidate(candidatesRegistrationNLRegisterCandidateRequest: ApiCandidateRegistration) {
    return this.candidateAPI.candidatesRegistrationNLRegisterCandidate({
      candidatesRegistrationNLRegisterCandidateRequest,
    });
  }

  protected override mapRegisterItemToCandidateRegistration(item: RegisterItem): ApiCandidateRegistration {
    const { inviteCode: referralCode, inviteOrigin: origin, workhistory = [] } = item;
    const workHistory = workhistory
      .filter(({ subfunctionid, weeks }) => subfunctionid && weeks)
      .map(({ subfunctionid, weeks }) => ({ subfunctionId: subfunctionid, weeks }));
    return {
      ...this.coreRegisterItemInfoCandidateRegistration(item),
      emailVerificationCode: item['emailverificationcode'] as string | undefined,
      ...(referralCode && { referral: { referralCode, workHistory, origin } }),
    };
  }
}
