import { computed, Directive, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { getValidateEmailRegex } from '#core/common/identity/email';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';

const longestCode = 10;

/** A new e-mail address, or a check of the old one. Nothing changes before the mailed code is right. */
@Directive()
export abstract class EmailChangePage extends BasePage {
  abstract override readonly ctrl: BaseController;
  protected readonly brxAlertService = inject(BrxAlertService);
  private readonly once = inject(Once);

  readonly originalEmail = signal('');
  readonly email = signal('');
  readonly isEdited = signal(false);
  readonly isEmailValid = computed(() => getValidateEmailRegex().test(this.email()));
  /** A code has been sent and is waited for. */
  readonly isVerifying = signal(false);
  readonly code = signal('');
  readonly isCodeComplete = computed(() => !!this.code().trim() && this.code().trim().length <= longestCode);
  readonly sending = action();
  readonly resending = action();

  /** Whether there is a reason to mail a code. */
  abstract readonly canStart: () => boolean;
  /** False when the address can't be used. */
  protected abstract startChange(email: string): Observable<boolean>;
  /** False when the address can't be used. */
  protected abstract sendAgain(): Observable<unknown>;
  protected abstract verify(code: string, email: string): Observable<boolean>;
  /** Reads the person anew. Gives the address, if it has been confirmed. */
  protected abstract reload(): Promise<string | false | undefined>;

  type(email: string): void {
    this.email.set(email);
    this.isEdited.set(true);
  }

  submitEmail(): Promise<void> {
    const oldCode = this.code();
    return this.sending.run(
      () => this.startChange(this.email()),
      async (isStarted) => {
        if (!isStarted) return this.brxAlertService.alertOk(this._('email.unabletoupdate'));
        this.forget(oldCode);
        this.isVerifying.set(true);
      },
    );
  }

  resendVerificationMail(): Promise<void> {
    const oldCode = this.code();
    return this.resending.run(
      () => this.sendAgain(),
      (isSent) => {
        if (isSent === false) return void this.brxAlertService.alertOk(this._('email.unabletoupdate'));
        this.forget(oldCode);
        void this.ctrl.showToast('settings.verificationcodesent', true);
      },
    );
  }

  /** What was typed since stays. */
  private forget(oldCode: string): void {
    if (this.code() === oldCode) this.code.set('');
  }

  changeEmail(): void {
    this.isVerifying.set(false);
  }

  submitVerificationCode(): Promise<void> {
    const email = this.email();
    return this.sending.run(
      async () => {
        // A code serves once.
        const isRight = await this.once.change<boolean, boolean>(
          ['email', email],
          () => this.verify(this.code().trim(), email),
          async () => (await this.reload()) === email,
        );
        if (isRight) await quietly(this.reload());
        return isRight;
      },
      (isRight) => {
        if (!isRight) return this.refuseCode();
        const isOld = email === this.originalEmail();
        this.isVerifying.set(false);
        return this.ctrl.saved(this, isOld ? 'settings.changeemail.verified' : 'settings.changeemail.changed');
      },
    );
  }

  protected refuseCode(): void {
    this.code.set('');
    void this.ctrl.showToast('settings.Code is incorrect', true, 'warning');
  }
}
