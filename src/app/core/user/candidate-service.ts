import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, tap, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCard } from '#api/core/models/accounts';
import type { ApiSuccess } from '#api/core/models/shared';
import type {
  ApiCandidateLanguage,
  ApiCandidateProgrammingLanguage,
  ApiCandidateSoftware,
} from '#api/core/models/skills';
import { AppEvent } from '../common/app/app-event';
import { isSupportedFullLanguage } from '../common/places/languages';
import { CandidateRequests } from '../common/wire/requests/candidate-requests';
import type { ServerRecord } from '../models/base-model';
import { BrxService } from '../transport/brx-service';
import { Once } from '../transport/once';
import type { RpcAnswer } from '../transport/rpc-answer';
import { CandidateLocationService, type CandidateLocation } from './candidate-location-service';

interface ExperiencedCandidate {
  readonly id: number;
  readonly experience?: string;
  readonly relevantsalesexperience?: number;
  readonly relevanthairbeautyexperience?: number;
  readonly relevantentertainmentexperience?: number;
}

/** What the logged-in candidate reads and changes of their own. */
@Injectable({ providedIn: 'root' })
export class CandidateService extends BrxService {
  private readonly candidatesApi = inject(CandidatesCoreApi);
  private readonly locationService = inject(CandidateLocationService);
  private readonly once = inject(Once);

  getCandidate(): Promise<RpcAnswer<{ candidate: ServerRecord }>> {
    return this.post('candidate', CandidateRequests.Get);
  }

  saveCandidateFields = (candidate: object) => this.ask(CandidateRequests.Updatefields, { candidate });
  saveIdCardInfo = (info: object) => this.ask(CandidateRequests.Saveidcard, info);
  getMedForm = () => this.ask(CandidateRequests.Getextradata, { type: 'M' });
  updateMedForm = (data: unknown) => this.ask(CandidateRequests.Saveextradata, { type: 'M', data });
  updatePreferredLanguage = (language: string) => this.ask(CandidateRequests.Updatepreferredlanguage, { language });
  getCandidateLinks = () => this.ask(CandidateRequests.Getcandidatelinks);
  updatePrefsJobs = (preferences: unknown) => this.ask(CandidateRequests.Updateprefsjobs, { preferences });
  getAvailabilities = (from: unknown, to: unknown) => this.ask(CandidateRequests.GetAvailabilities, { from, to });
  deleteAvailabilities = (ids: readonly number[]) => this.ask(CandidateRequests.DeleteAvailabilities, { ids });
  deleteLocation = (locationId: number) => this.ask(CandidateRequests.Deletelocation, { locationId });
  forgetAboutMe = (reasons: object) => this.ask(CandidateRequests.Forgetaboutme, reasons);
  hasCurrentMonthOrFutureJobs = () => this.ask(CandidateRequests.Hascurrentmonthorfuturejobs);
  updateAboutText = (text: string) => this.ask(CandidateRequests.Updateabouttext, { text });
  getProfile = () => this.ask(CandidateRequests.Getprofile);
  getMyReviews = () => this.ask(CandidateRequests.Getmyreviews);
  getSchoolDayWorkReasons = () => this.ask(CandidateRequests.Schooldayworkreasons);
  getTaxbreakInfoByDates = (dates: readonly unknown[]) => this.ask(CandidateRequests.GetTaxbreakByDates, { dates });
  updateToFlexibleContract = () => this.ask(CandidateRequests.RequestFlexibleContract);
  doUpdateContractType = (contract: unknown) => this.ask(CandidateRequests.ContractType, { contract });
  getCustomerDetails = (customerIds: readonly number[]) =>
    this.ask(CandidateRequests.CustomersDetails, { customerIds });
  updateIsBrellixOnlyEmployer = (answer: object) => this.ask(CandidateRequests.UpdateIsBrellixOnlyEmployer, answer);

  updateAvailabilities = (availabilities: readonly unknown[]) =>
    this.ask(CandidateRequests.UpdateAvailabilities, { availabilities });

  /** A link to invite others with, made for the code, the kind of link and the place it is opened from. */
  makeLink = (referral: string, type: string, origin: string) =>
    this.ask(CandidateRequests.Makelink, { referral, type, origin });

  updateLocation(location: CandidateLocation): Observable<unknown> {
    return this.locationService.saveLocation(location);
  }

  updateAppLanguage(id: number, language: string): Observable<unknown> {
    return this.candidatesApi
      .candidatesSettingsUpdateLanguage({ id, updateCandidateLanguageRequest: { language } })
      .pipe(tap(() => this.events.publish(AppEvent.languageChange)));
  }

  updateMobilePhoneNumber(id: number, countryPhone: string, phoneNumber: string, code: string): Observable<ApiSuccess> {
    return this.candidatesApi.candidatesPhoneCheckPhoneVerificationForUser({
      id,
      candidatesPhoneCheckPhoneVerificationForUserRequest: { code, countryPhone, phoneNumber },
    });
  }

  requestSmsVerificationCodeUnitrail(
    id: number,
    countryPhone: string,
    phoneNumber: string,
    challenge: string,
  ): Observable<ApiSuccess> {
    return this.candidatesApi.candidatesPhoneStartPhoneVerificationForUser({
      id,
      candidatesPhoneStartPhoneVerificationForUserRequest: { countryPhone, phoneNumber, challenge },
    });
  }

