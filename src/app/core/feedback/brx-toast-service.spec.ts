import { TestBed } from '@angular/core/testing';
import { BrxToastService } from './brx-toast-service';
import { ToastController } from './overlay-controllers';

it('shows no markup, and lays the options of the caller over its own', async () => {
  const present = vi.fn();
  const create = vi.fn().mockResolvedValue({ present });
  TestBed.configureTestingModule({ providers: [{ provide: ToastController, useValue: { create } }] });
  await TestBed.inject(BrxToastService).showToast('<b>Zon</b> saved', 'error', { duration: 1500 });
  expect(create).toHaveBeenCalledWith({
    message: '&lt;b&gt;Zon&lt;/b&gt; saved',
    duration: 1500,
    position: 'top',
    cssClass: 'brx-toast__error',
  });
  expect(present).toHaveBeenCalled();
});
