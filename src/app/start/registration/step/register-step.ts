import { Component, computed, effect, inject, signal, untracked, viewChild } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { getQuarter } from 'date-fns';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { BrxApp } from '#core/app-context/brx-app';
import { Country } from '#core/common/places/country';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { Formats } from '#shared/formats/formats';
import { GeolocationCreation } from '#shared/places/geolocation/creation/geolocation-creation';
import type { GeolocationWidgetConfig } from '#shared/places/geolocation/creation/geolocation-records';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { AppTrackingTransparencyService } from '#start/dialogues/app-tracking-transparency-service';
import { LoginLink } from '#start/onboarding/login-link';
import { getIviteOrigin, type InvitingSubfunction } from '../checks/invite-code-check';
import type { FieldRefusal } from '../checks/registration-checks';
import { ExistingAccount } from '../existing-account';
import { QuestionScreen } from '../layout/question-screen';
import { RegisterController } from '../register-controller';
import {
  type Answers,
  blockNoGermanStudent,
  hasField,
  RegistrationStepKind,
  type RegistrationStep,
  type RegistrationStepInput,
  type StepAction,
} from '../steps/registration-step';
import { CandidateWorklogComponent } from '../worklog/candidate-worklog';
import { BirthdayCountdown } from './birthday-countdown';
import { toInitialLocation, toOfficialLocation } from './official-location';
import { RegisterWorkhistoryComponent } from './register-workhistory';
import { StepActions } from './step-actions';
import { earlierAnswers, tidyAnswer, tidyAnswers, withAnswer } from './step-answers';
import { type NewAnswer, StepInput } from './step-input';
import { isComplete, isShown, judgeInput } from './step-rules';

export const stepParts = [
  BirthdayCountdown,
  Button,
  CandidateWorklogComponent,
  Checkbox,
  FormsModule,
  GeolocationCreation,
  Icon,
  LoginLink,
  Picture,
  QuestionScreen,
  RegisterWorkhistoryComponent,
  StepInput,
  TranslatePipe,
];

/** One question of the registration. Each step has a screen of its own, which lives on while others lie over it. */
@Component({
  selector: 'brx-register-steps',
  imports: stepParts,
  templateUrl: './register-step.html',
  styleUrl: './register-step.scss',
  // Nobody is signed in yet, and some widgets ask for the user's country.
  providers: [{ provide: BX_ACTIVE_USER, useValue: { country: Country.Belgium } }],
})
export class RegisterStepComponent extends BasePage {
  override readonly screenName = 'Register-step';
  override readonly route: string = 'registerstep';
  override readonly ctrl = inject(RegisterController);
  protected readonly account = inject(ExistingAccount);
  private readonly actions = inject(StepActions);
  private readonly alertService = inject(BrxAlertService);
  private readonly brxApp = inject(BrxApp);
  private readonly formats = inject(Formats);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly trackingService = inject(AppTrackingTransparencyService);

  /** The address decides which step this is. */
  private readonly number = Number(inject(ActivatedRoute).snapshot.paramMap.get('nr') ?? 0);
  readonly step = this.ctrl.steps[this.number];
  readonly progress = (0.88 * this.number) / this.ctrl.steps.length + 0.09;
  protected readonly offersLogin = this.ctrl.resumedStep === this.number;
  protected readonly candidateWorkLog = viewChild(CandidateWorklogComponent);
  private readonly address = viewChild(GeolocationCreation);
  /** The work log asks several questions in a row. */
  readonly title = computed(() => this.candidateWorkLog()?.title() ?? this.step.title);
  readonly description = computed(() => this.candidateWorkLog()?.description() ?? describe(this.step));

  readonly currentItem = signal<Answers>(this.setupValues());
  readonly working = action();
  protected readonly wrongCodes = signal(0);
  private readonly refusal = signal<FieldRefusal | undefined>(undefined);
  /** Fields that the person has left: only there is something to say about a half answer. */
  private readonly leftFields = signal<readonly string[]>([]);

