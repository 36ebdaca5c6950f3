import { TestBed } from '@angular/core/testing';
import { CameraWeb } from '@capacitor/camera/dist/esm/web';
import { AppPlatform } from '#core/common/app/app-platform';
import { StorageKey } from '#core/common/app/storage-keys';
import { AlertController } from '#core/feedback/overlay-controllers';
import { InAppBrowser } from '#core/navigation/in-app-browser';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CallNumberService } from './call-number-service';
import { CameraService } from './camera-service';
import { FileService } from './file-service';
import { toWebAddress } from './link-address';
import { OpenUrlService } from './open-url-service';
import { SocialSharingService } from './social-sharing-service';

const create = vi.fn();
const openInApp = vi.fn();
const bank = { openUrlExternal: vi.fn(), openUrlEmbedded: vi.fn(), makePhoneCall: vi.fn(), share: vi.fn() };

beforeEach(() => {
  vi.spyOn(window, 'open').mockReturnValue(null);
  vi.spyOn(console, 'log').mockReturnValue();
  create.mockResolvedValue({ present: vi.fn() });
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  localStorage.clear();
});

function startOn(platform: AppPlatform): void {
  localStorage.setItem(StorageKey.platform, platform);
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertController, useValue: { create } },
      { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
      { provide: InAppBrowser, useValue: { open: openInApp } },
      { provide: RavolaSenderService, useValue: bank },
    ],
  });
}

describe('opening an address', () => {
  it.each([
    [AppPlatform.web, () => vi.mocked(window.open), ['https://example.com/', '_blank', 'noopener']],
    [AppPlatform.ios, () => openInApp, [{ url: 'https://example.com/' }]],
    [AppPlatform.ravolaMobile, () => bank.openUrlEmbedded, ['https://example.com/']],
  ] as const)('on %s', async (platform, opener, expected) => {
    startOn(platform);
    await TestBed.inject(OpenUrlService).openUrl('https://example.com');
    expect(opener()).toHaveBeenCalledWith(...expected);
  });

  it.each(['', 'javascript:alert(1)', ' JavaScript:alert(1)', 'data:text/html,<script>', 'file:///etc/passwd'])(
    'refuses "%s"',
    async (url) => {
      startOn(AppPlatform.web);
      await TestBed.inject(OpenUrlService).openUrl(url);
      expect(window.open).not.toHaveBeenCalled();
      expect(console.log).toHaveBeenCalledWith(`OpenUrl (web) -> Invalid url: ${url}`);
    },
  );

  it('leaves pages to the phone when the bank shall not show them', async () => {
    startOn(AppPlatform.ravolaMobile);
    await TestBed.inject(OpenUrlService).openUrl('https://example.com', true);
    expect(bank.openUrlExternal).toHaveBeenCalledWith('https://example.com/');
  });
});

it.each([
  ['www.example.com/me', 'https://www.example.com/me'],
  ['example.com:8080', 'https://example.com:8080/'],
  ['http://example.com', 'http://example.com/'],
  ['javascript:alert(1)', undefined],
  ['  ', undefined],
])('reads "%s" as a web address', (written, address) => expect(toWebAddress(written) || undefined).toBe(address));

it('dials without blanks, and only where there is a phone', async () => {
  startOn(AppPlatform.android);
  await TestBed.inject(CallNumberService).callNumber('+32 470 12 34 56');
  expect(window.open).toHaveBeenCalledWith('tel:+32470123456', '_self');

  TestBed.resetTestingModule();
  startOn(AppPlatform.onlySubfunctions);
  await TestBed.inject(CallNumberService).callNumber('+32 470 12 34 56');
  expect(console.log).toHaveBeenCalledWith('CallNumber (only-subfunctions) -> not supported');
});

it('tells people in a browser that it takes no pictures', async () => {
  startOn(AppPlatform.web);
  expect(await TestBed.inject(CameraService).capturePhoto()).toBeUndefined();
  expect(create).toHaveBeenCalledWith(expect.objectContaining({ message: 'Camera (web) -> not supported' }));
});

it.each([
  ['may not use the camera', 'OS-PLUG-CAMR-0003', ['picturesource.denied']],
  ['has changed their mind', 'OS-PLUG-CAMR-0006', []],
])('gives no picture of somebody who %s', async (_, code, told) => {
  startOn(AppPlatform.android);
  vi.spyOn(CameraWeb.prototype, 'takePhoto').mockRejectedValue(Object.assign(new Error(), { code }));
  expect(await TestBed.inject(CameraService).capturePhoto()).toBeUndefined();
  expect(create.mock.calls.map(([{ message }]) => message)).toEqual(told);
});

it('shows a message to share as text, whatever stands in it', async () => {
  startOn(AppPlatform.web);
  await TestBed.inject(SocialSharingService).share({ text: '<img src=x> & Co', url: 'https://example.com' });
  const [{ message }] = create.mock.lastCall!;
  expect(message).toBe('&lt;img src=x&gt; &amp; Co\n\n https://example.com');
});

it('knows files by size and type', () => {
  startOn(AppPlatform.web);
  const files = TestBed.inject(FileService);
  const limit = 10 * 1024 * 1024;
  expect([0, 1, limit - 1, limit].map((size) => files.isFileTooLarge(size, 10))).toEqual([true, false, false, true]);
  const dataUrl = files.buildDataUrlFromPickedFile({ mimeType: 'application/pdf', data: 'aGk=' });
  expect(files.getTypeFromDataUrl(dataUrl)).toBe('pdf');
  expect(files.getTypeFromDataUrl('image/pdf')).toBeNull();
});
