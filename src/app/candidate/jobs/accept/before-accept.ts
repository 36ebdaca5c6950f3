import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { Country } from '#core/common/places/country';
import { SafetyDocumentController } from '#domain/documents/safety-document-controller';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { getShiftInfo } from '#domain/jobs/shift-info';
import { check, CheckFlow, type Check } from '../check-flow';
import { JobDetailController } from '../detail/job-detail-controller';
import { shiftsTabOf } from '../detail/strategies/job-tabs';
import { JobCriteriaStep } from './job-criteria-step';
import { JobOverviewStep } from './job-overview-step';
import { SafetyDocumentsStep } from './safety-documents-step';

/** What people read and agree to before they accept: safety in Germany, the rules before a first job for a company. */
@Injectable({ providedIn: 'root' })
export class BeforeAccept {
  private readonly ctrl = inject(JobDetailController);
  private readonly documents = inject(SafetyDocumentController);
  private readonly flow = inject(CheckFlow);

  async doAskQuestionsBeforeAccepted(job: CandidateJobDetails, isFirstTime: boolean): Promise<boolean> {
    return this.flow.startFlow([
      ...(await this.getDataForSafetyDocuments(job.id)),
      ...(isFirstTime ? this.getCriteria(job) : []),
    ]);
  }

  private async getDataForSafetyDocuments(hireId: number): Promise<Check[]> {
    if (this.ctrl.candidate.country !== Country.Germany) return [];
    const safetyDocumentInfos = await firstValueFrom(this.documents.getSafetyDocumentInfos(hireId));
    return safetyDocumentInfos.length ? [check(SafetyDocumentsStep, { safetyDocumentInfos })] : [];
  }

  private getCriteria(job: CandidateJobDetails): Check[] {
    const shiftInfo = getShiftInfo(job, this.ctrl.candidate.country);
    const { shifts } = shiftsTabOf(job, () => true, false);
    const furtherDays = shifts.filter(({ id }) => id !== shiftInfo?.id);
    return [
      ...(shiftInfo ? [check(JobOverviewStep, { shiftInfo, furtherDays })] : []),
      check(JobCriteriaStep, { policy: 'cancellation' }),
      check(JobCriteriaStep, { policy: 'noshow' }),
    ];
  }
}
