import { Component, inject } from '@angular/core';
import { isNonEmptyString } from '#core/common/values/values';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { type Answers, hasField } from '../steps/registration-step';
import { toInternationalPhone } from './phone-answer';
import { RegisterStepComponent, stepParts } from './register-step';

/** A question to a company of the partner bank, which has told us some answers. */
@Component({
  selector: 'brx-register-step-ravola',
  imports: stepParts,
  templateUrl: './register-step.html',
  styleUrl: './register-step.scss',
})
export class RegisterStepRavolaComponent extends RegisterStepComponent {
  override readonly route: string = 'registerravolastep';
  private readonly ravolaSenderService = inject(RavolaSenderService);

  protected override setupValues(): Answers {
    const { phone, ciename } = this.ctrl.ravolaUserInfo?.ravolaProfile ?? {};
    const answers = super.setupValues();
    if (hasField(this.step, 'ciename')) return { ciename, ...answers };
    if (!hasField(this.step, 'phonenumber') || !isNonEmptyString(phone)) return answers;
    return answers['phonenumber'] ? answers : toInternationalPhone({ ...answers, phonenumber: phone });
  }

  /** Before the first question lies the bank's own app. */
  override async goBack(): Promise<void> {
    if (this.ctrl.currentStep > 0) await super.goBack();
    else this.ravolaSenderService.closeOurApp();
  }
}
