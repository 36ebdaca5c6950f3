import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { NavigationManager } from '#core/navigation/navigation-manager';
import type { WorkingProfileStatus } from '#domain/profile/profile-completeness';
import { CandidateMissingInformationService } from './candidate-missing-information-service';

function serviceIn(country: string): CandidateMissingInformationService {
  TestBed.configureTestingModule({
    providers: [
      { provide: BX_ACTIVE_USER, useValue: { id: 1, country } },
      { provide: NavigationManager, useValue: { candidate: { goToMissingInformation: vi.fn() } } },
    ],
  });
  return TestBed.inject(CandidateMissingInformationService);
}

const lacking = (...profileComplete: string[]) =>
  ({
    interim: { hasIntention: true, missingSettings: { profileComplete, contractReady: ['IbanNumber'] } },
  }) as unknown as WorkingProfileStatus;

describe('CandidateMissingInformationService', () => {
  it.each([
    ['FR', 'settings.socialSecurity'],
    ['BE', 'settings.identity'],
  ])('asks for the national number where it belongs in %s', (country, label) => {
    const items = serviceIn(country).mapWorkingStatuteToMissingItems(lacking('NationalNrIfRequired'));
    expect(items.map((item) => item.label)).toEqual([label]);
  });

  it.each([
    { interim: ['IbanNumber'], freelance: ['FreelanceIbanNumber'], says: [false, false] },
    { interim: ['IbanNumber', 'BicNumber'], freelance: [], says: [true, false] },
    { interim: [], freelance: ['FreelanceIbanNumber'], says: [false, true] },
  ])('names a kind of work only where it alone lacks something: $interim, $freelance', (lacks) => {
    const [interim, freelance] = [lacking(...lacks.interim), lacking(...lacks.freelance)].map((one) => one.interim);
    const [bank] = serviceIn('FR').mapWorkingStatuteToMissingItems({ interim, freelance });
    expect([bank.showInterimSubtext, bank.showFreelanceSubtext]).toEqual(lacks.says);
  });

  it('lists what an offer asks for after the profile, once for each screen that can mend it', async () => {
    const service = serviceIn('BE');
    service.setWorkingStatute(lacking('CallingName', 'FirstAndLastName'), [
      { code: 'SafetyShoes', message: 'Shoes' },
      { code: 'DriverLicense', message: 'Licence B' },
    ]);
    expect(await firstValueFrom(service.missingItems$)).toMatchObject([
      { label: 'tk.name' },
      { label: 'tk.misp.vaca.requirement.DriverLicense', description: 'Licence B' },
    ]);
  });

  it('forgets the offer that was out of reach once somebody comes from the home', () => {
    const service = serviceIn('BE');
    service.setJobDetailsInformation({ type: 'fixedVacancy', getMissingRequirements: vi.fn() }, 7, true);
    service.redirectToMissingInformationPage('vacancy');
    expect(service.inviteId).toBe(7);
    service.redirectToMissingInformationPage('home');
    expect(service).toMatchObject({ jobDetailsStrategy: undefined, inviteId: undefined, isVacancyAsOffer: false });
  });
});
