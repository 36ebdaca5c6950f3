import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { CustomerMissingInformationService } from './customer-missing-information-service';

describe('what the profile of a customer lacks', () => {
  const lacking = (...profileComplete: string[]) => ({
    hasIntention: true,
    profileComplete: false,
    contractReady: false,
    missingSettings: { profileComplete, contractReady: ['Iban'] },
  });
  const setUp = () => {
    TestBed.configureTestingModule({ providers: [{ provide: NavigationManager, useValue: {} }] });
    return TestBed.inject(CustomerMissingInformationService);
  };
  const routes = async (service: CustomerMissingInformationService) =>
    (await firstValueFrom(service.missingItems$)).map(({ route }) => route);

  it('is one item for each section, and says for which kind of contract when it is for one of two', () => {
    const items = setUp().mapWorkingProfileStatusToMissingItems({
      interim: lacking('WorkLocation', 'CieName', 'VatNumber'),
      freelance: lacking('OpeningHours', 'WorkLocation'),
    });
    expect(items).toMatchObject([
      { route: CustomerRoutes.companyinfocompany, showInterimSubtext: true, showFreelanceSubtext: false },
      { route: 'worklocation', showInterimSubtext: false, showFreelanceSubtext: false, statute: 'interim' },
      { route: CustomerRoutes.openinghours, showInterimSubtext: false, showFreelanceSubtext: true },
    ]);
  });

  it('gets shorter with each item done, and takes one back that could not be saved', async () => {
    const service = setUp();
    service.setWorkingStatute({ interim: lacking('OfficialLocation', 'WorkLocation', 'OpeningHours') });
    const putBack = service.setMissingItemDone(CustomerRoutes.companyinfoaddress);
    service.setMissingItemDone('worklocation');
    expect(await routes(service)).toEqual([CustomerRoutes.openinghours]);
    putBack();
    expect(await routes(service)).toEqual([CustomerRoutes.companyinfoaddress, CustomerRoutes.openinghours]);
  });
});
