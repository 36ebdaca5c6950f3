import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { AppController } from '#core/pages/app-controller';
import { Button } from '#design-system/button/button';
import { Row } from '#design-system/row/row';
import { Formats } from '#shared/formats/formats';
import { namesOfLabels } from './labels-of';

const { Employee, Favorite, Payroll } = CandidateType;
const isOneOf = (type: CandidateType, ...types: readonly CandidateType[]) => types.includes(type);

/** What a customer has agreed with somebody of their pool. The screen around it changes it. */
@Component({
  selector: 'brx-candidate-preferences',
  imports: [Button, Row, TranslatePipe],
  templateUrl: './candidate-preferences.html',
  styleUrl: './profile-section.scss',
})
export class CandidatePreferences {
  private readonly ctrl = inject(AppController);
  private readonly formats = inject(Formats);

  readonly firstname = input('');
  readonly type = input.required<CandidateType>();
  /** Euros an hour; 0 stands for the minimum wage. */
  readonly rgph = input<number>();
  readonly extratransportfee = input<number>();
  readonly subfunctionname = input<string>();
  readonly teamname = input<string>();
  readonly labels = input<readonly { readonly label?: number }[]>([]);
  readonly hasTeams = input(false, { transform: booleanAttribute });
  readonly hasLabels = input(false, { transform: booleanAttribute });
  readonly sendinstantcontract = input(false, { transform: booleanAttribute });
  readonly istopper = input(false, { transform: booleanAttribute });
  readonly meapplicable = input(false, { transform: booleanAttribute });
  readonly meexception = input(false, { transform: booleanAttribute });
  readonly payholidaysdouble = input(false, { transform: booleanAttribute });

  readonly onEditClick = output();

  protected readonly features = this.ctrl.features;
  protected readonly wage = computed(() => (this.rgph() ?? 0) > 0 && this.formats.amount(this.rgph()));
  protected readonly fee = computed(() => this.formats.amount(this.extratransportfee() || '-'));
  protected readonly labelNames = computed(() => namesOfLabels(this.ctrl.customer, this.labels()));

  /** What is on or off, with a word on what that means while it is on. */
  protected readonly switches = computed(() => {
    const { customer, features } = this.ctrl;
    const [type, hasEmployees] = [this.type(), !!customer.hasemployees];
    const rows = [
      {
        isShown: features['instantcontract'],
        isOn: this.sendinstantcontract(),
        text: 'peopledetail.sendinstantcontract',
        message: 'peopledetail.sendinstantcontmessage',
      },
      {
        isShown: features['topper'] && customer.paymentmethod === PaymentMethod.PostPaid,
        isOn: this.istopper(),
        text: 'peopledetail.topper',
        message: 'peopledetail.toppermessage',
      },
      {
        isShown: hasEmployees && isOneOf(type, Payroll, Employee),
        isOn: type === Employee,
        text: 'peopledetail.employee',
        message: 'peopledetail.employeemessage',
      },
      {
        isShown: customer.jcs.some((committee) => committee.hasFlag('poolpayholidaysdouble')),
        isOn: this.payholidaysdouble(),
        text: 'peopledetail.payholidaysdouble',
      },
      {
        isShown: hasEmployees && this.meapplicable() && isOneOf(type, Favorite, Payroll, Employee),
        isOn: this.meexception(),
        text: 'peopledetail.meexception',
      },
    ];
    return rows.filter(({ isShown }) => isShown);
  });

  protected onEditClicked(): void {
    this.onEditClick.emit();
  }
}
