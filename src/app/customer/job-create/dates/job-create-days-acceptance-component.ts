import { booleanAttribute, Component, effect, inject, input, output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { debounceTime } from 'rxjs';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Icon } from '#design-system/icon/icon';
import { Toggle } from '#design-system/toggle/toggle';

/** Whether people have to take all days of the job or none. Then fewer answer. */
@Component({
  selector: 'brx-job-create-days-acceptance',
  imports: [Icon, ReactiveFormsModule, Toggle, TranslatePipe],
  template: `
    <section class="card">
      <bxs-icon name="radar" />
      <bxs-toggle
        labelLeft
        spaceBetween
        [label]="'tk.createVacancy.daysAcceptance.label' | translate"
        [formControl]="daysAcceptanceControl"
      />
    </section>
  `,
  styles: `
    section {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    bxs-icon {
      padding: var(--space-2);
      color: var(--brand);
      background: var(--accent-tint);
      border-radius: 50%;
    }

    bxs-toggle {
      flex: 1;
      min-width: 0;
    }
  `,
})
export class JobCreateDaysAcceptanceComponent {
  private readonly alerts = inject(BrxAlertService);
  private readonly texts = inject(AppTranslateService);

  readonly initialValue = input(false, { transform: booleanAttribute });
  readonly daysAcceptanceEvent = output<boolean>();

  protected readonly daysAcceptanceControl = new FormControl(false, { nonNullable: true });

  constructor() {
    effect(() => this.daysAcceptanceControl.setValue(this.initialValue(), { emitEvent: false }));
    const choices$ = this.daysAcceptanceControl.valueChanges;
    // The choice counts at once, since "Continue" may be the next press. The warning waits for second thoughts.
    choices$.pipe(takeUntilDestroyed()).subscribe((isOn) => this.daysAcceptanceEvent.emit(isOn));
    choices$.pipe(debounceTime(300), takeUntilDestroyed()).subscribe((isOn) => isOn && void this.warn());
  }

  private async warn(): Promise<void> {
    await this.alerts.alertOk({
      message: this.texts.translate('tk.createVaca.daysAcceptance.warningMessage.description'),
      backdropDismiss: false,
    });
  }
}
