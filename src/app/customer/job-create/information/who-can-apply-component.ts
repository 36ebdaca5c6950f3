import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { JobCreateController } from '../wizard/job-create-controller';
import type { WageStatute } from '../wizard/job-editing';
import { Missing } from '#shared/forms/missing';
import type { DisabledFields } from './job-locks';
import { canFlex, selectableStatutes, statutes } from './selectable-statutes';

/** Under which work status people may come, and what each of them earns. */
@Component({
  selector: 'brx-who-can-apply',
  imports: [AmountPipe, Checkbox, Icon, Missing, Row, TranslatePipe],
  template: `
    @if (isShown()) {
      <h2>{{ 'CreateJob.whocanapply' | translate }}</h2>
      @if (hasWageMessage()) {
        <p class="soft">{{ 'CreateJob.normalwagemessage' | translate }}</p>
      }
      <div class="rows">
        @for (row of rows(); track row.statute) {
          <div class="row">
            <bxs-checkbox
              [text]="row.name | translate"
              [value]="row.isAllowed"
              [disabled]="isLocked()"
              (valueChanged)="allow(row.statute, !!$event)"
            />
            @if (row.hasWage) {
              <button type="button" [disabled]="row.isWageLocked" (click)="openWage(row.statute)">
                @if (row.wage > 0) {
                  {{ row.wage | amount }}/{{ 'hoursshort' | translate }}
                } @else {
                  {{ 'CreateJob.minimumwage' | translate }}
                }
                <span class="unseen">, {{ row.name | translate }}</span>
                <bxs-icon name="chevron-right" />
              </button>
            }
          </div>
        }
      </div>
      @if (isLocked()) {
        <p class="soft">
          {{ (disabledFields().whoCanApply ? 'editjob.fixed' : 'CreateJob.onlyRegular') | translate }}
        </p>
      }
      <brx-missing [when]="isNobodyAllowed()">{{ 'CreateJob.missing.statute' | translate }}</brx-missing>
    } @else if (higherWage(); as wage) {
      <div class="rows">
        <bxs-row [name]="'CreateJob.RequestedWage' | translate" (open)="openWage('normal', 'flex', 'student')">
          {{ wage | amount }}/{{ 'hoursshort' | translate }}
        </bxs-row>
      </div>
    }
    @if (!rows().length) {
      <brx-missing [when]="isNobodyAllowed()">{{ 'CreateJob.missing.people' | translate }}</brx-missing>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    :host:empty {
      display: none;
    }

    .row {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
      min-height: 56px;
      padding: 0 var(--space-4);
    }

    button {
      display: flex;
      gap: var(--space-2);
      align-items: center;
      min-height: var(--touch);
      padding: 0;
      font: inherit;
      font-weight: var(--weight-strong);
      font-variant-numeric: tabular-nums;
      color: inherit;
      cursor: pointer;
      background: none;
      border: 0;
    }

    button:disabled {
      color: var(--ink-soft);
      cursor: default;
    }

    button:disabled bxs-icon {
      visibility: hidden;
    }
  `,
})
export class WhoCanApplyComponent {
  private readonly ctrl = inject(JobCreateController);
  private readonly draft = this.ctrl.draft;

  readonly isFreelance = input.required<boolean>();
  readonly disabledFields = input.required<DisabledFields>();
  readonly changed = output();

  private readonly selectable = computed(() =>
    selectableStatutes(this.draft.job(), this.ctrl.customer, this.ctrl.features),
  );
  protected readonly rows = computed(() => {
    const { job } = this.draft.values();
    return statutes
      .filter(({ statute }) => this.selectable()[statute])
      .map(({ statute, name }) => ({
        statute,
        name,
        isAllowed: job[`allow${statute}`],
        wage: job[`rgph${statute}`],
        hasWage: !!this.ctrl.features[`allow${statute}wage`] && !this.draft.isJobDay(),
        isWageLocked: statute !== 'normal' && this.disabledFields().whoCanApply,
      }));
  });
  protected readonly isShown = computed(() => {
    const { job, isFavoriteJob } = this.draft.values();
    const { country } = this.ctrl.customer;
    const hasChoice = country !== Country.France && country !== Country.Germany;
    return (
      hasChoice &&
      !job.volunteerjob &&
      !this.isFreelance() &&
      !isFavoriteJob &&
      !!job.subfunction &&
      !!this.rows().length
    );
  });
  /** Chosen in answer to a question. Without the rows above it would be out of reach. */
  protected readonly higherWage = computed(() => {
    const { rgphnormal } = this.draft.job();
    return !this.isFreelance() && !this.draft.isJobDay() && rgphnormal;
  });
  protected readonly hasWageMessage = computed(
    () => this.selectable().normal && !!this.ctrl.features['allownormalwage'] && !this.draft.isJobDay(),
  );
  /** Work for neither students nor flexi-jobbers leaves no choice. */
  protected readonly isLocked = computed(() => {
    const { customer } = this.ctrl;
    const work = customer.subfunctions.find(({ id }) => id === this.draft.job().subfunction);
    return this.disabledFields().whoCanApply || (!work?.allowStudent && !canFlex(work, customer));
  });
  protected readonly isNobodyAllowed = computed(() => {
    const job = this.draft.job();
    return !!job.subfunction && !this.isFreelance() && !statutes.some(({ statute }) => job[`allow${statute}`]);
  });

  protected allow(statute: WageStatute, isAllowed: boolean): void {
    this.draft.change((job) => (job[`allow${statute}`] = isAllowed));
    this.changed.emit();
  }

  protected async openWage(...whose: readonly WageStatute[]): Promise<void> {
    const before = this.draft.job();
    await this.ctrl.openSelectorRGPH(...whose);
    if (this.draft.job() !== before) this.changed.emit();
  }
}
