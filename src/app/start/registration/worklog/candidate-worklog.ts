import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, from } from 'rxjs';
import { addDays } from '#core/common/dates/dates';
import { mondayOfTheWeek, nextSunday } from '#core/common/dates/weeks';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { SharedCountriesService } from '#domain/country/shared-countries-service';
import { Formats } from '#shared/formats/formats';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { WarningMessageBox } from '#shared/frame/messages/warning-message-box';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { ChoiceList, type Choice } from '#start/layout/choice-list';
import { ChoiceRow } from '../layout/choice-row';
import type { CandidateWorklog } from '../services/register-item';
import { CandidateWorklogState, judgeWorklog, toWorklog, type WorklogAnswers } from './worklog-state';

const texts = 'register.candidateworklog.';
const noAnswers: WorklogAnswers = { amountWorked: 0, amountWorkPlannedNextWeek: 0 };
const nextState = {
  [CandidateWorklogState.nationality]: CandidateWorklogState.worklog,
  [CandidateWorklogState.worklog]: CandidateWorklogState.intention,
  [CandidateWorklogState.intention]: CandidateWorklogState.intention,
} as const;

/** How much a student has worked this year, which limits what is still allowed. Up to three questions in a row. */
@Component({
  selector: 'brx-candiate-worklog',
  imports: [ChoiceList, ChoiceRow, NumberPickerComponent, TranslatePipe, WarningMessageBox],
  templateUrl: './candidate-worklog.html',
  styleUrl: './candidate-worklog.scss',
})
export class CandidateWorklogComponent {
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);
  private readonly countriesService = inject(SharedCountriesService);
  /** Only names the country of an earlier answer. Choosing another loads the list anew. */
  private readonly countries = toSignal(from(quietly(this.countriesService.getCountries())));
  private readonly choosing = action();

  /** A nationality that is known already spares the first question. */
  readonly ocrNationalityId = input<string>();
  /** What was answered before. */
  readonly value = input<CandidateWorklog>();
  readonly valueChange = output<CandidateWorklog>();

  readonly answers = linkedSignal(() => this.restoreAnswers());
  /** The questions that were asked so far. The last one is on screen. */
  private readonly stateHistory = linkedSignal(() => this.restoreHistory());
  readonly state = computed(() => this.stateHistory().at(-1)!);
  readonly verdict = computed(() => judgeWorklog(this.answers(), this.state()));
  private readonly question = computed(() => {
    if (this.state() === CandidateWorklogState.nationality) return texts;
    if (this.state() === CandidateWorklogState.worklog) return `${texts}onlyemployer.`;
    return `${texts}intentworking${this.verdict().isEea ? 'days' : 'halfdays'}.`;
  });
  readonly title = computed(() => `${this.question()}title`);
  readonly description = computed(() => `${this.question()}description`);

  protected readonly yesOrNo: readonly Choice<boolean>[] = [
    { id: 'candidate-worklog-yes', value: true, label: this.translateService.translate('tk.yes') },
    { id: 'candidate-worklog-no', value: false, label: this.translateService.translate('tk.no') },
  ];
  protected readonly currentYear = new Date().getFullYear();
  protected readonly nextWeek = nextWeekIn(inject(Formats));

  isInValidState(): boolean {
    return this.verdict().isValid;
  }

  canGoBack(): boolean {
    return this.stateHistory().length > 1;
  }

  goBack(): void {
    this.change({ intention: undefined });
    this.stateHistory.update((states) => states.slice(0, -1));
  }

  goToNext(): void {
    if (!this.isInValidState()) return;
    const isDone = this.state() === CandidateWorklogState.intention || this.verdict().hasReachedThreshold;
    if (isDone) this.valueChange.emit(toWorklog(this.answers(), this.state()));
    else this.stateHistory.update((states) => [...states, nextState[this.state()]]);
  }

  protected change(answers: Partial<WorklogAnswers>): void {
    this.answers.update((earlier) => ({ ...earlier, ...answers }));
  }

  protected chooseNationality(): Promise<void> {
    const title = this.translateService.translate('tk.country');
    const current = this.answers().nationality?.code;
    const options = { showSearch: true, countries: true };
    return this.choosing.run(async () => {
      const countries = await firstValueFrom(this.countriesService.getCountries());
      const { choice } = await this.selectorService.open(title, countries, current, options);
      // The limits of another nationality ask for other answers.
      if (choice && choice.code !== current) this.answers.set({ ...noAnswers, nationality: choice });
    });
  }

  private restoreAnswers(): WorklogAnswers {
    const worklog = this.value();
    const code = worklog?.nationality ?? this.ocrNationalityId();
    const nationality = this.countries()?.find((country) => country.code === code);
    if (!worklog || !nationality) return { ...noAnswers, nationality };
    return {
      nationality,
      brellixOnlyEmployer: worklog.isBrellixOnlyEmployer,
      amountWorked: worklog.counterOthers ?? 0,
      intention: worklog.intention,
      amountWorkPlannedNextWeek: worklog.hoursPlannedNextWeek ?? 0,
    };
  }

  private restoreHistory(): readonly CandidateWorklogState[] {
    const { nationality, worklog, intention } = CandidateWorklogState;
    const answers = this.restoreAnswers();
    const first = this.ocrNationalityId() && answers.nationality ? [] : [nationality];
    if (answers.brellixOnlyEmployer === undefined) return first.length ? first : [worklog];
    return [...first, worklog, ...(judgeWorklog(answers, worklog).hasReachedThreshold ? [] : [intention])];
  }
}

function nextWeekIn(formats: Formats): { readonly start: string; readonly end: string } {
  const monday = addDays(mondayOfTheWeek(new Date()), 7);
  return { start: formats.date(monday, 'short'), end: formats.date(nextSunday(monday), 'short') };
}
