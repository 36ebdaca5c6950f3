import { inject, Injectable } from '@angular/core';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import type { ApiCandidateRegistration } from '#api/core/models/registration';
import { Country } from '#core/common/places/country';
import { UserDomain } from '#core/common/identity/user-domain';
import { candidateStepsBE } from '../steps/candidate-steps';
import { customerStepsBE } from '../steps/customer-steps';
import { RegistrationService } from './registration-service';
import type { RegisterItem } from './register-item';

@Injectable({ providedIn: 'root' })
export class RegistrationServiceBE extends RegistrationService {
  protected override readonly country = Country.Belgium;
  private readonly candidateAPI = inject(CandidatesBEApi);

  override getRegistrationSteps(domain: UserDomain) {
    return domain === UserDomain.candidate ? candidateStepsBE : customerStepsBE;
  }

  override registerOldCustomer(id: number, item: RegisterItem) {
    return super.registerOldCustomer(id, { ...item, vatnumber: `${item['vatcountry']}-${item['vatno']}` });
  }

  protected override sendCandidate(candidateRegistrationRequest: ApiCandidateRegistration) {
    return this.candidateAPI.candidateRegistrationBERegisterCandidate({ candidateRegistrationRequest });
  }

  protected override mapRegisterItemToCandidateRegistration(item: RegisterItem): ApiCandidateRegistration {
    return {
      ...this.coreRegisterItemInfoCandidateRegistration(item),
      statute: item.isStudent ? 'StudentHoursNoMed' : item.flex ? 'Flex' : 'Normal',
      referralCode: item.inviteCode,
      origin: item.inviteOrigin,
    };
  }
}
