import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, lastValueFrom, toArray, type Observable } from 'rxjs';
import { CustomersBEApi } from '../src/app/api/be/customers-be-api';
import { ContractDetailsService } from '../src/app/domain/contracts/contract-details-service';
import { LabelService } from '../src/app/domain/customers/label-service';
import { CustomerCostCenterService } from '../src/app/domain/finance/customer-cost-center-service';
import { CustomerCreditService } from '../src/app/domain/finance/customer-credit-service';
import { SharedCandidateFreelanceInvoiceService } from '../src/app/domain/finance/shared-candidate-freelance-invoice-service';
import { SharedDiscountService } from '../src/app/domain/finance/shared-discount-service';
import { PaymentService } from '../src/app/domain/payment/payment-service';
import { CandidatesForCustomerRepository } from '../src/app/domain/pool/candidates-for-customer-repository';
import { SharedCustomerPoolService } from '../src/app/domain/pool/shared-customer-pool-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor } from './testing/open-app';

const [emma, hugo, lena, murat, sofie, ruben, katrin] = [1001, 1004, 1007, 1008, 2001, 2002, 2005];

describe('a customer’s pool and money', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => {
    sandbox.reset('2026-03-09T08:00');
    vi.spyOn(console, 'error').mockReturnValue();
  });
  afterEach(() => vi.restoreAllMocks());

  const as = async (person: number) => {
    expect(await openAppFor(sandbox, person)).toEqual([]);
  };
  const get = <T>(type: ProviderToken<T>): T => TestBed.inject(type);
  const valuesOf = <T>(stream: Observable<T>) => lastValueFrom(stream.pipe(toArray()));

  it('pay for a shift with the credit for an invited company and a code that works once', async () => {
    const invitation = { code: `SOF${sofie}`, at: '2026-03-01' };
    Object.assign(sandbox.world.customer(ruben), { invitation });
    const shown = await openAppFor(sandbox, sofie);
    const find = (code: string) =>
      firstValueFrom(get(SharedDiscountService).findDiscountByCustomerAndCode(sofie, code));
    await expect(find('WELCOME52')).rejects.toMatchObject({ statusCode: 404 });
    expect(await firstValueFrom(get(CustomerCreditService).getCustomerOpenCredit(sofie))).toBe(25);
    const { id, value } = await find('WELCOME25');
    expect(value).toBe(25);

    const { id: negotiation, shift } = sandbox.world.jobs.negotiations.find(
      ({ job, hire }) => job.customer.id === sofie && hire?.status === 'O',
    )!;
    const details = await get(ContractDetailsService).getContractDetails(negotiation);
    expect(details).toMatchObject({ status: 'OK', at: shift.at });
    const hire = { negotiation, status: 'O', parts: shift.parts };
    expect(await get(PaymentService).endShift(hire, {}, [id])).toMatchObject({ status: 'OK' });
    expect(await firstValueFrom(get(CustomerCreditService).getCustomerOpenCredit(sofie))).toBe(0);
    await expect(find('WELCOME25')).rejects.toMatchObject({
      errors: [{ message: 'Je hebt deze kortingscode al gebruikt.' }],
    });
    expect(shown).toEqual([]);
  });

  it('give out codes for as long as they last', async () => {
    await as(sofie);
    const service = get(SharedDiscountService);
    const code = async () => (await firstValueFrom(service.getAllDiscounts())).find((one) => one.code === 'MARCH');
    const find = () => firstValueFrom(service.findDiscountByCustomerAndCode(sofie, 'march'));
    await firstValueFrom(service.createDiscount({ code: 'March', value: 5, availableuntil: '2026-03-31' }));
    const { id } = (await code())!;
    expect(await find()).toMatchObject({ id, value: 5 });
    await firstValueFrom(service.updateDiscount(id, { availableuntil: '2026-03-08' }));
    expect(await code()).toMatchObject({ value: 5, availableuntil: new Date(2026, 2, 8) });
    await expect(find()).rejects.toMatchObject({ errors: [{ message: 'Deze kortingscode werkt vandaag niet.' }] });
    await firstValueFrom(service.deleteDiscount(id));
    expect(await code()).toBeUndefined();
  });

  it('keep labels, and tell why one can’t be changed', async () => {
    await as(sofie);
    const service = get(LabelService);
    const { labels } = sandbox.world.dossiers.customer(sofie);
    const names = () => sandbox.world.dossiers.customer(sofie).labels.map(({ name }) => name);
    expect(await service.editLabel({ id: labels[0].id, name: 'Stars' })).toEqual({ status: 'OK' });
    expect(await service.removeLabel(labels[1].id, sofie)).toEqual({ status: 'OK' });
    expect(await service.editLabel({ id: labels[1].id, name: 'Gone' })).toMatchObject({ status: 'NOK' });
    sandbox.disturb('customerLabelsInsertLabels', { status: 418, message: 'This name is taken.' });
    expect(await service.addLabel({ name: 'Stars' })).toEqual({ status: 'NOK', message: 'This name is taken.' });
    expect(names()).toEqual(['Stars']);
  });

  it('hold favourites in Germany, too, and show at once who has come in', async () => {
    await as(katrin);
    const pool = get(SharedCustomerPoolService);
    const people = get(CandidatesForCustomerRepository);
    const favourites = async () => {
      const rows = await firstValueFrom(people.getAllPoolFavorites());
      return rows.map(({ candidate, poolInformation }) => [candidate.id, poolInformation.type]);
    };
    expect(await favourites()).toEqual([[lena, 'Favorite']]);

    const suggested = await firstValueFrom(pool.getSuggestedCustomerPoolPotentials());
    expect(suggested).toMatchObject([{ candidateId: murat }]);
    await firstValueFrom(pool.addMultipleToPoolPotentials([murat]));
    people.invalidateCacheFor('PoolInformation', [murat]);
    expect(await firstValueFrom(people.getCandidate(murat))).toMatchObject({
      candidate: { name: 'Murat Yıldız', city: 'Bonn' },
      employmentCategories: { interim: { hasIntention: true } },
      poolInformation: { type: 'Potential' },
    });
    expect(await favourites()).toHaveLength(1);
    expect(await firstValueFrom(pool.getCustomerPoolMembers())).toHaveLength(1);

    await firstValueFrom(pool.convertPoolPotentialToFavorite(murat));
    people.invalidateCacheFor('PoolInformation');
    expect(await favourites()).toEqual([
      [lena, 'Favorite'],
      [murat, 'Favorite'],
    ]);
  });

  it('grow by an invite to print', async () => {
    await as(sofie);
    const api = get(CustomersBEApi);
    const { referralCode } = await firstValueFrom(
      api.customerPoolInvitesGetInviteLinks({ customer: sofie, source: 'app' }),
    );
    const page = await firstValueFrom(api.customerPoolInvitesGetInvitePrintPage({ customer: sofie, source: 'app' }));
    expect([referralCode, page.type]).toEqual(['POOL2001', 'application/pdf']);
  });

  it('know freelance invoices in France only, and cost centres in Belgium only', async () => {
    await as(hugo);
    const invoices = await firstValueFrom(get(SharedCandidateFreelanceInvoiceService).getAllForCandidate(hugo));
    expect(invoices[0].startDate).toBeInstanceOf(Date);
    expect(await firstValueFrom(get(SharedCandidateFreelanceInvoiceService).getById(hugo, 1))).toBeNull();
    await as(emma);
    expect(await valuesOf(get(SharedCandidateFreelanceInvoiceService).getAllForCandidate(emma))).toEqual([]);

    await as(sofie);
    const validFrom = new Date(2026, 2, 9);
    await firstValueFrom(get(CustomerCostCenterService).addCostCenter({ code: 'BAR', validFrom, validTo: null }));
    expect(await firstValueFrom(get(CustomerCostCenterService).getAllCostCentersForCustomer())).toMatchObject([
      { code: 'BAR', validFrom, validTo: null },
    ]);
    const hires = sandbox.world.jobs.ofCustomer(sandbox.world.customer(sofie)).filter(({ hire }) => hire);
    const [yesterday, tomorrow] = ['2026-03-08', '2026-03-10'].map((day) =>
      hires.find(({ shift }) => shift.at === day)!,
    );
    const ofHires = get(CustomerCostCenterService).getCustomerCostCenterHires([yesterday.id, tomorrow.id]);
    expect(await firstValueFrom(ofHires)).toMatchObject([{ costCenters: [] }, { costCenters: [{ code: 'BAR' }] }]);
    await as(katrin);
    expect(await valuesOf(get(CustomerCostCenterService).getAllCostCentersForCustomer())).toEqual([]);
  });
});
