import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiCandidateRegistration, ApiRegisteredCandidate } from '#api/core/models/registration';
import type { ApiAddress } from '#api/core/models/shared';
import type { Country } from '#core/common/places/country';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import type { UserDomain } from '#core/common/identity/user-domain';
import { writeFlags } from '#core/common/wire/wire-flags';
import { quietly } from '#core/errors/quietly';
import { BrxService } from '#core/transport/brx-service';
import { RequestContextBuilder } from '#core/transport/request-context';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { StartService } from '#domain/start/start-service';
import { ravolaSteps } from '../steps/customer-steps';
import type { Answers, RegistrationStep } from '../steps/registration-step';
import { type RegisteredLocation, type RegisterItem, registrationFlags } from './register-item';
import { withoutSecrets } from './registration-secrets';

const urlWord = (type: RegistrationType) => (type === RegistrationType.Candidate ? 'startcand' : 'startcust');

/** What differs between countries: the questions, and what becomes of the answers. */
@Injectable()
export abstract class RegistrationService extends BrxService {
  private readonly startService = inject(StartService);
  protected override readonly flags = registrationFlags;

  protected abstract readonly country: Country;

  abstract getRegistrationSteps(domain: UserDomain): readonly RegistrationStep[];
  protected abstract mapRegisterItemToCandidateRegistration(item: RegisterItem): ApiCandidateRegistration;
  protected abstract sendCandidate(candidate: ApiCandidateRegistration): Observable<ApiRegisteredCandidate>;

  registerCandidate(item: RegisterItem, type: RegistrationType | null): Observable<ApiRegisteredCandidate> {
    if (!type) throw new Error('No registrationType found');
    return this.sendCandidate(this.mapRegisterItemToCandidateRegistration(item));
  }

  registerOldCustomer(id: number, item: RegisterItem): Promise<RpcAnswer<{ id: number }>> {
    const { phonenumber: phone, countryphone } = item.phone ?? {};
    return this.registerCustomer(id, RegistrationType.Customer, this.country, {
      ...item,
      phone,
      countryphone,
      language: this.brxApp.getTranslationLanguage(),
      commercialname: getCommercialName(item),
    });
  }

  /** Opens the server's record of this registration. */
  startRegistration(type: RegistrationType, country: Country): Promise<RpcAnswer<{ id: number }>> {
    return this.post(urlWord(type), 'startregistration', { type, country });
  }

  /** Tells the backend how far people are. The registration goes on without it. */
  async updateRegisterSteps(id: number, country: string, type: RegistrationType, item: RegisterItem): Promise<void> {
    const payload = { id, country, type, registration: withoutSecrets(item) };
    const context = RequestContextBuilder.default().withoutDefault401Behavior().build();
    await quietly(this.post(urlWord(type), 'updateregistersteps', payload, { context }));
  }

  registerCustomer(
    id: number,
    type: RegistrationType,
    country: Country,
    item: Answers,
  ): Promise<RpcAnswer<{ id: number }>> {
    const answers = writeFlags(item, this.flags);
    return this.startService.registerNew(id, type, country, answers) as Promise<RpcAnswer<{ id: number }>>;
  }

  getRavolaRegistrationSteps(): readonly RegistrationStep[] {
    return ravolaSteps;
  }

  /** What every country asks of a candidate. */
  protected coreRegisterItemInfoCandidateRegistration(item: RegisterItem): ApiCandidateRegistration {
    return {
      terms: !!item.terms,
      directMarketing: !!item.directMarketing,
      language: this.brxApp.getTranslationLanguage(),
      firstName: item.firstname ?? '',
      callingName: item.callingname,
      lastName: item.lastname ?? '',
      email: item.email ?? '',
      password: item.password,
      countryPhone: item.phone?.countryphone ?? '',
      phoneNumber: item.phone?.phonenumber ?? '',
      dateOfBirth: item.dateofbirth as ApiCandidateRegistration['dateOfBirth'],
      address: mapLocationToServerLocation(item.officiallocation as RegisteredLocation),
      phoneVerificationCode: item.phoneverificationcode,
      identityId: item['identityId'] as string | undefined,
    };
  }
}

export function getCommercialName({ sameasciename, ciename, commercialname }: RegisterItem): string | undefined {
  return sameasciename ? ciename : commercialname;
}

function mapLocationToServerLocation({ nr, zip, ...location }: RegisteredLocation): ApiAddress {
  const { street, bus, city, country, latitude, longitude, additionalInformation, hash } = location;
  const address = { street, number: nr, bus, zipcode: zip, city, country, latitude, longitude };
  return Object.assign(address, { additionalInformation, hash });
}
