import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { minutesToTime } from '#core/common/dates/time-texts';
import { toServerValue } from '#core/common/wire/wire-flags';
import { joinName } from '#core/common/identity/join-name';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { OAuthScope } from '#core/session/oauth-scope';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import type { IdentityToValidate } from '#domain/jobs/identity-to-validate';
import { identityValidation } from '#shared/doors/customer/todos';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerTodoController } from '#customer/shared/customer-todo-controller';

/** Whether the person who has come to work is the candidate. */
@Component({
  selector: 'brx-customer-todo-identity-validation',
  imports: [Button, Picture, ScreenFrame, TranslatePipe],
  templateUrl: './todo-identity-validation-page.html',
  styleUrl: '../todo-answer.scss',
})
export class TodoIdentityValidationPage extends BasePage {
  readonly screenName = 'TodoSignIdentityValidation';
  override readonly route = 'customer/todos/identity-validation';
  override readonly ctrl = inject(CustomerTodoController);
  private readonly alertService = inject(BrxAlertService);
  private readonly dateFormat = inject(DateFormatPipe);

  readonly negotiation = inputOf(identityValidation)?.negotiation;
  private readonly record = signal<IdentityToValidate | undefined>(undefined);
  readonly sending = action();

  readonly toDoData = computed(() => {
    const record = this.record();
    if (!record) return undefined;
    const { callingname, firstname, lastname, at, start } = record;
    return {
      ...record,
      candidatename: joinName((this.features['showcallingname'] && callingname) || firstname, lastname),
      shiftat: this.dateFormat.transform(at, 'dd/mm'),
      shiftstart: minutesToTime(start),
    };
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.negotiation) return this.backToOpener();
    const answer = await this.ctrl.jService.getIdentityValidationDetail(this.negotiation);
    const { idvalidationdetails } = succeed(answer);
    this.record.set(idvalidationdetails.identityvalidatedby > 0 ? undefined : idvalidationdetails);
  }

  /** False when somebody else has come. */
  async validateIdentity(validated: boolean): Promise<void> {
    const candidatename = this.toDoData()?.candidatename;
    await this.sending.run(
      () => this.send(validated),
      (isSent) =>
        isSent &&
        this.ctrl.success(UserDomain.customer, 'identityValidated', {
          state: { validated, candidatename },
        }),
    );
  }

  private confirm(validated: boolean): Promise<boolean> {
    return this.alertService.isSure({
      header: 'todo.identityvalidation.title',
      message: `todo.identityvalidation.confirmationMsg${toServerValue(validated)}`,
      no: 'tk.no',
      yes: 'tk.yes',
    });
  }

  /** False when the customer thinks better of it, or does not sign in once more. */
  private async send(validated: boolean): Promise<boolean> {
    if (!(await this.confirm(validated))) return false;
    const { CustomerElevated } = OAuthScope;
    return this.authenticationService.withElevatedPermissions(CustomerElevated, 'validateIdentity', async () =>
      succeed(await this.ctrl.jService.validateIdentity(this.negotiation!, '', validated)),
    );
  }
}
