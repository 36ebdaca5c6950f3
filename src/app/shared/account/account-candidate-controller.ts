import { inject, Injectable } from '@angular/core';
import type { NavigationExtras } from '@angular/router';
import type { Observable } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { hasInvalidDriverLicence } from '#core/common/identity/driver-licences';
import type { Candidate } from '#core/models/candidate';
import { BaseController } from '#core/pages/base-controller';
import type { BasePage } from '#core/pages/base-page';
import type { CandidateLocation } from '#core/user/candidate-location-service';
import { CandidateService } from '#core/user/candidate-service';
import { EducationDocumentService } from '#domain/account/education-document-service';
import { GoodConductService } from '#domain/account/good-conduct-service';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import type { IdCardType } from '#domain/master-data/master-data-lists';
import type { CandidateAccountController } from '../frame/pages/candidate-base-page';
import { CandidateMissingInformationService } from './missing-information/candidate-missing-information-service';

/** Complete, incomplete, nothing given, and unknown. */
type ValidationStatus = 'V' | 'I' | 'O' | 'X';

interface AdditionalInformation {
  educationInfo: { expiresAt?: string; file: { url?: string } };
  goodConductInfo: { expiresAt?: string; url?: string };
}

/** What the screens of the candidate's account share; other screens open its sections through it. */
@Injectable({ providedIn: 'root' })
export class AccountCandidateController extends BaseController implements CandidateAccountController {
  override readonly candidateService = inject(CandidateService);
  readonly goodConductService = inject(GoodConductService);
  readonly educationService = inject(EducationDocumentService);
  readonly masterDataController = inject(MasterDataController);
  private readonly missingInformation = inject(CandidateMissingInformationService);

  /** As last read. */
  readonly additionalInformation: AdditionalInformation = { educationInfo: { file: {} }, goodConductInfo: {} };
  idCardTypes?: readonly IdCardType[];

  /** What the profile lacked is no longer asked for. */
  override saved(page: BasePage, text?: string): unknown {
    this.missingInformation.setMissingItemDone(page.route);
    return super.saved(page, text);
  }

  openSettings(section = 'personal-info', page = 'main', extras: NavigationExtras = {}): Promise<boolean> {
    return this.navigate(['candidate/account', section, page].filter(Boolean), extras);
  }

  openAccount(): Promise<boolean> {
    return this.navigationManager.candidate.goTo(CandidateRoutes.account);
  }

  openRadiusLocationDetails({ id }: { readonly id: number }): Promise<boolean> {
    return this.navigate([CandidateRoutes.radius, String(id)]);
  }

  async getLicenceTypes(): Promise<readonly IdCardType[]> {
    const types = await this.masterDataController.getIdcardtypes();
    if (types.length) this.idCardTypes = types;
    return types;
  }

  updatePrefsJobs(preferences: unknown) {
    return this.candidateService.updatePrefsJobs(preferences);
  }

  updateIsBrellixOnlyEmployer(answer: object) {
    return this.candidateService.updateIsBrellixOnlyEmployer(answer);
  }

  updateLocation(location: CandidateLocation): Observable<unknown> {
    return this.candidateService.updateLocation(location);
  }

  async deleteLocation(locationId: number): Promise<void> {
    await this.candidateService.deleteLocation(locationId);
  }

  async getAdditionalCandidateInformation(): Promise<AdditionalInformation> {
    const { id } = this.candidate;
    const [{ result: education }, { result: goodConduct }] = await Promise.all([
      this.educationService.get(id),
      this.goodConductService.get(id),
    ]);
    return Object.assign(this.additionalInformation, {
      educationInfo: { expiresAt: education?.expiresAt ?? undefined, file: { url: education?.file.url } },
      goodConductInfo: { expiresAt: goodConduct?.expiresAt, url: goodConduct?.url },
    });
  }

  updateCandidateAboutPicture(file: Blob): Observable<unknown> {
    return this.candidateService.updateCandidateAboutPicture(this.candidate.id, file);
  }

  trackShareReviewLink(): void {
    this.trackEvent('shareReviewLink');
  }

  checkValidation(section: string, candidate: Candidate): ValidationStatus {
    if (!candidate.languages) return 'X';
    if (section === 'goodconduct') return this.additionalInformation.goodConductInfo.url ? 'V' : 'I';
    if (section !== 'driverslicence') throw new Error(`This should never happen, ${JSON.stringify(section)}`);
    const licences = candidate.fulllicences.map((licence) => ({ ...licence, selected: true }));
    if (!licences.length) return 'O';
    return hasInvalidDriverLicence(licences) ? 'I' : 'V';
  }
}
