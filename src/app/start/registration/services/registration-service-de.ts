import { inject, Injectable } from '@angular/core';
import type { ApiCandidateRegistration } from '#api/core/models/registration';
import { CandidatesDEApi } from '#api/de/candidates-de-api';
import { Country } from '#core/common/places/country';
import { UserDomain } from '#core/common/identity/user-domain';
import { candidateStepsDE } from '../steps/candidate-steps';
import { customerStepsDE } from '../steps/customer-steps';
import { RegistrationService } from './registration-service';
import type { RegisterItem } from './register-item';

@Injectable({ providedIn: 'root' })
export class RegistrationServiceDE extends RegistrationService {
  protected override readonly country = Country.Germany;
  private readonly candidateAPI = inject(CandidatesDEApi);

  override getRegistrationSteps(domain: UserDomain) {
    return domain === UserDomain.candidate ? candidateStepsDE : customerStepsDE;
  }

  protected override sendCandidate(candidateRegistrationRequestDE: ApiCandidateRegistration) {
    return this.candidateAPI.candidatesRegistrationDERegisterCandidate({ candidateRegistrationRequestDE });
  }

  protected override mapRegisterItemToCandidateRegistration(item: RegisterItem): ApiCandidateRegistration {
    if (!item.isStudent) throw new Error('The statute is missing: only students can register in Germany.');
    const { nationality, ...worklog } = item.candidateworklog ?? {};
    return {
      ...this.coreRegisterItemInfoCandidateRegistration(item),
      emailVerificationCode: item['emailverificationcode'] as string | undefined,
      statute: 'Student',
      referralCode: item.inviteCode,
      origin: item.inviteOrigin,
      idRequired: !!item.idrequired,
      nationality,
      worklog,
    };
  }
}
