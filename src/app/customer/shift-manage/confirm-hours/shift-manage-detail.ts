import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AutomateAdvance } from '#core/common/work/customer-kinds';
import { getAge } from '#core/common/dates/dates';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { NumberInput } from '#design-system/number-input/number-input';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import type { ShiftManageShift } from '#domain/jobs/hours-to-confirm';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerDiscount } from '#shared/money/discounts/customer-discount';
import type { SpreadDiscount } from '#shared/money/discounts/spread-payment';
import type { LoggedCheckIn } from '#shared/work/check-ins/check-in-groups';
import { HoursPartComponent } from '#shared/work/shift-times/hours-part-component';
import { ShiftPersonHeader } from '../shift-person-header';
import { feedbackRating, hoursToConfirm } from '../shift-doors';
import { type EndedShift, isEnded, noScore, ShiftManageController } from '../shift-manage-controller';
import { HireDraft } from './hire-draft';
import { HireExtras } from './hire-extras';
import { PaidBreakRow } from './paid-break-row';
import { WorkedHours } from './worked-hours';

/** How somebody's day went: whether they came, how long, and what comes on top. Then the customer pays. */
@Component({
  selector: 'brx-shift-detail',
  imports: [
    Button,
    Checkbox,
    CustomerDiscount,
    FormRadioGroupComponent,
    FormsModule,
    HireExtras,
    HoursPartComponent,
    Icon,
    Label,
    NumberInput,
    PaidBreakRow,
    Row,
    ScreenFrame,
    ShiftPersonHeader,
    Toggle,
    TranslatePipe,
    WorkedHours,
  ],
  templateUrl: './shift-manage-detail.html',
  styleUrl: './shift-manage-detail.scss',
})
export class ShiftManageDetail extends BasePage {
  readonly screenName = 'Shift-manage-feedback-hours-confirm';
  override readonly route = 'customer/shift-manage/confirm-hours';
  override readonly ctrl = inject(ShiftManageController);
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateService = inject(SharedCandidateService);
  private readonly doors = inject(Doors);
  private readonly selectorService = inject(BrxSelectorService);

  private readonly given = inputOf(hoursToConfirm);
  private readonly negotiationId = this.given?.negotiationId;
  protected readonly shift = signal<ShiftManageShift | undefined>(undefined);
  protected readonly draft = signal<HireDraft | undefined>(undefined);
  protected readonly checkins = signal<readonly LoggedCheckIn[]>([]);
  private readonly statute = signal('');
  protected readonly sending = action();

  protected readonly ages = computed(() => [getAge(this.shift()?.candbirthday)]);
  protected readonly isFlexi = computed(() => this.statute() === 'Flex');
  /** In minutes after the start, if the customer pays every day. */
  private readonly absentLimit = computed(() => {
    const limit = this.shift()!.timeToMarkCanAbsentAfterStart;
    return this.ctrl.customer.automateadvances === AutomateAdvance.Daily && limit !== -1 ? limit : Infinity;
  });
  protected readonly markCandAsAbsentIsDisabled = computed(() => this.shift()!.startsin < -this.absentLimit());
  protected readonly absentReasons = {
    label: this._('ShiftManage.absentreason'),
    name: 'absentreason',
    required: true,
    options: [
      { value: 'L' as const, label: this._('absentreason.mutualconsent') },
      { value: 'U' as const, label: this._('absentreason.didnotshowup') },
    ],
  };

  protected override async brxGetData(): Promise<void> {
    if (!this.negotiationId) return this.backToOpener();
    // What was filled in is not read anew.
    if (this.loaded()) return;
    const { shift, checkins } = this.given?.detail ?? (await this.ctrl.getDetail(this.negotiationId));
    if (isEnded(shift)) {
      await this.goRoot();
      return this.ctrl.showFeedbackAlert(shift);
    }
    this.shift.set(shift);
    this.checkins.set(checkins as LoggedCheckIn[]);
    if (shift.canmarkmutualconsent === false) this.absentReasons.options.shift();
    this.draft.set(new HireDraft(shift, this.features));
    void this.readStatute(shift.candid);
  }

  private async readStatute(candidateId: number): Promise<void> {
    const candidate = await quietly(this.candidateService.getCandidateBasicInformation(candidateId));
    this.statute.set(candidate?.statute ?? '');
  }

  protected showMarkAsAbsentInfo(): Promise<void> {
    const message = this.ctrl.translateService.translate('ShiftManage.cannotmarkasabsent.message', {
      min: this.absentLimit(),
    });
    return this.alertService.alertOk({ header: this._('ShiftManage.cannotmarkasabsent.title'), message });
  }

  protected setDiscounts(discounts: readonly SpreadDiscount[]): void {
    this.draft()!.discountIds.set(discounts.map(({ id }) => id));
  }

  protected async openSelecterMealVoucherAmount(): Promise<void> {
    const { mealvoucheramount } = this.draft()!;
    const options = [0, 1, 2].map((id) => ({ id, name: String(id) }));
    const title = this._('company.mealvoucheramount.title');
    const { choice } = await this.selectorService.open(title, options, mealvoucheramount());
    if (choice) mealvoucheramount.set(choice.id);
  }

  protected endShift(prolong = false): Promise<void> {
    return this.sending.run(
      () => this.askAndSend(prolong),
      (leadOn) => leadOn?.(),
      (refusal) => this.ctrl.sayWhyNotEnded(refusal),
    );
  }

  /** Gives what comes next, or nothing when the screen stays. */
  private async askAndSend(prolong: boolean): Promise<(() => unknown) | undefined> {
    const draft = this.draft()!;
    const idValidationNeeded = draft.needsIdentity();
    if (!(await this.isReady(draft))) return undefined;
    const ended = this.toEndedShift(draft);
    if (draft.needsRating()) return () => this.doors.open(feedbackRating, { ...ended, idValidationNeeded });
    const price = await this.ctrl.endShift(ended, idValidationNeeded);
    return price === undefined ? undefined : () => this.ctrl.showEnd(ended, price, prolong);
  }

  /** False when the customer takes an absence back, or some figure can't be right. */
  private async isReady(draft: HireDraft): Promise<boolean> {
    if (!draft.ispresent() && !(await this.confirmAbsence())) {
      draft.updateHireStatus(true);
      return false;
    }
    const objection = draft.validate();
    if (objection) await this.alertService.alertOk(this._(objection));
    return !objection;
  }

  private toEndedShift(draft: HireDraft): EndedShift {
    const hire = draft.toHire(this.authenticationService.getUserId());
    const { fromHome } = this.given!;
    const [discountIds, toPay] = [draft.discountIds(), draft.toPay()];
    return { hire, shift: this.shift()!, score: noScore, discountIds, toPay, fromHome };
  }

  private async confirmAbsence(): Promise<boolean> {
    return this.alertService.isSure({
      header: 'feedback.absent.title',
      message: 'feedback.absent.message',
      no: 'jobdetail.alert.dismiss',
      yes: 'feedback.absent.yes',
    });
  }
}
