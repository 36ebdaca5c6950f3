import { inject, Injectable } from '@angular/core';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { Refusal, succeed } from '#core/transport/refusal';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CheckInPossibilities } from '#domain/jobs/clock-records';
import type { LoggedCheckIn } from '#shared/work/check-ins/check-in-groups';
import { checkInHistory, checkInPossibilities } from './checkin-doors';

/** Registers working time as it passes, at the tags of companies that have some. */
@Injectable({ providedIn: 'root' })
export class CheckInController extends BaseController {
  private readonly alerts = inject(BrxAlertService);
  private readonly doors = inject(Doors);
  private readonly jobs = inject(CandJobService);
  private readonly trouble = inject(Trouble);

  /** Opens no screen when there is nothing to register, but says so. */
  async goPossibilities(tagId?: string): Promise<void> {
    try {
      const data = succeed(await this.getPossibilities(tagId));
      await this.doors.show(checkInPossibilities, { timestamp: Date.now(), tagId, data });
    } catch (error) {
      if (error instanceof Refusal) await this.showMessage(error);
      else void this.trouble.tell(error, () => this.goPossibilities(tagId));
    }
  }

  getPossibilities(tagId?: string) {
    return this.jobs.getClockinWithTagPossibilities(tagId);
  }

  async showMessage(refusal: Refusal): Promise<void> {
    if (refusal.message !== 'Clockin.noCurrentContracts') return this.trouble.tell(refusal);
    await this.alerts.alertOk({
      header: this._('checkin.noCurrentContracts.title'),
      message: this._('checkin.noCurrentContracts.text'),
    });
  }

  doStartJob(tagId?: string) {
    return this.jobs.doCheckinStartJob(tagId);
  }

  doLocationChange(tagId?: string) {
    return this.jobs.doCheckinLocationChange(tagId);
  }

  doBreak(tagId: string | undefined, start: boolean) {
    return this.jobs.doCheckinBreak(tagId, start);
  }

  doEndJob(tagId?: string) {
    return this.jobs.doCheckinEndJob(tagId);
  }

  async goCheckinHistory(
    checkins: readonly LoggedCheckIn[],
    hire: Pick<CheckInPossibilities['hire'], 'start'>,
  ): Promise<void> {
    await this.doors.open(checkInHistory, { checkins, hire });
  }
}
