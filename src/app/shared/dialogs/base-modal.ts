import { Directive, inject, Injector } from '@angular/core';
import { BrxModalService } from './brx-modal-service';
import { ModalParams } from './modal-params';

/** Base of modal screens: knows what it was opened with, and closes with a result. */
@Directive()
export abstract class BaseModal<Data extends object = Record<string, unknown>> {
  readonly injector = inject(Injector);
  readonly modalParams = inject<ModalParams<Data>>(ModalParams);
  protected readonly brxModalService = inject(BrxModalService);

  dismiss(data?: unknown, role?: string, id?: string): Promise<boolean> {
    return this.brxModalService.dismiss(data, role, id);
  }
}
