import { inject, Injectable } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { isFarEnoughAhead } from '#core/common/dates/cancellation-lead-time';
import { type DateValue, isSameDay, parseApiDate } from '#core/common/dates/dates';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { Doors } from '#core/navigation/doors';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf } from '#domain/jobs/job-days';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { cancelAcceptedJob } from '#shared/doors/candidate/jobs';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { CallNumberService } from '#shared/phone/call-number-service';
import { shiftsToCancel } from '#shared/work/cancellation/cancel-contract-nav-data';
import { CancelFreelanceContractModal } from '#shared/work/cancellation/cancel-freelance-contract-modal';
import { SelectFreelanceDaysModal } from '#shared/work/cancellation/select-freelance-days-modal';
import { Questions } from '../questions';
import { JobDetailController } from './job-detail-controller';
import type { Next } from './next';
import type { OpenedJob } from './opened-job';
import { getJobKindFlags } from './strategies/job-kind';

/** All the ways of saying no to a job, before and after a yes. */
@Injectable({ providedIn: 'root' })
export class Withdrawals {
  private readonly alerts = inject(BrxAlertService);
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly calls = inject(CallNumberService);
  private readonly ctrl = inject(JobDetailController);
  private readonly doors = inject(Doors);
  private readonly formats = inject(Formats);
  private readonly questions = inject(Questions);
  private readonly modals = inject(BrxModalService);
  private readonly texts = inject(AppTranslateService);

  private readonly goBack: Next = () => this.brxRouter.pop();

  async handleDecline({ strategy, id }: OpenedJob): Promise<Next | undefined> {
    const job = strategy.jobDetails()!;
    if (!(await this.isSureToDecline(job))) return undefined;
    if (!strategy.declineOffer) return this.ctrl.declineOffer(job);
    await strategy.declineOffer(id);
    return this.ctrl.done({ screen: 'declinedJob' });
  }

  isSureToDecline(job: CandidateJobDetails): Promise<boolean> {
    const { isJobDay } = getJobKindFlags(job);
    return this.questions.isSure({
      message: isJobDay ? 'jobdetail.declinemessage.jobday' : 'jobdetail.declinemessage',
      no: 'jobdetail.alert.dismiss',
      yes: 'changedShift.decline',
    });
  }

  /** Before the candidate has shown interest. */
  async handleNotInterestedNew({ strategy, id }: OpenedJob): Promise<Next | undefined> {
    if (!(await this.isNotInterested())) return undefined;
    // The whole job is meant, whichever days are ticked.
    const ids = strategy.type === 'blanketVacancy' ? [id] : daysOf(strategy.jobDetails()!).map((day) => day.id);
    await strategy.handleNotInterested?.(ids);
    return this.goBack;
  }

  /** After it: for the whole job, or just for the shifts that were taken out. */
  async handleNotinterested({ strategy }: OpenedJob, onlyDeselected = false): Promise<Next | undefined> {
    const applied = daysOf(strategy.jobDetails()!);
    const withdrawn = onlyDeselected ? applied.filter((shift) => !strategy.isSelected(shift)) : applied;
    const isWhole = withdrawn.length === applied.length;
    const days = this.formats.eachDay(withdrawn.map(({ at }) => at));
    const question = {
      message: 'jobdetail.notinteresteddays.sure',
      params: { days },
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.notinteresteddays.yes',
    };
    if (!(await (isWhole ? this.isNotInterested() : this.questions.isSure(question)))) return undefined;
    await strategy.withdrawInterest(withdrawn.map(({ id }) => id));
    if (isWhole) return this.goBack;
    return async () => {
      await this.brxRouter.pop();
      await this.ctrl.showToast('jobdetail.shiftsupdated', true);
    };
  }

  async cancelContract(opened: OpenedJob): Promise<Next | undefined> {
    if (opened.strategy.contractType === 'Freelance') return this.cancelFreelanceContract(opened);
    return this.cancelJob(opened.strategy.jobDetails()!);
  }

