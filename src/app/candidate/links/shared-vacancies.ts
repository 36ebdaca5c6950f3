import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { listOf } from '#core/common/values/values';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';

/** Why a job can't be added. The server tells it in one of these shapes. */
type Refusal = string | { readonly code?: string; readonly data?: Reason | readonly Reason[] };
interface Reason {
  readonly reason?: string;
}

/** Opens the job of a link that a friend has sent, once it is among the candidate's own. */
@Injectable({ providedIn: 'root' })
export class SharedVacancies {
  private readonly alertService = inject(BrxAlertService);
  private readonly candJobService = inject(CandJobService);
  private readonly controller = inject(AppController);
  private readonly freelanceService = inject(SharedVacancyFixedFreelanceService);
  private readonly modalService = inject(BrxModalService);

  async handleSharedInterimVacancy(jobId: number): Promise<void> {
    const answer = await this.candJobService.requestJobVacancy(jobId);
    if (answer.status === 'OK') {
      await this.tellThatItWasAdded();
      const [negotiation] = answer.negotiations ?? [];
      if (negotiation) await this.openDetail({ type: 'fixedVacancy', inviteId: negotiation.id });
    } else if (answer.status === 'NOK' && answer.message) await this.explain(answer.message);
  }

  async handleSharedFreelanceVacancy(vacancyId: number): Promise<void> {
    if (!(vacancyId > 0)) return this.alertService.alertOk(this.controller._('nojobfound.title'));
    await this.controller.getCandidate();
    try {
      const { id } = this.controller.candidate;
      const invite = await firstValueFrom(
        this.freelanceService.inviteCandidateSelfForFixedFreelanceVacancy(vacancyId, id),
      );
      await this.tellThatItWasAdded();
      await this.openDetail({ type: 'fixedFreelance', inviteId: invite.id, jobId: vacancyId });
    } catch (error) {
      await this.alertService.alertOk(this.controller.getErrorMessage(error));
    }
  }

  private tellThatItWasAdded(): Promise<void> {
    return this.alertService.alertOk({
      header: this.controller._('deeplink.sharedjob.jobadded.title'),
      message: this.controller._('deeplink.sharedjob.jobadded.message'),
    });
  }

  private async openDetail(target: JobDetailNavData): Promise<void> {
    await this.controller.navManager.candidate.goToJobDetail({ ...target, originView: 'deeplink' });
  }

  private async explain(refusal: Refusal): Promise<void> {
    if (refusal === 'job.error.candidateNotEligible') return this.alertService.alertOk(this.controller._(refusal));
    const { code, data } = typeof refusal === 'string' ? { code: refusal } : refusal;
    if (code === 'job.error.jobDoesNotExist') {
      const { NoJobFoundModal } = await import('#shared/work/no-job-found-modal');
      return this.modalService.modal(NoJobFoundModal);
    }
    const reason = listOf(data)[0]?.reason ?? code;
    await this.alertService.alertOk({ header: this.controller._('oops'), message: this.controller._(reason) });
  }
}
