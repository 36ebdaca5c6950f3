import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { ClientApiError } from '#core/transport/refusal';
import { CustomersFFAService } from '#domain/finance/customers-ffa-service';
import { Mandates } from './mandates';

const request = { owner: 'Zon', iban: 'FR7630006000011234567890189', bic: null };
const withMandate = (status: string, disabledReasonCode: string | null = null, iban = request.iban) =>
  of({ mandate: { status, disabledReasonCode, bankAccount: { iban } } });
const refused = (status: number) => throwError(() => new ClientApiError(new HttpErrorResponse({ status })));

function mandates(current: unknown) {
  const createFFACustomerMandate = vi.fn(() => of(undefined));
  const facade = { getFFACustomerCurrentPaymentType: () => current, createFFACustomerMandate };
  TestBed.configureTestingModule({
    providers: [
      { provide: CustomersFFAService, useValue: facade },
      { provide: BX_ACTIVE_USER, useValue: { id: 1 } },
    ],
  });
  return { service: TestBed.inject(Mandates), createFFACustomerMandate };
}

it.each([
  ['there is none', refused(404), 1],
  ['the customer has ended the last one', withMandate('Disabled'), 1],
  ['the bank has refused the last one', withMandate('Disabled', 'AC04'), 1],
  ['one waits for its signature', withMandate('Created'), 0],
  ['one is in force', withMandate('Active'), 0],
])('makes a mandate or not: %s', async (_, current, times) => {
  const { service, createFFACustomerMandate } = mandates(current);
  await service.create(1, request);
  expect(createFFACustomerMandate).toHaveBeenCalledTimes(times);
});

it('takes nobody else’s for one’s own', async () => {
  const { service, createFFACustomerMandate } = mandates(withMandate('Created', null, 'FR7612345987650123456789014'));
  await expect(service.create(1, request)).rejects.toThrow('trouble.outdated');
  expect(createFFACustomerMandate).not.toHaveBeenCalled();
});

it('keeps the account for transfers when the mandate is ended', async () => {
  const walletAlias = { iban: request.iban };
  const { service } = mandates(of({ mandate: { status: 'Disabled', disabledReasonCode: null }, walletAlias }));
  expect(await service.read(1)).toEqual({ mandate: null, walletAlias });
});

it('makes none while nobody knows whether there is one', async () => {
  const { service, createFFACustomerMandate } = mandates(refused(403));
  await expect(service.create(1, request)).rejects.toThrow();
  expect(createFFACustomerMandate).not.toHaveBeenCalled();
});

it('makes one only, though the provider takes a while to know it', async () => {
  const { service, createFFACustomerMandate } = mandates(refused(404));
  await service.create(1, request);
  expect(await service.read(1)).toMatchObject({ mandate: { status: 'Created', bankAccount: { iban: request.iban } } });
  await service.create(1, request);
  expect(createFFACustomerMandate).toHaveBeenCalledTimes(1);

  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000);
  expect(await service.read(1)).toBeUndefined();
});
