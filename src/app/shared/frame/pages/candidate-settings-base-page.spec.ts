import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NEVER } from 'rxjs';
import type { Candidate } from '#core/models/candidate';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { AuthenticationService } from '#core/session/authentication-service';
import { CandidateService } from '#core/user/candidate-service';
import { CameraService } from '#shared/phone/camera-service';
import type { CandidateAccountController } from './candidate-base-page';
import { CandidateSettingsBasePage } from './candidate-settings-base-page';

const ctrl = {
  candidate: {} as object,
  _: (key: string) => key,
  getErrorMessage: ({ message }: { message: string }) => message,
  saved: vi.fn(),
  trackScreen: vi.fn(),
};

@Component({ selector: 'brx-tested-settings', template: '' })
class EmailPage extends CandidateSettingsBasePage {
  readonly screenName = 'Email';
  override readonly ctrl = ctrl as unknown as CandidateAccountController;
  protected override readonly getFields = ({ email, cansms, languages }: Candidate) => ({ email, cansms, languages });
}

const save = vi.fn();
const alertOk = vi.fn();

async function openPage(): Promise<EmailPage> {
  vi.clearAllMocks();
  ctrl.candidate = { id: 7, email: 'emma@example.com', cansms: 'Y', languages: ['nl'] };
  TestBed.configureTestingModule({
    providers: [
      { provide: Trouble, useValue: {} },
      { provide: ActivatedRoute, useValue: { queryParams: NEVER } },
      { provide: AuthenticationService, useValue: {} },
      { provide: BrxAlertService, useValue: { alertOk } },
      { provide: BrxRouter, useValue: { getCurrentState: () => undefined, top: () => 0 } },
      { provide: CameraService, useValue: {} },
      { provide: CandidateService, useValue: { saveCandidateFields: save } },
    ],
  });
  const page = TestBed.createComponent(EmailPage).componentInstance;
  await page.ionViewWillEnter();
  return page;
}

it('sends nothing when only a list has changed, and lets the screen go on', async () => {
  const page = await openPage();
  page.candidate.languages = ['nl', 'fr'];
  await page.updateData();
  expect(save).not.toHaveBeenCalled();
  expect(page.isLoading()).toBe(false);
});

it('saves flags as the server writes them, then ends', async () => {
  const page = await openPage();
  save.mockResolvedValue({ status: 'OK', candidate: { id: 7, email: 'emma@example.com', cansms: 'N' } });
  page.candidate.cansms = false;
  await page.updateData();
  expect(save).toHaveBeenCalledWith({ email: 'emma@example.com', cansms: 'N', languages: ['nl'] });
  expect(ctrl.saved).toHaveBeenCalledWith(page);
  expect(page.hasChanged()).toBe(false);
});

it('keeps the candidate when an answer brings none, and gives it to a screen that goes on by itself', async () => {
  const page = await openPage();
  const answer = { status: 'OK' };
  save.mockResolvedValue(answer);
  page.candidate.email = 'e@example.com';
  const goOn = vi.fn();
  await page.updateData(goOn);
  expect(goOn).toHaveBeenCalledWith(answer);
  expect(ctrl.candidate).toMatchObject({ id: 7 });
  expect(ctrl.saved).not.toHaveBeenCalled();
});

it('keeps what is being typed when somebody comes back from another screen', async () => {
  const page = await openPage();
  page.candidate.email = 'typed@example.com';
  await page.ionViewWillEnter();
  expect(page.candidate.email).toBe('typed@example.com');
});

it('tells all reasons of a refusal and keeps what was typed', async () => {
  const page = await openPage();
  const issues = [{ code: 'DUP', key: 'email' }, { message: 'Not <b>you</b>' }];
  save.mockResolvedValue({ status: 'NOK', message: 'Issues', data: { issues } });
  page.candidate.email = 'taken@example.com';
  await page.updateData();
  expect(page.message()).toBe('settings.emailalreadyused,Not <b>you</b>');
  expect(alertOk).toHaveBeenCalledWith('settings.emailalreadyused,Not &lt;b&gt;you&lt;/b&gt;');
  expect(page.candidate.email).toBe('taken@example.com');
  expect(page.isLoading()).toBe(false);
});