  async cancelJob(job: CandidateJobDetails): Promise<Next | undefined> {
    const all = shiftsToCancel({ model: job, fullJobCancel: true });
    // The opened day may be over, and others still to come.
    const day = all.find(({ id }) => id === job.id) ?? all.at(0);
    if (!day) return this.calls.suggestCall('jobdetail.cannotcancelcont');
    const model = { ...job, id: day.id };
    if (all.length === 1) {
      const country = this.brxApp.candidate!.country;
      const isEarly = isFarEnoughAhead(new Date(), parseApiDate(day.at), day.parts[0]?.start ?? 0, country);
      const message = isEarly ? 'tk.jobdetail.cancelcontractearly.confirm' : 'jobdetail.cancelcontconfmsg';
      const isSure = await this.questions.isSure({ message, no: 'tk.no', yes: 'jobdetail.cancelcontconfmsg.confirm' });
      return isSure ? () => this.doors.open(cancelAcceptedJob, { model }) : undefined;
    }
    const choice = await this.chooseWhatToCancel(model, all, day.at);
    return choice && (() => this.doors.open(cancelAcceptedJob, { model, fullJobCancel: choice === 'J' }));
  }

  /** "J" for the whole job, "S" for one shift. */
  private async chooseWhatToCancel(
    job: CandidateJobDetails,
    all: readonly CandidateJobShift[],
    at: DateValue,
  ): Promise<'J' | 'S' | undefined> {
    // Its contract goes on when all days that are planned are called off.
    const kind = getJobKindFlags(job).isJobDay ? '.jobday' : job.isRegular ? '.regular' : '';
    const option = (value: string, label: string) => ({
      name: 'canceloption',
      type: 'radio' as const,
      label,
      value,
      checked: value === (job.isRegular ? 'S' : 'J'),
    });
    const days = this.formats.days(all.map(({ at }) => at));
    const { value, data } = await this.alerts.alertP<'J' | 'S'>({
      mode: 'md',
      message: this.texts.translate(`jobdetail.fulljobcancel${kind}`),
      inputs: [
        option('J', joinFacts(this.texts.translate(`jobdetail.fulljoboption${kind}`), days)),
        option('S', this.texts.translate('jobdetail.shiftoption', { day: this.formats.date(at, 'short') })),
      ],
      buttons: [
        { text: this.texts.translate('tk.no'), value: 'NOK', cssClass: 'alert-button-outline' },
        {
          text: this.texts.translate('jobdetail.cancelcontconfmsg.confirm'),
          value: 'OK',
          cssClass: 'alert-button-warning',
        },
      ],
    });
    return value === 'OK' ? data : undefined;
  }

  private async cancelFreelanceContract({ strategy, id, selectedDate }: OpenedJob): Promise<Next | undefined> {
    const { shifts, name } = strategy.jobDetails()!;
    const opened = selectedDate && shifts.find(({ at }) => isSameDay(parseApiDate(at), parseApiDate(selectedDate)));
    if (opened && opened.expiry <= 0) return this.calls.suggestCall('jobdetail.freelance.cannotcancelcont');
    const isPlanned = ({ status }: CandidateJobShift) => (status as string) === 'Planned';
    // Asked each time: the company may call a day off meanwhile.
    const toCome = () => strategy.jobDetails()!.shifts.filter((shift) => shift.expiry > 0 && isPlanned(shift));
    let outcome: unknown;
    // What was chosen stays so on the way back.
    let ticked: readonly number[] | undefined = opened ? [opened.id] : undefined;
    do {
      const days = toCome().map(({ id, at, nett: fee, parts }) => ({
        id,
        at,
        fee,
        slots: parts.map(({ start, stop }) => ({ id: -1, from: start, to: stop, break: 0 })),
      }));
      if (!days.length) return this.calls.suggestCall('jobdetail.freelance.cannotcancelcont');
      let chosen: readonly number[] | undefined = days.map(({ id }) => id);
      if (days.length > 1)
        chosen = await this.modals.openModal<readonly number[]>(SelectFreelanceDaysModal, {
          days,
          subfunctionname: name,
          chosen: chosen.filter((day) => ticked?.includes(day) ?? true),
        });
      if (!chosen) return undefined;
      ticked = chosen;
      const isChosen = (day: { readonly id: number }) => chosen.includes(day.id);
      const areCancelled = async () => {
        const now = await strategy.getDetails(id);
        return !!now && !now.shifts.some((shift) => isChosen(shift) && (shift.status as string) !== 'NotWorked');
      };
      const subject = this.formats.eachDay(days.filter(isChosen).map(({ at }) => at));
      const request = { days: chosen, subject, requestedBy: 'Candidate', areCancelled };
      outcome = await this.modals.openModal(CancelFreelanceContractModal, request);
    } while (outcome === 'back' && toCome().length > 1);
    return outcome === 'back' ? undefined : () => this.brxRouter.popToRoot();
  }

  private isNotInterested(): Promise<boolean> {
    return this.alerts.alertYesNo(this.texts.translate('candidate.vacancies.notInterestedAlert'));
  }
}
