import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NEVER } from 'rxjs';
import { Customer } from '#core/models/customer';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import type { BaseController } from '#core/pages/base-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { CustomerService } from '#core/user/customer-service';
import { SubSettingCustomerPage } from './sub-setting-customer-page';

let message = '';
const ctrl = {
  customer: new Customer({}),
  features: {},
  _: (key: string) => key,
  message: () => message,
  setMessage: (text: string) => (message = text),
  clearMessage: () => (message = ''),
  getErrorMessage: (answer: { message: string }) => answer.message,
  goBack: vi.fn(),
  saved: vi.fn(),
};
const save = vi.fn();
const read = async () => ({ status: 'OK', customer: ctrl.customer });

@Component({ selector: 'brx-tested-company', template: '' })
class CompanyPage extends SubSettingCustomerPage {
  override readonly ctrl = ctrl as unknown as BaseController;
  protected getFields({ id, commercialname, cansms, title, languages, lmra }: Customer) {
    return { id: id + 1, commercialname, cansms, title, languages, lmra };
  }
}

async function openPage(): Promise<CompanyPage> {
  vi.clearAllMocks();
  const more = { languages: [], lmra: { totalWorkingPeople: 4 } };
  ctrl.customer = new Customer({ id: 7, commercialname: 'Zon', ciename: 'Zon NV', cansms: 'Y', ...more });
  TestBed.configureTestingModule({
    providers: [
      { provide: Trouble, useValue: {} },
      { provide: ActivatedRoute, useValue: { queryParams: NEVER } },
      { provide: AuthenticationService, useValue: {} },
      { provide: BrxAlertService, useValue: {} },
      { provide: BrxRouter, useValue: { getCurrentState: () => undefined, top: () => 0 } },
      { provide: CustomerService, useValue: { saveCustomerFields: save, getRecord: read } },
    ],
  });
  const page = TestBed.createComponent(CompanyPage).componentInstance;
  await page.ionViewWillEnter();
  return page;
}

it('goes back without a request when nothing that it sends has changed', async () => {
  const page = await openPage();
  page.customer.ciename = 'Maan NV';
  page.customer.languages = [{ id: 1 }];
  await page.updateData();
  expect(save).not.toHaveBeenCalled();
  expect(ctrl.goBack).toHaveBeenCalled();
  expect(ctrl.saved).not.toHaveBeenCalled();
});

it('sees a change deep inside a record', async () => {
  const page = await openPage();
  page.customer.lmra = { totalWorkingPeople: 5 };
  expect(page.hasChanged()).toBe(true);
});

it('sees what was never told before', async () => {
  const page = await openPage();
  page.customer.title = '';
  expect(page.hasChanged()).toBe(false);
  page.customer.title = 'MS';
  expect(page.hasChanged()).toBe(true);
});

it('saves the company’s own fields under the present id, and keeps what the server made of them', async () => {
  const page = await openPage();
  ctrl.customer.ready = false;
  save.mockResolvedValue({ status: 'OK', customer: { id: 7, commercialname: 'Zon NV', cansms: 'N', ready: 'Y' } });
  Object.assign(page.customer, { cansms: false, sameasciename: true });
  await page.updateData();
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ id: 7, commercialname: 'Zon NV', cansms: 'N' }));
  expect(ctrl.customer.commercialname).toBe('Zon NV');
  expect(ctrl.customer.ready).toBe(false);
  expect(ctrl.saved).toHaveBeenCalledWith(page);
});

it('keeps the customer when an answer brings none', async () => {
  const page = await openPage();
  save.mockResolvedValue({ status: 'OK' });
  page.customer.commercialname = 'Maan';
  const goOn = vi.fn();
  await page.updateData(goOn);
  expect(ctrl.customer.id).toBe(7);
  expect(goOn).toHaveBeenCalled();
  expect(ctrl.saved).not.toHaveBeenCalled();
});

it('tells what is wrong and keeps what was typed', async () => {
  const page = await openPage();
  const issues = [{ code: 'DUP', key: 'email' }, { message: 'Too long' }];
  save.mockResolvedValue({ status: 'NOK', message: 'ISSUES', data: { issues } });
  page.customer.commercialname = 'Maan';
  await page.updateData();
  expect(message).toBe('settings.emailalreadyused,Too long');
  expect(page.customer.commercialname).toBe('Maan');
});
