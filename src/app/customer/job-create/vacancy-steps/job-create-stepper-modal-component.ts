import { NgComponentOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  type OnInit,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { BehaviorSubject, catchError, combineLatest, lastValueFrom, type Observable, of, skip, switchMap } from 'rxjs';
import { isPastDay } from '#core/common/dates/dates';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';
import { nameAfterHeading } from '#shared/dialogs/brx-modal-service';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { CustomerJobCreateFlowService } from './customer-job-create-flow-service';
import { getCreateJobSteps } from './create-job-steps';
import { ShiftsValidationStateService } from './shifts-validation-state-service';
import { StepperService } from './stepper-service';
import { type StepperStep, StepperStepName } from './stepper-step';

const afterDates = [StepperStepName.Shifts, StepperStepName.FeePerHour, StepperStepName.Overview];

/** The page of the wizard on which a freelance vacancy is finished, step by step. */
@Component({
  selector: 'brx-job-create-stepper-modal',
  imports: [JobStep, NgComponentOutlet, TranslatePipe],
  providers: [ShiftsValidationStateService],
  template: `
    <!-- Each step begins at its top. -->
    @for (step of shown(); track step) {
      <brx-job-step [page]="this" [heading]="step.titleTranslationKey | translate" [back]="!isFirstStep()">
        <ng-container *ngComponentOutlet="step.component ?? null" />
      </brx-job-step>
    }
  `,
})
export class JobCreateStepperModalComponent extends JobStepPage implements OnInit {
  override readonly screenName = 'Job-create-stepper';
  private readonly flowService = inject(CustomerJobCreateFlowService);
  private readonly stepper = inject(StepperService);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly fixedJob = inject(FixedJobStateService);

  /** The stepper has been given its steps: don't work them out from the job. */
  readonly overrideSteps = input(false);
  readonly isEdit = input(false);
  protected readonly isEditFLow = this.isEdit;

  private readonly steps = toSignal(this.stepper.allSteps$, { requireSync: true });
  private readonly step = toSignal(this.stepper.currentStepperComponent$, { requireSync: true });
  protected readonly shown = computed(() => [this.step()].filter((step) => !!step));
  protected readonly isFirstStep = toSignal(this.stepper.isFirstStep$, { requireSync: true });
  private readonly currentStep = toSignal(this.stepper.currentStep$, { initialValue: 0 });
  private readonly stepperLength = toSignal(this.stepper.stepperLength$, { requireSync: true });
  override readonly progress = computed(() => (this.currentStep() / this.stepperLength()) * 100);

  private readonly attempts$ = new BehaviorSubject(undefined);
  readonly jobChanged$ = combineLatest([
    this.baseJob.job$,
    inject(BlanketJobStateService).job$,
    this.fixedJob.job$,
    inject(InterimJobStateService).job$,
    inject(FreelanceJobStateService).job$,
  ]);
  readonly isStepValid$ = combineLatest([this.stepper.currentStepperComponent$, this.jobChanged$, this.attempts$]).pipe(
    switchMap(([step]) => this.validityOf(step)),
  );
  private readonly isStepValid = toSignal(this.isStepValid$, { initialValue: false });

  constructor() {
    super();
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // The flow names its dialog after each page, but this page has many headings.
    const name = () => nameAfterHeading(host.closest('ion-modal')!, host);
    this.stepper.currentStepperComponent$
      .pipe(skip(1), takeUntilDestroyed())
      .subscribe(() => afterNextRender(name, { injector: this.injector }));
    inject(DestroyRef).onDestroy(() => {
      // Another stepper may have taken its place meanwhile.
      if (this.steps() === this.opened) this.stepper.clear();
    });
  }

  private opened?: readonly StepperStep[];

  override ngOnInit(): void {
    super.ngOnInit();
    if (!this.overrideSteps()) {
      this.stepper.clear();
      this.stepper.setAllSteps(getCreateJobSteps(this.ctrl.customer.country));
    }
    this.opened = this.steps();
  }

  /** Asks the server anew for the limits that it did not tell. */
  protected override async brxGetData(): Promise<void> {
    // On the way back from an offer the stepper stands past its last step.
    if (!this.step()) await lastValueFrom(this.stepper.goToPreviousStep());
    this.attempts$.next(undefined);
  }

  private validityOf(step?: StepperStep): Observable<boolean> {
    const validity$ = step?.calculateValidity?.(this.injector) ?? of(true);
    return validity$.pipe(
      catchError((error: unknown) => {
        this.failure.set(error);
        return of(false);
      }),
    );
  }

  override hasPassedDays(): boolean {
    const { shifts = [] } = this.fixedJob.getJobSnapshot();
    return afterDates.some((name) => name === this.step()?.name) && shifts.some(({ at }) => isPastDay(at));
  }

  override async goToDates(): Promise<void> {
    this.stepper.goToStepByComponentName(StepperStepName.FixedOrBlanketSelector);
  }

  override canGoNext(): boolean {
    return this.isStepValid();
  }

  /** The steps have checks and questions of their own. */
  override async mayGoNext(): Promise<boolean> {
    await this.onContinue();
    return false;
  }

  override goBack(): Promise<void> {
    return this.onBack();
  }

  async onContinue(): Promise<void> {
    await lastValueFrom(this.stepper.goToNextStep(), { defaultValue: false });
  }

  async onBack(): Promise<void> {
    if (this.isFirstStep()) await this.onCancel();
    else if (this.step()?.component === this.steps()[1]?.component) await this.goToOldFlow();
    else await lastValueFrom(this.stepper.goToPreviousStep());
  }

  onCancel(): Promise<void> {
    return this.ctrl.exitFlow();
  }

  /** Back to the wizard's own first page. */
  goToOldFlow(): Promise<void> {
    return this.flowService.editGeneralInfo();
  }
}