  readonly checkboxes = this.step.inputs.filter(({ type }) => type === 'checkbox');
  readonly inputs = computed(() =>
    this.step.inputs.filter((input) => input.type !== 'checkbox' && isShown(input, this.currentItem())),
  );
  readonly isNextStepDisabled = computed(() => !isComplete(this.step, this.currentItem(), this.ctrl.getCountry()));
  /** Why "Next" has to wait, where no field looks as if something were missing. */
  protected readonly missing = computed(() => {
    const choices = this.inputs().filter(({ type }) => type === 'radio' || type === 'workhistory');
    const verdicts = choices.map((input) => judgeInput(input, this.currentItem(), this.ctrl.getCountry()));
    return verdicts.find((verdict) => typeof verdict === 'string');
  });
  protected readonly birthday = computed(() =>
    this.step.extra && !this.isNextStepDisabled()
      ? (this.currentItem()['dateofbirth'] as string | undefined)
      : undefined,
  );

  readonly geolocationConfig: GeolocationWidgetConfig = {
    hideCancelButton: true,
    mobileView: true,
    treatConfirmAsNonFinalStep: true,
  };
  protected readonly toOfficialLocation = toOfficialLocation;
  // What was told before, for the parts of the screen that keep their own answers.
  protected readonly location = signal(this.findLocation());
  protected readonly worklog = this.ctrl.registerItem.candidateworklog;
  protected readonly nationality = this.ctrl.registerItem['nationality'] as string | undefined;
  protected readonly subFunctions = (this.ctrl.registerItem['subFunctions'] ?? []) as readonly InvitingSubfunction[];

  constructor() {
    super();
    const known = this.brxApp.inviteCode;
    // A link may be opened while its question stands here.
    effect(() => {
      const { inviteCode } = this.brxApp;
      if (inviteCode === known || !hasField(this.step, 'code')) return;
      untracked(() => {
        this.answer({ field: 'code', value: true });
        this.answer({ field: 'inviteCode', value: inviteCode });
        this.answer({ field: 'inviteOrigin', value: getIviteOrigin() });
      });
    });
  }

  /** The step on top is the current one, also after going back. A changed number has to be verified anew. */
  override ionViewWillEnter(): Promise<void> {
    this.ctrl.currentStep = this.number;
    if (hasField(this.step, 'phonenumber')) this.ctrl.forgetVerification();
    return super.ionViewWillEnter();
  }

  /** What is known or was answered before. */
  protected setupValues(): Answers {
    const { country, registerItem, type } = this.ctrl;
    const isGermanCandidate = type === RegistrationType.Candidate && country === 'de';
    const inviteCode = registerItem['code'] !== false && (registerItem.inviteCode ?? this.brxApp.inviteCode);
    return {
      // People who study in Germany often have a number from home.
      ...(hasField(this.step, 'countryphone') && !isGermanCandidate && { countryphone: this.ctrl.getCountry() }),
      ...(hasField(this.step, 'vatcountry') && { vatcountry: this.ctrl.getCountry() }),
      ...(hasField(this.step, 'code') && inviteCode && { code: true, inviteCode, inviteOrigin: getIviteOrigin() }),
      ...earlierAnswers(this.step, registerItem),
    };
  }

  protected answer({ field, value }: NewAnswer): void {
    this.currentItem.update((answers) => withAnswer(answers, field, value));
    if (this.refusal()?.field === field || field === 'inviteCode') this.refusal.set(undefined);
    this.clearMessage();
  }

  protected leave(field: string): void {
    this.currentItem.update((answers) => tidyAnswer(answers, field));
    this.leftFields.update((fields) => [...fields, field]);
  }

