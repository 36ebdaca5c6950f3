import { computed, inject, Injectable, signal } from '@angular/core';
import { CandidateSubStatuteDE } from '#core/common/work/candidate-kinds';
import { Country } from '#core/common/places/country';
import { isSuccess } from '#core/common/wire/http-status';
import { getWeekNrISO8601 } from '#core/common/dates/weeks';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type { Worklog } from '#domain/documents/candidate-worklog-service';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';

interface WorkingDaysLimitInfo {
  readonly alreadyWorkedDays: number;
  /** What the candidate has said before. */
  readonly initialValue?: boolean;
  readonly newValue: boolean;
}

interface WorkedForOtherEmployersInfo {
  readonly daysWorkedForOther: number;
  /** What has been told can't be taken back. */
  readonly minDays: number;
  readonly worked: number;
}

interface PlannedForOtherEmployersInfo {
  readonly hoursPlannedForOther: number;
  readonly hoursPlannedForBrellix: number;
}

const noWork: Worklog = { counter: 0, counterOthers: 0 };
const weeklyHoursLimit = 20;

/**
 * The questions that keep a candidate within the limits of German law for short jobs: days in a year, and hours in a week
 * for some students. One that isn't asked has no value.
 */
@Injectable()
export class MiniJobLimits {
  private readonly ctrl = inject(CandidateJobsController);
  private readonly candidate = this.ctrl.candidate;

  readonly isNonEea = !this.candidate.hasEEANationality;
  /** Without a nationality of the European Economic Area the law counts half days. */
  readonly workedDaysLimit = this.isNonEea ? 240 : 70;
  readonly mostDaysForOther = this.isNonEea ? 730 : 365;
  private readonly warningFrom = this.isNonEea ? 200 : 50;

  readonly workingDaysLimitInfo = signal<WorkingDaysLimitInfo | undefined>(undefined);
  readonly workedForOtherEmployersInfo = signal<WorkedForOtherEmployersInfo | undefined>(undefined);
  readonly plannedForOtherEmployersNextWeekInfo = signal<PlannedForOtherEmployersInfo | undefined>(undefined);

  private readonly workedDays = computed(() => {
    const info = this.workedForOtherEmployersInfo();
    return info ? info.daysWorkedForOther + info.worked : 0;
  });
  readonly hasNoOpportunities = computed(() => this.isNonEea && this.workedDays() >= this.workedDaysLimit);
  readonly isNearThreshold = computed(() => this.workedDays() >= this.warningFrom && !this.hasNoOpportunities());

  /** That of the week in question: around New Year it may not be today's. */
  readonly activeYear = signal(0);
  private nextWeek = { year: 0, week: 0 };

  async load(firstDay: Date): Promise<void> {
    if (this.candidate.country !== Country.Germany) return;
    this.activeYear.set(firstDay.getFullYear());
    this.nextWeek = getWeekNrISO8601(firstDay);
    await Promise.all([this.loadWorkingDays(), this.loadDaysForOthers(), this.loadHoursForOthers()]);
  }

  private async loadWorkingDays(): Promise<void> {
    const [intention, worklog] = await Promise.all([
      this.ctrl.getYearlyIntention(this.activeYear()),
      this.ctrl.getCandidateWorklogForYear(this.activeYear()),
    ]);
    const worked = workOf(worklog);
    const initialValue = resultOf(intention)?.intention;
    if (!worked || !resultOf(intention) || initialValue === false) return;
    const alreadyWorkedDays = worked.counter + worked.counterOthers;
    if (alreadyWorkedDays < this.warningFrom) return;
    this.workingDaysLimitInfo.set({ alreadyWorkedDays, initialValue, newValue: initialValue ?? false });
  }

  private async loadDaysForOthers(): Promise<void> {
    if (this.candidate.isBrellixOnlyEmployer) return;
    const [information, worklog] = await Promise.all([
      this.ctrl.getYearlyInformation(this.activeYear()),
      this.ctrl.getCandidateWorklogForYear(this.activeYear()),
    ]);
    const rules = resultOf(information);
    if (rules?.substatute === CandidateSubStatuteDE.EEATwentyHourStudent || rules?.allowedToWork === false) return;
    const { counter, counterOthers } = workOf(worklog) ?? noWork;
    if (this.isNonEea && counter + counterOthers >= this.workedDaysLimit) return;
    this.workedForOtherEmployersInfo.set({
      daysWorkedForOther: counterOthers,
      minDays: counterOthers,
      worked: counter,
    });
  }

  private async loadHoursForOthers(): Promise<void> {
    const { year, week } = this.nextWeek;
    const [information, worklog] = await Promise.all([
      this.ctrl.getYearlyInformation(this.activeYear()),
      this.ctrl.getCandidateWorklogForWeek(year, week),
    ]);
    const rules = resultOf(information);
    const planned = workOf(worklog);
    if (!rules || !planned || this.candidate.isBrellixOnlyEmployer) return;
    const { counter, counterOthers } = planned;
    const isTwentyHourStudent = rules.substatute === CandidateSubStatuteDE.EEATwentyHourStudent && rules.allowedToWork;
    if (!isTwentyHourStudent || counter >= weeklyHoursLimit || counterOthers) return;
    this.plannedForOtherEmployersNextWeekInfo.set({ hoursPlannedForOther: 0, hoursPlannedForBrellix: counter });
  }

  setIntention(newValue: boolean): void {
    this.workingDaysLimitInfo.update((info) => info && { ...info, newValue });
  }

  setDaysForOther(days: number): void {
    this.workedForOtherEmployersInfo.update(
      (info) => info && { ...info, daysWorkedForOther: Math.max(days, info.minDays) },
    );
  }

  setHoursForOther(hours: number): void {
    this.plannedForOtherEmployersNextWeekInfo.update(
      (info) => info && { ...info, hoursPlannedForOther: Math.max(hours, 0) },
    );
  }

  /** A request for each answer that the candidate gave. */
  save(): Promise<RpcAnswer>[] {
    const intention = this.workingDaysLimitInfo();
    const days = this.workedForOtherEmployersInfo();
    const hours = this.plannedForOtherEmployersNextWeekInfo();
    const { year, week } = this.nextWeek;
    return [
      intention && intention.newValue !== intention.initialValue
        ? [this.ctrl.updateWorkIntent(this.activeYear(), intention.newValue)]
        : [],
      days ? [this.ctrl.updateWorkCounterOtherEmployers(this.activeYear(), days.daysWorkedForOther)] : [],
      hours ? [this.ctrl.updateCounterWeeklyHours(year, week, hours.hoursPlannedForOther)] : [],
    ].flat();
  }
}

/** A counter may be left out: nothing was worked. */
function workOf(answer: RpcAnswer<{ result: Partial<Worklog> }>): Worklog | undefined {
  const worked = resultOf(answer);
  return worked && { ...noWork, ...worked };
}

function resultOf<Result>(answer: RpcAnswer<{ result: Result }>): Result | undefined {
  return isSuccess(answer) ? answer.result : undefined;
}
