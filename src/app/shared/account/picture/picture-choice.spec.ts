import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CameraService } from '#shared/phone/camera-service';
import { StatusBarService } from '#shared/phone/status-bar-service';
import { PictureChoice, thresholdFileSize } from './picture-choice';

const mebibyte = 1024 * 1024;

it.each([
  [0, false],
  [1, true],
  [100.9 * mebibyte, true],
  [101 * mebibyte, false],
  [2048 * mebibyte, false],
])('a picture of %d bytes may be sent: %s', (bytes, isFine) => expect(thresholdFileSize(bytes, 100)).toBe(isFine));

it.each(['Camera', 'Gallery'])('people who leave the phone’s %s find the screen as it was', async (value) => {
  const steps: string[] = [];
  const take = (source: string) => () => void steps.push(source);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
      { provide: BrxAlertService, useValue: { alertP: async () => ({ value }) } },
      { provide: BrxPlatformService, useValue: { isEmbeddedWebView: () => true } },
      { provide: CameraService, useValue: { capturePhotoEdit: take('Camera'), getPhotoFromGallery: take('Gallery') } },
      { provide: StatusBarService, useValue: { hide: () => steps.push('hide'), show: () => steps.push('show') } },
    ],
  });
  const fixture = TestBed.createComponent(PictureChoice);
  const chosen = vi.fn();
  fixture.componentInstance.chosen.subscribe(chosen);
  fixture.detectChanges();
  (fixture.nativeElement as HTMLElement).querySelector('button')!.click();
  await vi.waitFor(() => expect(steps).toEqual(['hide', value, 'show']));
  expect(chosen).not.toHaveBeenCalled();
});
