import { TestBed } from '@angular/core/testing';
import { BrxToastService } from './brx-toast-service';
import { ToastController } from './overlay-controllers';

it('lays the options of the caller over its own', async () => {
  const present = vi.fn();
  const create = vi.fn().mockResolvedValue({ present });
  TestBed.configureTestingModule({ providers: [{ provide: ToastController, useValue: { create } }] });
  await TestBed.inject(BrxToastService).showToast('Saved', 'error', { duration: 1500 });
  expect(create).toHaveBeenCalledWith({
    message: 'Saved',
    duration: 1500,
    position: 'top',
    cssClass: 'brx-toast__error',
  });
  expect(present).toHaveBeenCalled();
});
