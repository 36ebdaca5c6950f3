import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { lastValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '../app-context/active-user';
import type { Country } from '../common/places/country';
import type { CustomerContractType } from '../common/work/customer-contract-type';
import { CustomerContractTypeService } from './customer-contract-type-service';

describe('CustomerContractTypeService', () => {
  let requests: HttpTestingController;

  function start(country: Country): CustomerContractTypeService {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: BX_ACTIVE_USER, useValue: { id: 5, country } },
      ],
    });
    requests = TestBed.inject(HttpTestingController);
    return TestBed.inject(CustomerContractTypeService);
  }

  it.each([
    [true, true, 'InterimAndFreelance'],
    [true, undefined, 'Interim'],
    [false, true, 'Freelance'],
    [false, false, undefined],
  ])('reads interim %s and freelance %s as %s', async (interim, freelance, type) => {
    const found = lastValueFrom(start('FR').getContractType(5));
    requests
      .expectOne(({ url }) => url.endsWith('/customers/5/profile/status'))
      .flush({
        interim: { hasIntention: interim },
        freelance: freelance === undefined ? null : { hasIntention: freelance },
      });
    expect(await found).toBe(type);
  });

  it.each([
    ['FR', 'Freelance', ['freelance/enable', 'interim/disable']],
    ['FR', 'InterimAndFreelance', ['freelance/enable', 'interim/enable']],
    ['BE', 'Interim', ['interim/enable']],
    ['FR', undefined, []],
  ] as [Country, CustomerContractType | undefined, string[]][])(
    'in %s switches to %s by %j',
    async (country, type, switches) => {
      const done = lastValueFrom(start(country).setContractType(5, type), { defaultValue: 'nothing' });
      const sent = requests.match(({ method }) => method === 'PUT');
      expect(sent.map(({ request }) => request.url.split('workstatute/')[1]).sort()).toEqual(switches);
      sent.forEach((request) => request.flush({}));
      if (type) expect(await done).toHaveLength(2);
      else expect(await done).toBe('nothing');
    },
  );
});
