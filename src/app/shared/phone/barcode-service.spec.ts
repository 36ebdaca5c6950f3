import { TestBed } from '@angular/core/testing';
import { Platform } from '@ionic/angular/platform';
import { CapacitorBarcodeScanner } from '@capacitor/barcode-scanner';
import { AppPlatform } from '#core/common/app/app-platform';
import { StorageKey } from '#core/common/app/storage-keys';
import { AlertController } from '#core/feedback/overlay-controllers';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { BarcodeService } from './barcode-service';

describe('the scanner', () => {
  const unsubscribe = vi.fn();
  const subscribeWithPriority = vi.fn(() => ({ unsubscribe }));
  const scanBarcode = vi.spyOn(CapacitorBarcodeScanner, 'scanBarcode');

  function startOn(platform: AppPlatform): BarcodeService {
    localStorage.setItem(StorageKey.platform, platform);
    TestBed.configureTestingModule({
      providers: [
        { provide: AlertController, useValue: {} },
        { provide: AppTranslateService, useValue: {} },
        { provide: Platform, useValue: { backButton: { subscribeWithPriority } } },
      ],
    });
    return TestBed.inject(BarcodeService);
  }

  afterEach(() => {
    vi.clearAllMocks();
    localStorage.clear();
  });

  it.each([
    ['a code', () => Promise.resolve({ ScanResult: 'tag 7', format: 0 }), 'tag 7'],
    ['nothing after a cancelled scan', () => Promise.reject(new Error('cancelled')), undefined],
  ])('gives %s, and the back button back', async (_, scan, text) => {
    vi.spyOn(console, 'error').mockReturnValue();
    scanBarcode.mockImplementation(scan);
    expect(await startOn(AppPlatform.android).scan()).toBe(text);
    expect(subscribeWithPriority).toHaveBeenCalledWith(99_999, expect.any(Function));
    expect(unsubscribe).toHaveBeenCalledOnce();
  });

  it('gives nothing where there is no camera', async () => {
    vi.spyOn(console, 'log').mockReturnValue();
    expect(await startOn(AppPlatform.web).scan()).toBeUndefined();
    expect(console.log).toHaveBeenCalledWith('Barcode (web) -> not supported');
    expect(scanBarcode).not.toHaveBeenCalled();
  });
});
