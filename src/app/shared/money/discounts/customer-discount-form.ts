import { afterNextRender, Component, inject, Injector, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { ErrorService } from '#core/errors/error-service';
import { action } from '#core/pages/action';
import { ClientApiError, type Refusal } from '#core/transport/refusal';
import { SharedDiscountService } from '#domain/finance/shared-discount-service';
import { sharedTextValidator } from '#domain/forms/form-validators';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Loader } from '#design-system/loader/loader';
import { TextInput } from '#design-system/text-input/text-input';
import type { SpreadDiscount } from './spread-payment';

/** Takes a discount code and looks up what it is worth. */
@Component({
  selector: 'brx-customer-discount-form',
  imports: [Button, Icon, Label, Loader, ReactiveFormsModule, TextInput, TranslatePipe],
  templateUrl: './customer-discount-form.html',
  styleUrl: './customer-discount-form.scss',
})
export class CustomerDiscountForm {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly errors = inject(ErrorService);
  private readonly injector = inject(Injector);
  private readonly sharedDiscountService = inject(SharedDiscountService);

  readonly discountValidated = output<SpreadDiscount>();

  private readonly code = new FormControl('', {
    nonNullable: true,
    validators: [Validators.required, sharedTextValidator],
  });
  readonly form = new FormGroup({ code: this.code });
  readonly loading = action();
  readonly displayForm = signal(false);
  protected readonly fault = toSignal(
    this.code.events.pipe(map(() => this.code.getError('invalid') as string | undefined)),
  );

  toggleDiscountForm(): void {
    if (!this.displayForm()) this.code.reset();
    this.displayForm.update((isOpen) => !isOpen);
  }

  async onSubmit(): Promise<void> {
    if (this.form.invalid) return;
    await this.loading.run(
      () => this.sharedDiscountService.findDiscountByCustomerAndCode(this.activeUser.id, this.code.value.trim()),
      ({ id, code, value }) => {
        this.discountValidated.emit({ id, code, value });
        this.toggleDiscountForm();
      },
      (refusal) => this.markInvalid(refusal),
    );
  }

  /** The server says why a code that it knows gives nothing. */
  private markInvalid(refusal: Refusal): void {
    const isUnknown = refusal instanceof ClientApiError && refusal.statusCode === 404;
    const invalid = this.errors.getErrorMessage(isUnknown ? {} : refusal, true, 'tk.discountCode.invalid');
    // The field comes back after the look-up and checks itself anew, so the error has to wait for it.
    afterNextRender(() => this.code.setErrors({ invalid }), { injector: this.injector });
  }
}
