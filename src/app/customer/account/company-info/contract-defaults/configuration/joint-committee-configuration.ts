import { Component, computed, inject, input, type OnDestroy, resource } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { ContractDefaultActionService } from './contract-default-action-service';
import { type ConfigurableCode, JointCommitteeConfigurationService } from './joint-committee-configuration-service';

const texts = {
  '145.04': {
    title: 'tk.company.14504.title',
    label: 'tk.company.14504.label',
    warning: 'tk.company.14504.change.warning',
    hours: 'tk.company.14504.value.label',
  },
  '149.01': {
    title: 'tk.company.14901.title',
    label: 'tk.company.14901.label',
    warning: 'tk.company.14901.change.warning',
    hours: 'tk.company.14901.value.label',
  },
} as const;

/** The length of a full-time week in one joint committee. Once stored, it stays. */
@Component({
  selector: 'brx-joint-committee-configuration',
  imports: [Alert, Button, FormRadioGroupComponent, TranslatePipe],
  template: `
    <h2>{{ texts().title | translate }}</h2>
    @if (question(); as config) {
      <tbx-form-radio-group [config]="config" (checkedChange)="choose($event)" />
      @if (config.disabled) {
        <bxs-alert type="info">{{ texts().warning | translate }}</bxs-alert>
      }
    } @else if (configuration.error()) {
      <p>{{ 'trouble.notLoaded' | translate }}</p>
      <bxs-button class="outline" (click)="configuration.reload()">{{ 'tk.tryagain' | translate }}</bxs-button>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
  host: { class: 'card' },
})
export class JointCommitteeConfiguration implements OnDestroy {
  private readonly actionService = inject(ContractDefaultActionService);
  private readonly service = inject(JointCommitteeConfigurationService);
  private readonly translateService = inject(AppTranslateService);
  readonly code = input.required<ConfigurableCode>();
  /** Nothing for a committee that was only just chosen. */
  readonly customerJointCommitteeId = input.required<number | null>();

  protected readonly texts = computed(() => texts[this.code()]);
  protected readonly configuration = resource({
    params: () => ({ code: this.code(), id: this.customerJointCommitteeId() }),
    loader: async ({ params: { code, id } }) => {
      const [{ workHoursPerWeekOptions: options }, stored] = await Promise.all([
        firstValueFrom(this.service.getConfigurationOptions(code)),
        id === null ? undefined : firstValueFrom(this.service.getConfigurationsById(code, id)),
      ]);
      return { options, stored: stored?.workHoursPerWeek ?? undefined };
    },
  });
  protected readonly question = computed((): RadioGroupConfig<number> | undefined => {
    if (!this.configuration.hasValue()) return undefined;
    const { options, stored } = this.configuration.value();
    return {
      name: `hours${this.code().replace('.', '')}`,
      label: this.translateService.translate(this.texts().label),
      value: stored ?? this.actionService.chosenHours().get(this.code()) ?? options[0],
      disabled: stored !== undefined,
      options: options.map((hours) => ({
        value: hours,
        label: this.translateService.translate(this.texts().hours, { hours }),
      })),
    };
  });

  /** The group also reports what it begins with, which nobody chose. */
  protected choose(hours: number | null): void {
    if (hours !== null && hours !== this.question()?.value) this.actionService.choose(this.code(), hours);
  }

  ngOnDestroy(): void {
    this.actionService.forget(this.code());
  }
}
