import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { RequestFailure } from '#core/transport/request-failure';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { CheckInController } from './check-in-controller';
import { CheckinPossibilitiesPage } from './checkin-possibilities-page';
import { TagScannerService } from './tag-scanner-service';

it('registers a second break, though the answer to the first has got lost', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const checkins = [{ type: 'I', time: 540 }];
  let isDown = false;
  const answer = <Body extends object>(body: Body) =>
    isDown ? Promise.reject(new RequestFailure('unreachable', 'lost')) : Promise.resolve({ status: 'OK', ...body });
  const ctrl = {
    translateService: { translate: (key: string) => key },
    showToast: vi.fn(),
    getPossibilities: () => answer({ hire: { at: '2026-03-09', start: 540, checkins: [...checkins] } }),
    doBreak: (_: unknown, isStart: boolean) => {
      isDown = checkins.length === 1;
      checkins.push({ type: isStart ? 'B' : 'I', time: 600 });
      return answer({});
    },
  };
  TestBed.configureTestingModule({
    providers: [
      provideRouter([]),
      provideTranslateService(),
      { provide: BX_ACTIVE_USER, useValue: { id: 1 } },
      { provide: BrxAlertService, useValue: {} },
      { provide: BrxRouter, useValue: { getCurrentState: () => undefined, top: () => 0, pop: vi.fn() } },
      { provide: CheckInController, useValue: ctrl },
      { provide: DeeplinkService, useValue: {} },
      { provide: TagScannerService, useValue: {} },
      { provide: Trouble, useValue: { tell: vi.fn() } },
    ],
  });
  TestBed.overrideComponent(CheckinPossibilitiesPage, { set: { imports: [], template: '' } });
  const page = TestBed.createComponent(CheckinPossibilitiesPage).componentInstance;
  for (const isStart of [true, false, true]) {
    isDown = false;
    await page.load();
    await page.break(isStart);
  }
  expect(checkins.map(({ type }) => type).join('')).toBe('IBIB');
});
