import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { RiskLevelId } from '#core/common/work/subfunction-kinds';
import type { JobSheet } from '#core/models/job-sheet';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import { Flow } from '#shared/flows/flow';
import { CustomerSubfunctionController } from '../customer-subfunction-controller';
import { JobSheetStep } from '../job-sheet-step';
import { SignEmployeeActivityPage } from './sign-employee-activity-page';
import { SignJobsheetController } from './sign-jobsheet-controller';

/** The approved job sheet, to read before it is signed. */
@Component({
  selector: 'brx-sign-jobsheet',
  imports: [Button, FormRadioGroupComponent, Icon, JobSheetStep, Row, TranslatePipe],
  template: `
    <brx-job-sheet-step
      [page]="this"
      [heading]="'createsfx.signjobsheet.title' | translate"
      [progress]="30"
      [canContinue]="!asksForDoctor() || noMoRequired() !== null"
      [leaving]="leaving()"
      (next)="goToNextStep()"
      (exit)="flow.cancel()"
    >
      @if (jobSheet(); as sheet) {
        <p>{{ 'createsfx.signjobsheet.descr' | translate }}</p>
        <div class="rows" role="group" [attr.aria-label]="'createsfx.signjobsheet.functionsubfunction' | translate">
          <bxs-row still [name]="'tk.function' | translate">{{ sheet.function.name }}</bxs-row>
          <bxs-row still [name]="'tk.subfunction' | translate">{{ sheet.subfunction.name }}</bxs-row>
          <bxs-row [name]="'createsfx.signjobsheet.viewchanges' | translate" (open)="openJobsheetDocument(sheet)">
            <bxs-icon start name="file-lines" />
            {{ 'createsfx.signjobsheet.changesbybo' | translate }}
          </bxs-row>
        </div>
        @if (asksForDoctor()) {
          <section class="card fields">
            <h2>{{ 'createsfx.signjobsheet.nomorequired' | translate }}</h2>
            <tbx-form-radio-group [config]="moQuestion" (checkedChange)="noMoRequired.set($event)" />
          </section>
        }
      }
      <bxs-button other id="btnDisagree" class="text-only secondary" expand="block" (click)="disagreeWithDocument()">
        {{ 'tk.jobsheet.sign.button.disagree' | translate }}
      </bxs-button>
    </brx-job-sheet-step>
  `,
})
export class SignJobsheetPage extends BasePage {
  readonly screenName = 'Sign-jobsheet';
  override readonly ctrl = inject(SignJobsheetController);
  private readonly alerts = inject(BrxAlertService);
  private readonly customerSubfunctionCtrl = inject(CustomerSubfunctionController);
  /** Completed with a sheet that the customer disagrees with. */
  readonly flow = inject<Flow<JobSheet>>(Flow);

  readonly subfunctionId = input.required<number>();
  readonly jobSheet = signal<JobSheet | undefined>(undefined);
  readonly leaving = action();
  readonly noMoRequired = signal<boolean | null>(null);
  /** Where it is known that a doctor sees people first, another "no" would only send the sheet back. */
  protected readonly asksForDoctor = computed(
    () => this.ctrl.enableSelectMo && this.jobSheet()?.riskLevelId !== RiskLevelId.MedicalExaminationRequired,
  );
  protected readonly moQuestion: RadioGroupConfig<boolean> = {
    name: 'noMoRequired',
    options: [
      { value: true, label: this._('tk.yes') },
      { value: false, label: this._('tk.no') },
    ],
  };

  protected override async brxGetData(): Promise<void> {
    if (!this.loaded())
      this.jobSheet.set(succeed(await this.ctrl.getCustomerSubfunctionDetail(this.subfunctionId())).result);
  }

  openJobsheetDocument({ id }: JobSheet): void {
    void this.customerSubfunctionCtrl.showJobsheetDocument(id);
  }

  goToNextStep(): Promise<void> {
    const jobSheet = this.jobSheet()!;
    if (this.noMoRequired() !== false) return this.flow.push(SignEmployeeActivityPage, { jobSheet });
    return this.leaving.run(
      () => this.ctrl.updateRiskLevel(jobSheet),
      () => {
        void this.ctrl.showToast('createsfx.jobsheet.sign.updatedrisklevel', true);
        return this.flow.cancel();
      },
    );
  }

  /** What is wrong in an approved sheet can't be changed: a new one takes its place. */
  async disagreeWithDocument(): Promise<void> {
    const ways = {
      header: 'tk.jobsheet.sign.alert.title',
      message: 'tk.jobsheet.sign.alert.text',
      no: 'tk.cancel',
      yes: 'tk.jobsheet.sign.alert.button.subfunctions',
    };
    if (await this.alerts.isSure(ways)) await this.flow.complete(this.jobSheet()!);
  }
}