  createCandidateReview(id: number, traitIds: readonly number[], candidateReviewId: number): Promise<unknown> {
    return this.once.create({
      content: ['qualities', id, candidateReviewId],
      details: traitIds,
      send: () =>
        this.candidatesApi.candidatesQualityCreateCandidateReview({
          id,
          candidatesQualityCreateCandidateReviewRequest: { traitIds, candidateReviewId },
        }),
      find: async () => {
        // "R" are the reviews by customers.
        const all$ = this.candidatesApi.candidatesQualityFindCandidateQualitiesByType({ id, type: 'R' });
        const own = this.authenticationService.getUserId();
        return (await firstValueFrom(all$)).filter(({ createdById }) => createdById === own);
      },
    });
  }

  updateCandidateExperience(candidate: ExperiencedCandidate): Observable<unknown> {
    return this.candidatesApi.candidatesExperienceUpdateExperience({
      id: candidate.id,
      candidatesExperienceUpdateExperienceRequest: {
        experience: candidate.experience ?? '',
        relevantSalesExperience: candidate.relevantsalesexperience ?? 0,
        relevantHairBeautyExperience: candidate.relevanthairbeautyexperience ?? 0,
        relevantEntertainmentExperience: candidate.relevantentertainmentexperience ?? 0,
      },
    });
  }

  getBasicCandidateInformationCard(id: number): Observable<ApiCard> {
    return this.candidatesApi.candidatesGetCandidateCard({ id });
  }

  updateCandidateAboutPicture(id: number, profilePicture: Blob): Observable<unknown> {
    return this.candidatesApi.candidatesUpdateUpdateAboutPicture({ id, profilePicture, body: '{}' });
  }

  updateCandidateLanguages(id: number, candidateLanguage: readonly ApiCandidateLanguage[]): Observable<unknown> {
    return this.candidatesApi.candidatesLanguagesSetLanguages({ id, candidateLanguage });
  }

  getCandidatesCards(ids: readonly number[]): Observable<ApiCard[]> {
    return this.candidatesApi.candidatesListCandidateCards({ requestBody: ids });
  }

  getCandidatesPictUrls(ids: readonly number[]): Observable<Map<number, ApiCard['pictureUrl']>> {
    return this.getCandidatesCards(ids).pipe(map((cards) => new Map(cards.map((card) => [card.id, card.pictureUrl]))));
  }

  getCandidateSoftware(id: number): Observable<ApiCandidateSoftware[]> {
    return this.candidatesApi.candidatesSoftwareGetCandidateSoftware({ id });
  }

  updateCandidateSoftware(id: number, software: readonly ApiCandidateSoftware[]): Observable<unknown> {
    return this.candidatesApi.candidatesSoftwareUpdateCandidateSoftware({
      id,
      candidatesSoftwareGetCandidateSoftware200ResponseInner: software,
    });
  }

  getCandidateProgrammingLanguages(candidateid: number): Observable<ApiCandidateProgrammingLanguage[]> {
    return this.candidatesApi.candidatesProgrammingLanguageGetCandidateProgrammingLanguages({ candidateid });
  }

  updateCandidateProgrammingLanguages(
    candidateid: number,
    candidateProgrammingLanguage: readonly ApiCandidateProgrammingLanguage[],
  ): Observable<unknown> {
    return this.candidatesApi.candidatesProgrammingLanguageUpdateCandidateProgrammingLanguages({
      candidateid,
      candidateProgrammingLanguage,
    });
  }

  startLinkIdentityCandidateUnitrailByEmail(email: string): Observable<ApiSuccess> {
    const language = this.brxApp.getTranslationLanguage();
    return this.candidatesApi.candidatesRegistrationStartIdentityByEmail({
      startCandidateIdentityLinkByEmailRequest: { email, language },
    });
  }

  linkIdentityCandidateUnitrailByEmail(email: string, code: string, language?: string): Observable<ApiSuccess> {
    return this.candidatesApi.candidatesRegistrationLinkIdentityByEmail({
      linkCandidateIdentityByEmailRequest: {
        code,
        email,
        ...(isSupportedFullLanguage(language) && { language }),
      },
    });
  }

  shareDataWithOtherBrands = () => this.candidatesApi.candidatesRegistrationLinkToSharedProfile();
  doNotShareDataWithOtherBrands = () => this.candidatesApi.candidatesRegistrationSetupNewProfile();
  checkOptionsSendUnitrailResetPassword = () =>
    this.candidatesApi.candidatesPasswordGetCandidatePasswordOptions(this.self());
  sendUnitrailResetPassword = () => this.candidatesApi.candidatesPasswordResetCandidatePassword(this.self());
  acceptTermsAndConditionsUnitrail = () => this.candidatesApi.candidatesTermsSetTermsAndConditionsApproved(this.self());

  private self() {
    return { id: this.authenticationService.getUserId() };
  }

  private ask(request: CandidateRequests, payload: object = {}): Promise<RpcAnswer> {
    return this.post('candidate', request, payload);
  }
}
