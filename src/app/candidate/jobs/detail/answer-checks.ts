import { inject, Injectable } from '@angular/core';
import { firstValueFrom, of } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { hasExpiredLicence, hasInvalidDriverLicence } from '#core/common/identity/driver-licences';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { SharedCandidateDriverLicencesService } from '#domain/profile/shared-candidate-driver-licences-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { Formats } from '#shared/formats/formats';
import { Questions, type Wording } from '../questions';
import type { Next } from './next';
import type { OpenedJob } from './opened-job';
import type { JobDetailsType } from './strategies/job-details-strategy';

const withRequirements: readonly JobDetailsType[] = [
  'autobackupContract',
  'fixedVacancy',
  'fixedContract',
  'FixedFreelanceVacancy',
  'FixedFreelanceContract',
];
const contracts: readonly JobDetailsType[] = ['fixedContract', 'FixedFreelanceContract'];
const stay: Next = () => undefined;

/** What has to be in order before a candidate answers yes to a job. */
@Injectable({ providedIn: 'root' })
export class AnswerChecks {
  private readonly account = inject(AccountCandidateController);
  private readonly brxApp = inject(BrxApp);
  private readonly formats = inject(Formats);
  private readonly licences = inject(SharedCandidateDriverLicencesService);
  private readonly masterData = inject(MasterDataController);
  private readonly missingInformation = inject(CandidateMissingInformationService);
  private readonly navManager = inject(NavigationManager);
  private readonly profiles = inject(SharedCandidateProfileService);
  private readonly questions = inject(Questions);

  /** The first thing in the way, which leads to where it is put right. Nothing when all is in order. */
  async findObstacle(opened: OpenedJob, isVacancyAsOffer = false): Promise<Next | undefined> {
    const missing = await this.findMissingInformation(opened, isVacancyAsOffer);
    if (missing) return missing;
    const { candidate } = this.brxApp;
    if (candidate?.requiresOCRToApply) {
      const goes = await this.questions.isSure({ message: 'jobdetail.ocrrequiredtoapply' });
      return goes
        ? () => this.account.openSettings('personal-info', 'identity', { state: { requireOcr: true } })
        : stay;
    }
    if (candidate?.profilecomplete && !candidate.ready) {
      await this.questions.explain('jobdetail.profileReadyAndAwaitsVerification');
      return stay;
    }
    return this.validateDriversLicence(opened);
  }

  private async findMissingInformation(
    { strategy, id, invitedId, contractType, isFreelanceVacancy }: OpenedJob,
    isVacancyAsOffer: boolean,
  ): Promise<Next | undefined> {
    const candidateId = this.brxApp.candidate!.id;
    const offerId = isFreelanceVacancy ? invitedId! : id;
    const asked = withRequirements.includes(strategy.type)
      ? strategy.getMissingRequirements(candidateId, offerId, isVacancyAsOffer, contracts.includes(strategy.type))
      : of([]);
    const [status, requirements] = await Promise.all([
      firstValueFrom(this.profiles.getProfileStatus(candidateId)),
      firstValueFrom(asked),
    ]);
    if (!status) return undefined;
    const service = this.missingInformation;
    const statute = contractType === 'Interim' ? 'interim' : 'freelance';
    const isIncomplete = service.mapWorkingStatuteToMissingItems(status).some((item) => item.statute === statute);
    if (!isIncomplete && !requirements.length) return undefined;
    return () => {
      service.setWorkingStatute(status, requirements);
      service.setJobDetailsInformation(strategy, offerId, isVacancyAsOffer);
      service.redirectToMissingInformationPage('vacancy');
    };
  }

  /** One of the licences that the job asks for is enough. */
  private async validateDriversLicence({ strategy }: OpenedJob): Promise<Next | undefined> {
    const { requiredDriversLicences: required = [], status } = strategy.jobDetails()!;
    if (!required.length) return undefined;
    const candidate = this.brxApp.candidate!;
    const held = await firstValueFrom(this.licences.getCandidateDriverLicenceIds(candidate.id));
    if (!required.some((id) => held.includes(id))) {
      const all = await this.masterData.getLicenses();
      const names = all.filter(({ id }) => required.includes(Number(id))).map(({ name }) => name);
      return this.toLicences({
        header: 'jobdetail.driverlicencemessage.header',
        message: `jobdetail.driverlicencemessage.${status ? 'acceptoffer' : 'application'}`,
        params: { licensetypes: this.formats.names(names) },
      });
    }
    const own = candidate.fulllicences
      .filter(({ licence }) => required.includes(Number(licence)))
      .map((licence) => ({ ...licence, selected: true }));
    const fault = hasExpiredLicence(own) ? 'expired' : hasInvalidDriverLicence(own) ? 'missinginfo' : undefined;
    if (!fault) return undefined;
    const key = `profilenotcomplete.driverslicense.${fault}`;
    return this.toLicences({ header: `${key}.header`, message: `${key}.message` });
  }

  private async toLicences(wording: Wording): Promise<Next> {
    const goes = await this.questions.isSure({
      ...wording,
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.driverlicencemessage.action',
    });
    return goes ? () => this.navManager.candidate.goTo(CandidateRoutes.driversLicenceV2) : stay;
  }
}
