import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { isApprovedButNotSigned, isPending, type JobSheet } from '#core/models/job-sheet';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Once } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import { Row } from '#design-system/row/row';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { signJobSheet } from '#shared/doors/customer/account';
import { Facts } from '#shared/formats/facts';
import { joinFacts } from '#shared/formats/join-facts';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerSubfunctionController } from './customer-subfunction-controller';
import { JobSheetActions } from './job-sheet-actions';

/** The kinds of work that the customer has described, and how far each job sheet is. */
@Component({
  selector: 'brx-settings-create-sfx',
  imports: [Button, Facts, Icon, Label, Picture, Row, ScreenFrame, TranslatePipe],
  templateUrl: './settings-create-sfx-page.html',
  styles: `
    bxs-row bxs-button {
      margin-top: var(--space-2);
    }
  `,
})
export class SettingsCreateSfxPage extends BasePage {
  readonly screenName = 'account-customer-create-sfx';
  override readonly route = CustomerRoutes.createsfx;
  override readonly ctrl = inject(CustomerSubfunctionController);
  private readonly actions = inject(JobSheetActions);
  private readonly alerts = inject(BrxAlertService);
  private readonly doors = inject(Doors);
  private readonly missingInformation = inject(CustomerMissingInformationService);
  private readonly once = inject(Once);

  readonly deleting = action();
  readonly customerSubfunctions = signal<readonly JobSheet[]>([]);
  readonly isEmptyScreen = computed(() => !this.customerSubfunctions().length);
  readonly showBackButton = !inject(BrxPlatformService).isOnlySubFunctionSettings();

  protected readonly isPending = isPending;
  protected readonly isApprovedButNotSigned = isApprovedButNotSigned;

  protected override async brxGetData(): Promise<void> {
    this.customerSubfunctions.set(succeed(await this.ctrl.getCustomerSubfunctions()).results);
  }

  /** "Kitchen · 302 · Blue-collar" */
  protected factsOf({ function: group, pc, type = '' }: JobSheet): string {
    const kind = { B: 'CreateJob.categoryTypeB', W: 'CreateJob.categoryTypeW' }[type];
    return joinFacts(group.name, pc, kind && this._(kind));
  }

  async startCreateSfxFlow(): Promise<void> {
    await this.ctrl.startCreateCustomerSubfunctionFlow();
    await this.load();
  }

  async chooseAction(sheet: JobSheet): Promise<void> {
    switch (await this.actions.choose(sheet)) {
      case 'sign':
        return this.sign(sheet);
      case 'showdoc':
        return this.ctrl.showJobsheetDocument(sheet.id);
      case 'edit':
        return this.alerts.alertOk(this._('customer.subfunctions.edit.alert'));
      case 'delete':
        return this.delete(sheet);
    }
  }

  async sign({ subfunction }: JobSheet): Promise<void> {
    await this.doors.open(signJobSheet, { subfunctionId: subfunction.id });
    await this.load();
    const isAllSigned = !this.failed() && !this.customerSubfunctions().some(isApprovedButNotSigned);
    if (isAllSigned) this.missingInformation.setMissingItemDone('subfunctionSigning');
  }

  private async delete({ id }: JobSheet): Promise<void> {
    if (!(await this.alerts.isSureToDelete({ message: 'customer.subfunction.confirmdelete' }))) return;
    await this.deleting.run(
      () =>
        this.once.change(
          ['job sheet', id],
          () => this.ctrl.deleteCustomerSubfunction(id),
          async () => {
            await this.brxGetData();
            return !this.customerSubfunctions().some((one) => one.id === id);
          },
        ),
      () => this.load(),
    );
  }
}