  /** What the server or a rule has against an answer. */
  protected getProblem(input: RegistrationStepInput): string | undefined {
    const { field = '' } = input;
    if (this.refusal()?.field === field) return this.refusal()?.text;
    const verdict = judgeInput(input, this.currentItem(), this.ctrl.getCountry());
    return typeof verdict === 'string' && this.leftFields().includes(field) ? this._(verdict) : undefined;
  }

  protected checkCode(): void {
    const check = this.step.inputs.find(({ type }) => type === 'button')?.function;
    if (check) void this.run(check);
  }

  protected async run(action: StepAction): Promise<void> {
    if (action === 'checkinvitecode' && !this.currentItem()['inviteCode'])
      return this.refusal.set({ field: 'code', text: this._('register.code.missing') });
    if (action === 'verifysmscode' || action === 'verifyCandidateSmsCode')
      return this.goOnAfter(async () => (await this.verifyCode()) && this.isAccepted());
    await this.working.run(
      () => this.actions.run(action, this.currentItem()),
      (answers) => this.currentItem.update((earlier) => ({ ...earlier, ...answers })),
    );
  }

  private async verifyCode(): Promise<boolean> {
    const [{ field = '' }, { field: verified = '' }] = this.step.inputs;
    const text = await this.ctrl.findCodeFault(String(this.currentItem()[field] ?? ''));
    this.currentItem.update((answers) => ({ ...answers, [verified]: !text }));
    this.refusal.set(text ? { field, text } : undefined);
    if (text) this.wrongCodes.update((count) => count + 1);
    else void this.ctrl.showToast('register.smscodeok', true);
    return !text;
  }

  async goNextStep(): Promise<void> {
    // The Enter key goes on without leaving the field.
    this.currentItem.update(tidyAnswers);
    if (!this.isNextStepDisabled()) await this.goOnAfter(() => this.isAccepted());
  }

  private goOnAfter(check: () => Promise<boolean>): Promise<void> {
    return this.working.run(check, (isFine) => isFine && this.ctrl.goNextStep());
  }

  private async isAccepted(): Promise<boolean> {
    const answers = this.currentItem();
    if (this.step.type === blockNoGermanStudent && !answers['isStudent']) {
      await this.showRegistrationIsntPossiblePopup();
      return false;
    }
    if (this.step.type === RegistrationStepKind.appTracking) await this.trackingService.requestPermission();

    const { object } = this.step;
    this.ctrl.registerItem = { ...this.ctrl.registerItem, ...(object ? { [object]: answers } : answers) };
    const refusal = await this.ctrl.findRefusal();
    this.refusal.set(refusal);
    return !refusal;
  }

  override async goBack(): Promise<void> {
    const inner = this.candidateWorkLog() ?? this.address();
    if (inner?.canGoBack()) return inner.goBack();
    this.clearMessage();
    await this.ctrl.goBack();
  }

  /** A part of the screen has all that the step asks for. */
  protected async confirm(answers: object): Promise<void> {
    this.currentItem.set({ ...answers });
    await this.goNextStep();
    this.location.set(this.findLocation());
  }

  private findLocation() {
    return toInitialLocation(this.ctrl.registerItem.officiallocation, this.formats);
  }

  protected showInfo(key: string): void {
    void this.alertService.alertOk(this._(key));
  }

  protected openUrlFromTranslationKey(key: string): Promise<void> {
    return this.openUrlService.openUrl(this._(key));
  }

  private async showRegistrationIsntPossiblePopup(): Promise<void> {
    await this.alertService.ask({
      header: 'register.notpossible.title',
      message: 'register.notpossible.description',
      no: 'tk.cancel',
      yes: 'register.searchoffice',
      onYes: () => this.openUrlFromTranslationKey('register.searchoffice.url'),
    });
  }
}

/** Belgians can start a flexi-job at each quarter of the year. */
function describe({ description, ...step }: RegistrationStep): string | undefined {
  if (!hasField(step, 'flex')) return description;
  return `register.flex.description.quarter${getQuarter(new Date())}`;
}
