import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { HttpStatus } from '../../../core/common/http-status';
import { minutesToTime } from '../../../core/common/time-texts';
import { UserDomain } from '../../../core/common/user-domain';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { BasePage } from '../../../core/pages/base-page';
import { OAuthScope } from '../../../core/session/oauth-scope';
import { Button } from '../../../design-system/button/button';
import { Picture } from '../../../design-system/picture/picture';
import { SkeletonText } from '../../../design-system/skeleton/skeleton-text';
import type { IdentityToValidate } from '../../../domain/jobs/identity-to-validate';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { PageHeader } from '../../../shared/frame/page-header/page-header';
import { CustomerTodoController } from '../customer-todo-controller';

/** Whether the person who has come to work is the candidate. */
@Component({
  selector: 'brx-customer-todo-identity-validation',
  imports: [Button, IonContent, PageHeader, Picture, SkeletonText, TranslatePipe],
  templateUrl: './todo-identity-validation-page.html',
  styleUrl: '../todo-answer.scss',
})
export class TodoIdentityValidationPage extends BasePage {
  readonly screenName = 'TodoSignIdentityValidation';
  override readonly route = 'customer/todos/identity-validation';
  override readonly ctrl = inject(CustomerTodoController);
  private readonly alertService = inject(BrxAlertService);
  private readonly dateFormat = inject(DateFormatPipe);

  readonly negotiation = this.brxRouter.getCurrentState<{ negotiation?: number }>()?.negotiation;
  private readonly record = signal<IdentityToValidate | undefined>(undefined);
  readonly isSending = signal(false);

  readonly toDoData = computed(() => {
    const record = this.record();
    if (!record) return undefined;
    const { callingname, firstname, lastname, at, start } = record;
    return {
      ...record,
      candidatename: `${(this.features['showcallingname'] && callingname) || firstname} ${lastname}`,
      shiftat: this.dateFormat.transform(at, 'dd/mm'),
      shiftstart: minutesToTime(start),
    };
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.negotiation) return this.ctrl.openHomeScreen();
    const { status, idvalidationdetails } = await this.ctrl.jService.getIdentityValidationDetail(this.negotiation);
    const isOpen = status === HttpStatus.OK && !(idvalidationdetails.identityvalidatedby > 0);
    this.record.set(isOpen ? idvalidationdetails : undefined);
  }

  /** "Y" when it is the candidate, "N" when it is somebody else. */
  async validateIdentity(validated: 'Y' | 'N'): Promise<void> {
    if (this.isSending() || !(await this.confirm(validated))) return;
    this.isSending.set(true);
    try {
      if (await this.authenticationService.getElevatedPermissions([OAuthScope.CustomerElevated], 'validateIdentity'))
        await this.send(validated);
    } finally {
      this.isSending.set(false);
    }
  }

  private async confirm(validated: 'Y' | 'N'): Promise<boolean> {
    const { value } = await this.alertService.alertP({
      header: this._('todo.identityvalidation.title'),
      message: this._(`todo.identityvalidation.confirmationMsg${validated}`),
      buttons: [
        { text: this._('tk.cancel'), value: 'NOK', cssClass: 'alert-button-outline' },
        { text: this._('tk.yes'), value: 'OK' },
      ],
    });
    return value === 'OK';
  }

  private async send(validated: 'Y' | 'N'): Promise<void> {
    const answer = await this.ctrl.jService.validateIdentity(this.negotiation!, '', validated);
    this.authenticationService.clearElevatedPermissions();
    if (answer.status !== HttpStatus.OK) {
      await this.alertService.alertP(this.ctrl.getErrorMessage(answer));
      return;
    }
    const candidatename = this.toDoData()?.candidatename;
    await this.ctrl.success(UserDomain.customer, 'identityValidated', { state: { validated, candidatename } });
  }
}
