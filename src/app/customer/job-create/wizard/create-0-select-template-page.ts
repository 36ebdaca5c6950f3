import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, lastValueFrom } from 'rxjs';
import type { ApiFreelanceSubfunction } from '#api/core/models/references';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import type { VacancyTemplate } from '#domain/jobs/vacancy-templates';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobStepPage } from './job-step-page';

const withoutTemplate: readonly unknown[] = [
  ApiContractType.BlanketStableFreelance,
  ApiContractType.BlanketUnstableFreelance,
];

/** A new job that begins as an earlier one was. */
@Component({
  selector: 'brx-create0',
  imports: [Button, Icon, PeriodPipe, Pill, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.CreateNew' | translate">
      <bxs-button end class="text-only" (click)="ctrl.exitFlow()">{{ 'tk.cancel' | translate }}</bxs-button>
      @if (cards().length) {
        <h2>{{ 'CreateJob.chooseJob' | translate }}</h2>
      } @else {
        <section class="card message">
          <h2>{{ 'CreateJob.noEarlierJobs' | translate }}</h2>
          <p>{{ 'CreateJob.noEarlierJobs.text' | translate }}</p>
          <bxs-button [loading]="choosing()" (click)="choosing.run(() => makeNewJob())">
            {{ 'create.action.new' | translate }}
          </bxs-button>
        </section>
      }
      <div class="rows">
        @for (card of cards(); track card.template.id) {
          <bxs-row [name]="card.title" [disabled]="choosing()" (open)="choosing.run(() => selectJob(card.template))">
            @if (showStatuteBadge() && card.template.pill; as badge) {
              <bxs-pill small variant="rectangle" [selectable]="false" [color]="badge.color">
                {{ badge.text | translate }}
              </bxs-pill>
            }
            <span><bxs-icon name="calendar" /> {{ card.template.from | period: card.template.till }}</span>
            <span><bxs-icon name="location-dot" /> {{ card.locationOneLinerLabel }}</span>
          </bxs-row>
        }
      </div>
    </brx-screen>
  `,
})
export class Create0SelectTemplatePage extends JobStepPage {
  override readonly screenName = 'Job-create-select';
  private readonly freelanceWork = inject(SharedSubFunctionsFreelanceService);

  private readonly isFrench = this.ctrl.customer.country === Country.France;
  /** Only who hires in both ways has to tell their jobs apart. */
  protected readonly showStatuteBadge = signal(false);
  private readonly freelance = signal<readonly ApiFreelanceSubfunction[]>([]);
  private readonly filter = toSignal(this.ctrl.contractTypeFilterService.selectedOption$);
  protected readonly cards = computed(() =>
    this.draft
      .stepConfigs()
      .selectVacancyTemplate.templates.filter(({ vacancyType }) => !withoutTemplate.includes(vacancyType))
      .filter(({ isFreelance }) => !this.filter() || isFreelance === (this.filter() === CustomerContractType.Freelance))
      .map((template) => ({
        template,
        title: this.titleOf(template),
        locationOneLinerLabel: formatAddressOneLine(template.address, this.isFrench),
      })),
  );

  protected readonly choosing = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.isFrench) return;
    const [work, type] = await Promise.all([
      firstValueFrom(this.freelanceWork.getAllFreelanceSubfunctions()),
      this.ctrl.customer.broadcastCustomerStatute(this.injector),
    ]);
    this.freelance.set(work);
    this.showStatuteBadge.set(type === CustomerContractType.InterimAndFreelance);
  }

  /** By the customer's own title, else by the work. */
  private titleOf({ jobTitle, isFreelance, subfunctionId, description }: VacancyTemplate): string {
    const all = isFreelance ? this.freelance() : this.ctrl.customer.subfunctions;
    return jobTitle || (all.find(({ id }) => id === subfunctionId)?.name ?? description);
  }

  protected async makeNewJob(): Promise<void> {
    this.ctrl.setTemplateChoice({ needsToSelectVacancyTemplate: false });
    await this.ctrl.goCreateVacancy();
  }

  protected async selectJob(template: VacancyTemplate): Promise<void> {
    const type = template.isFreelance ? CustomerContractType.Freelance : CustomerContractType.Interim;
    const isReady = this.ctrl.checkIfProfileIsReadyAndShowModal(type);
    if (!(await lastValueFrom(isReady, { defaultValue: false }))) return;
    await this.ctrl.setInfoFromTemplate(template);
    this.ctrl.contractTypeFilterService.setFilter(type, true);
    await this.ctrl.goCreateVacancy();
  }
}
