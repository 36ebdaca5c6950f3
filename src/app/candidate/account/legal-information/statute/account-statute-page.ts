import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { quietly } from '#core/errors/quietly';
import type { Candidate } from '#core/models/candidate';
import { action } from '#core/pages/action';
import { succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { CandidateConfigService } from '#domain/profile/candidate-config-service';
import {
  isAnsweredBy,
  readHours,
  type StatuteAnswers,
  toStatute,
  toStatuteAnswers,
} from '#domain/profile/statute-answers';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { Formats } from '#shared/formats/formats';
import { CandidateSettingsBasePage } from '#shared/frame/pages/candidate-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { InfoButton } from '../info-button';
import { haveSameAnswers, type MedicalQuestion, toMedicalQuestions } from './medical-questions';

/** As what somebody works: student, flexi-jobber or neither. */
@Component({
  selector: 'brx-account-statute',
  imports: [Alert, Button, FormErrors, FormsModule, InfoButton, ScreenFrame, TextInput, Toggle, TranslatePipe],
  templateUrl: './account-statute-page.html',
  styleUrl: './account-statute-page.scss',
})
export class AccountStatutePage extends CandidateSettingsBasePage {
  readonly screenName = 'Settings-statute';
  override readonly route = CandidateRoutes.statute;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly configService = inject(CandidateConfigService);
  private readonly formats = inject(Formats);
  private readonly openUrlService = inject(OpenUrlService);

  readonly answers = signal<StatuteAnswers>(toStatuteAnswers(undefined));
  readonly studenthours = signal('0');
  readonly maxStudentHours = signal(0);
  /** Undefined when the form could not be read: then nothing of it is sent. */
  readonly medicalQuestions = signal<readonly MedicalQuestion[] | undefined>(undefined);
  private readonly medicalQuestionsOriginal = signal<readonly MedicalQuestion[]>([]);
  private readonly stored = signal<Pick<Candidate, 'statute' | 'studenthours'>>({});

  /** Only Belgium knows flexi-jobs, and counts the hours of students. */
  protected readonly isBelgian = inject(BX_ACTIVE_USER).country === Country.Belgium;
  protected readonly asksForHours = computed(() => this.answers().isStudent && this.isBelgian);
  private readonly storedHours = computed(() => this.stored().studenthours ?? 0);
  private readonly hours = computed(() => {
    const isUntouched = this.studenthours() === this.showHours(this.storedHours());
    return isUntouched ? this.storedHours() : readHours(this.studenthours());
  });
  private readonly hasNewHours = computed(() => this.asksForHours() && this.hours() !== this.storedHours());
  readonly statute = computed(() => {
    const { statute } = this.stored();
    if (statute && !this.hasNewHours() && isAnsweredBy(statute, this.answers())) return statute;
    return toStatute(this.answers(), this.asksForHours() ? this.hours() : undefined);
  });
  readonly hoursError = computed(() => this.validateHours(this.studenthours()));
  readonly validStudentHours = computed(() => !this.asksForHours() || !this.hoursError());
  protected readonly saving = action();

  /** Answers that are being typed are not read anew. */
  protected override async brxGetData(): Promise<boolean> {
    if (this.loaded()) return super.brxGetData();
    const { id, country } = this.ctrl.candidate;
    const [config, form] = await Promise.all([
      this.configService.isConfigSupported(country) && firstValueFrom(this.configService.getCandidateConfig(id)),
      // A refusal tells that there is none yet.
      quietly(this.service.getMedForm()),
    ]);
    if (config) this.maxStudentHours.set(config.maxStudentHours);
    if (form) {
      const questions = toMedicalQuestions((form as { data?: unknown }).data);
      this.medicalQuestions.set(questions);
      this.medicalQuestionsOriginal.set(questions);
    }
    return super.brxGetData();
  }

  protected override getStartupData({ statute, studenthours }: Candidate): void {
    this.stored.set({ statute, studenthours });
    this.answers.set(toStatuteAnswers(statute));
    this.studenthours.set(this.showHours(studenthours ?? 0));
  }

  private showHours(hours: number): string {
    return this.formats.number(hours, 4);
  }

  /** The law knows no flexi-jobs for students. */
  toggle(name: keyof StatuteAnswers): void {
    const answers = { ...this.answers(), [name]: !this.answers()[name] };
    const mayFlex = !answers.isStudent && answers.flexCheck;
    this.answers.set(mayFlex ? answers : { ...answers, flexCheck: false, flexAgree: false });
  }

  validateHours(hours: string): string {
    const number = readHours(hours);
    if (Number.isNaN(number)) return this._('studenthours.wrongformat');
    // What is stored may stay.
    if (number <= this.maxStudentHours() || !this.hasNewHours()) return '';
    return this.ctrl.translateService.translate('tk.student.hoursTooHigh', { maxStudentHours: this.maxStudentHours() });
  }

  questionText(index: number): string {
    return this._(`settings.Q${index}`);
  }

  answerText(index: number): string {
    return this._(`settings.A${index}`);
  }

  /** Some questions ask for no more than a yes. */
  answerVisible({ check, index }: MedicalQuestion): boolean {
    return check && this.answerText(index) !== '-';
  }

  checkChange({ index, check, answer }: MedicalQuestion): void {
    this.change({ index, check: !check, answer: check ? '' : answer });
  }

  change(question: MedicalQuestion): void {
    this.medicalQuestions.update((questions) =>
      questions?.map((one) => (one.index === question.index ? question : one)),
    );
  }

  override hasChanged(): boolean {
    return (
      this.statute() !== this.stored().statute ||
      this.hasNewHours() ||
      !haveSameAnswers(this.medicalQuestions() ?? [], this.medicalQuestionsOriginal())
    );
  }

  protected override getFields(): object {
    // Who is no student has no hours left as one.
    const studenthours = this.answers().isStudent ? this.hours() : 0;
    const isNew = this.isBelgian && studenthours !== this.storedHours();
    return { statute: this.statute(), ...(isNew && { studenthours }) };
  }

  /** Both are told to the server before anything counts as done. */
  async saveStatute(): Promise<void> {
    this.clearMessage();
    await this.saving.run(
      async () => {
        const questions = this.medicalQuestions();
        if (questions) succeed(await this.service.updateMedForm(questions));
        return this.sendFields();
      },
      () => this.ctrl.saved(this),
      (refusal) => this.refuse(refusal),
    );
  }

  openUrl(key: string): void {
    void this.openUrlService.openUrl(this._(key));
  }
}
