import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import type { JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { WageTableController } from './wage-table-controller';
import { type ChosenWageTable, WageTableStep } from './wage-table-step';

const specialIndustry = 'specialIndustry';

/** The sector of a German customer. Some have rules that are talked through on the phone. */
@Component({
  selector: 'brx-joint-comittee-step-modal',
  imports: [Button, FormRadioGroupComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jointcommitteeselector.title' | translate">
      @if (question(); as config) {
        <section class="card">
          <tbx-form-radio-group [config]="config" (checkedChange)="chosen.set($event)" />
        </section>
      }
      @if (isSpecial()) {
        <ul class="soft">
          @for (industry of industries(); track industry) {
            <li>{{ industry }}</li>
          }
        </ul>
      }
      <bxs-button footer id="joint-committee-save" expand="block" [disabled]="!canContinue()" (click)="next()">
        {{ 'tk.next' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    ul {
      margin: 0;
    }
  `,
})
export class JointCommitteeStepModal extends BasePage {
  readonly screenName = 'joint-committee-step';
  readonly flow = inject<Flow<ChosenWageTable>>(Flow);
  private readonly alerts = inject(BrxAlertService);
  private readonly masterData = inject(MasterDataController);
  private readonly wageTableController = inject(WageTableController);

  /** What applies now. */
  readonly jointCommitteeId = input<number>();
  readonly wageTableId = input<number>();

  private readonly committees = signal<readonly JointCommitteeEntry[]>([]);
  readonly chosen = signal<number | string | null>(null);
  protected readonly isSpecial = computed(() => this.chosen() === specialIndustry);
  /** The present one leads on only to the category that it lacks. */
  protected readonly canContinue = computed(
    () => !!this.chosen() && (this.chosen() !== this.jointCommitteeId() || !this.wageTableId()),
  );
  protected readonly industries = computed(() =>
    this._('jointcommitteeselector.specialindustry.popupinfomessage')
      .split(';')
      .map((industry) => industry.trim()),
  );
  protected readonly question = computed((): RadioGroupConfig<number | string> | undefined =>
    this.committees().length
      ? {
          name: 'jointCommittee',
          value: this.jointCommitteeId(),
          options: [
            ...this.committees().map(({ id, name }) => ({ value: id, label: name })),
            { value: specialIndustry, label: this._('jointcommitteeselector.specialIndustry.label') },
          ],
        }
      : undefined,
  );

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const { country } = this.wageTableController.customer;
    const committees = await this.masterData.getJointCommittees(country);
    this.committees.set(committees.filter(({ ispcwhite }) => ispcwhite));
  }

  async next(): Promise<void> {
    if (this.isSpecial()) return this.offerCall();
    const jointCommittee = this.committees().find(({ id }) => id === this.chosen());
    if (!jointCommittee) return;
    const jointCommitteeId = jointCommittee.id;
    await this.flow.push(WageTableStep, { jointCommittee, jointCommitteeId, wageTableId: this.wageTableId() });
  }

  private async offerCall(): Promise<void> {
    const mayCall = await this.alerts.isSure({
      header: 'jointcommitteeselector.specialindustry.popupheader',
      message: 'jointcommitteeselector.specialindustry.popupmessage',
      no: 'jointcommitteeselector.specialindustry.cancelbutton',
      yes: 'jointcommitteeselector.specialindustry.actionbutton',
    });
    if (mayCall) await this.wageTableController.callBrellixGermany();
    await this.flow.cancel();
  }
}
