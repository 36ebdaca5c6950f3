import { inject, Injectable } from '@angular/core';
import { firstValueFrom, of } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { faultOf } from '#core/common/identity/driver-licences';
import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { quietly } from '#core/errors/quietly';
import type { Question } from '#core/navigation/brx-alert-service';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { Refusal, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CandidateService } from '#core/user/candidate-service';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import type { CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import type { Occupancy } from '#domain/profile/occupancies';
import { SharedCandidateDriverLicencesService } from '#domain/profile/shared-candidate-driver-licences-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { Formats } from '#shared/formats/formats';
import { Questions } from '../questions';
import type { Next } from './next';
import type { OpenedJob } from './opened-job';
import type { JobDetailsType } from './strategies/job-details-strategy';
import { datesOf } from './strategies/job-kind';

const withRequirements: readonly JobDetailsType[] = [
  'autobackupContract',
  'fixedVacancy',
  'fixedContract',
  'FixedFreelanceVacancy',
  'FixedFreelanceContract',
];
const contracts: readonly JobDetailsType[] = ['fixedContract', 'FixedFreelanceContract'];
const stay: Next = () => undefined;
/** The acceptance itself asks for these. Only whoever stands in for somebody isn't asked for shoes. */
const askedLater = ['SafetyShoes', 'SignedInfoDocument', 'SchooldayWorkReason'];

/** What has to be in order before a candidate answers yes to a job. */
@Injectable({ providedIn: 'root' })
export class AnswerChecks {
  private readonly account = inject(AccountCandidateController);
  private readonly brxApp = inject(BrxApp);
  private readonly candidateService = inject(CandidateService);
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
      const goes = await this.questions.isSure({
        message: 'jobdetail.ocrrequiredtoapply',
        no: 'jobdetail.alert.dismiss',
        yes: 'jobdetail.ocrrequiredtoapply.action',
      });
      return goes
        ? () => this.account.openSettings('personal-info', 'identity', { queryParams: { requireOcr: true } })
        : stay;
    }
    // The platform may have approved the profile since the record was read.
    if (this.isBeingChecked()) await quietly(this.account.getCandidate());
    if (this.isBeingChecked()) {
      await this.questions.explain('jobdetail.profileReadyAndAwaitsVerification');
      return stay;
    }
    return this.validateDriversLicence(opened);
  }

  private isBeingChecked(): boolean {
    const { candidate } = this.brxApp;
    return !!candidate?.profilecomplete && !candidate.ready;
  }

  /** Whether the candidate has said that one of these days doesn't suit. */
  async isAway(shifts: readonly CandidateJobShift[]): Promise<boolean> {
    const dates = datesOf(shifts);
    if (!dates.length) return false;
    const [from, to] = [dates[0], dates.at(-1)!].map(parseApiDate);
    const answer = await this.candidateService.getAvailabilities(from, to);
    const { occupancies } = succeed(answer as RpcAnswer<{ occupancies: readonly Occupancy[] }>);
    return occupancies.some(
      ({ at, type }) => type === AvailabilityState.unavailable && dates.includes(dateTimeToDateString(at)),
    );
  }

  private async findMissingInformation(
    { strategy, id }: OpenedJob,
    isVacancyAsOffer: boolean,
  ): Promise<Next | undefined> {
    const candidateId = this.brxApp.candidate!.id;
    const asked = withRequirements.includes(strategy.type)
      ? strategy.getMissingRequirements(candidateId, id, isVacancyAsOffer, contracts.includes(strategy.type))
      : of([]);
    const [status, all] = await Promise.all([
      firstValueFrom(this.profiles.getProfileStatus(candidateId)),
      firstValueFrom(asked),
    ]);
    if (!status) return undefined;
    const service = this.missingInformation;
    const isStandIn = strategy.type === 'autobackupContract';
    const requirements = all.filter(({ code }) => !askedLater.includes(code) || (isStandIn && code === 'SafetyShoes'));
    // No page settles it: all that helps is what the server says.
    const unsettled = requirements.find((one) => !service.mapVacancyRequirementsToMissingItems([one]).length);
    if (unsettled) throw new Refusal([{ message: unsettled.message || 'jobdetail.requirementmissing' }]);
    // What only the other kind of work lacks doesn't matter here.
    const own = strategy.contractType === 'Interim' ? status.interim : status.freelance;
    const isIncomplete = !!own && !!service.mapWorkingStatuteToMissingItems({ interim: own }).length;
    if (!isIncomplete && !requirements.length) return undefined;
    return () => {
      service.setWorkingStatute(status, requirements);
      service.setJobDetailsInformation(strategy, id, isVacancyAsOffer);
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
    const fault = faultOf(candidate.fulllicences.filter(({ licence }) => required.includes(Number(licence))));
    if (!fault) return undefined;
    const key = `profilenotcomplete.driverslicense.${fault}`;
    return this.toLicences({ header: `${key}.header`, message: `${key}.message` });
  }

  private async toLicences(wording: Omit<Question, 'no' | 'yes'>): Promise<Next> {
    const goes = await this.questions.isSure({
      ...wording,
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.driverlicencemessage.action',
    });
    return goes ? () => this.navManager.candidate.goTo(CandidateRoutes.driversLicenceV2) : stay;
  }
}
