import { inject, Injectable } from '@angular/core';
import type { ApiCandidateRegistration } from '#api/core/models/registration';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import { Country } from '#core/common/places/country';
import { UserDomain } from '#core/common/identity/user-domain';
import { isNonEmptyString } from '#core/common/values/values';
import { candidateStepsFR, candidateStepsFRFreelance } from '../steps/candidate-steps';
import { customerStepsFR } from '../steps/customer-steps';
import { RegistrationService } from './registration-service';
import type { RegisterItem } from './register-item';

@Injectable({ providedIn: 'root' })
export class RegistrationServiceFR extends RegistrationService {
  protected override readonly country = Country.France;
  private readonly candidateAPI = inject(CandidatesFRApi);

  override getRegistrationSteps(domain: UserDomain) {
    if (domain === UserDomain.customer) return customerStepsFR;
    return this.brxApp.features['freelance'] ? candidateStepsFRFreelance : candidateStepsFR;
  }

  protected override sendCandidate(candidateRegistrationRequestFR: ApiCandidateRegistration) {
    return this.candidateAPI.candidatesRegistrationFRRegisterCandidate({ candidateRegistrationRequestFR });
  }

  protected override mapRegisterItemToCandidateRegistration(item: RegisterItem): ApiCandidateRegistration {
    const { siretNumber } = item;
    return {
      ...this.coreRegisterItemInfoCandidateRegistration(item),
      emailVerificationCode: item['emailverificationcode'] as string | undefined,
      isStudent: !!item.isStudent,
      referralCode: item.inviteCode,
      origin: item.inviteOrigin,
      hasFreelanceIntention: !!(item.hasFreelanceIntention ?? item.isFreelance),
      ...(isNonEmptyString(siretNumber) && { siretNumber }),
    };
  }
}
