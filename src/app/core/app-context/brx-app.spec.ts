import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { BrxApp } from './brx-app';

it('asks the next person on the device again what the last one had silenced', () => {
  const ticked = ['acceptofferalert', 'strikeAlert', 'interestedalert', 'paymentalert'];
  for (const key of ticked) localStorage.setItem(key, 'N');
  const platform = { isNative: () => false, isWeb: () => false };
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: BrxPlatformService, useValue: platform }],
  });
  TestBed.inject(BrxApp).logOff();
  expect(ticked.filter((key) => localStorage.getItem(key) !== null)).toEqual([]);
});
