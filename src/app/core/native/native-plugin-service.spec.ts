import { Injector } from '@angular/core';
import { AlertController } from '../feedback/overlay-controllers';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { NativePluginService, PluginErrorLevel } from './native-plugin-service';

class Camera extends NativePluginService {
  capture(level: PluginErrorLevel): string | undefined {
    return this.isSupported(level) ? 'picture' : undefined;
  }
}

describe('NativePluginService', () => {
  const create = vi.fn().mockResolvedValue({ present: vi.fn() });
  const injector = Injector.create({
    providers: [
      { provide: AlertController, useValue: { create } },
      { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
      { provide: BrxPlatformService, useValue: { platform: 'web' } },
    ],
  });
  const camera = new Camera(injector, 'Camera');
  const text = 'Camera (web) -> not supported';

  it.each([
    [PluginErrorLevel.log, 'log'],
    [PluginErrorLevel.logWarning, 'warn'],
    [PluginErrorLevel.unknown, 'error'],
  ] as const)('reports a use elsewhere at the level %s', (level, line) => {
    const write = vi.spyOn(console, line).mockImplementation(() => undefined);
    expect(camera.capture(level)).toBeUndefined();
    expect(write).toHaveBeenCalledWith(text);
    write.mockRestore();
  });

  it('shows an alert where a person waits for the result', () => {
    camera.capture(PluginErrorLevel.alert);
    expect(create).toHaveBeenCalledWith({ message: text, cssClass: 'brellix-alert', buttons: ['tk.ok'] });
  });
});
