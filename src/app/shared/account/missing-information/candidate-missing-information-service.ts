import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, type Observable } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { UserDomain } from '#core/common/identity/user-domain';
import {
  profileCompleteCard,
  type ProfileCompleteCard,
  type WorkingProfileStatus,
} from '#domain/profile/profile-completeness';
import {
  candidateProfileSections,
  candidateProfileSectionsSocialSecurity,
  MissingItemStatus,
  vacancyRequirementSections,
} from '#domain/profile/profile-sections';
import type { MissingInformationItem } from './missing-information-base-page';
import { MissingInformationServiceBase } from './missing-information-service-base';

/** Something that an offer asks for and the candidate lacks, in the server's words. */
export interface MissingRequirement {
  readonly code: string;
  readonly message?: string | null;
}

/** The offer that the candidate could not take: it can tell again what it asks for. */
export interface BlockedOffer {
  readonly type: string;
  getMissingRequirements(
    candidateId: number,
    offerId: number,
    isVacancyAsOffer: boolean,
    isContract: boolean,
  ): Observable<readonly MissingRequirement[]>;
}

type Referer = 'home' | 'vacancy';

/** All candidate screens share it: some fill it, some take off what has been put right. */
@Injectable({ providedIn: 'root' })
export class CandidateMissingInformationService extends MissingInformationServiceBase {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly navigationManager = inject(NavigationManager);
  private readonly status = new BehaviorSubject<WorkingProfileStatus | null>(null);
  readonly workingStatute$ = this.status.asObservable();

  /** Where the candidate came from, and the offer that sent them here. */
  initialReferer?: Referer;
  jobDetailsStrategy?: BlockedOffer;
  inviteId?: number;
  isVacancyAsOffer = false;

  mapWorkingStatuteToMissingItems(status: WorkingProfileStatus): MissingInformationItem[] {
    return this.toItems(status, this.sections);
  }

  /** Says how much is missing, and leads there. None while the profile is complete. */
  cardFor(status: WorkingProfileStatus | undefined): ProfileCompleteCard | undefined {
    if (!status) return undefined;
    const card = profileCompleteCard(status, this.sections, UserDomain.candidate, () => {
      this.setWorkingStatute(status);
      this.redirectToMissingInformationPage('home');
    });
    return card.state ? card : undefined;
  }

  /** The French prove their social security, too. */
  private get sections() {
    const isFrench = this.activeUser.country === Country.France;
    return isFrench ? candidateProfileSectionsSocialSecurity : candidateProfileSections;
  }

  mapVacancyRequirementsToMissingItems(requirements: readonly MissingRequirement[] = []): MissingInformationItem[] {
    return Object.entries(vacancyRequirementSections).flatMap(([route, { items }]) => {
      const requirement = requirements.find(({ code }) => items.some((item) => item === code));
      if (!requirement) return [];
      return {
        label: `tk.misp.vaca.requirement.${requirement.code}`,
        statute: 'interim',
        route,
        status: MissingItemStatus.todo,
        description: requirement.message ?? '',
        showFreelanceSubtext: false,
        showInterimSubtext: false,
      };
    });
  }

  setWorkingStatute(status: WorkingProfileStatus, requirements?: readonly MissingRequirement[]): void {
    this.status.next(status);
    this.setMissingItems([
      ...this.mapWorkingStatuteToMissingItems(status),
      ...this.mapVacancyRequirementsToMissingItems(requirements),
    ]);
  }

  setJobDetailsInformation(strategy: BlockedOffer, inviteId: number, isVacancyAsOffer = false): void {
    this.jobDetailsStrategy = strategy;
    this.inviteId = inviteId;
    this.isVacancyAsOffer = isVacancyAsOffer;
  }

  /** Who comes from the home asks about the profile, whatever an offer asked for before. */
  redirectToMissingInformationPage(referer: Referer): void {
    if (referer === 'home') {
      this.jobDetailsStrategy = this.inviteId = undefined;
      this.isVacancyAsOffer = false;
    }
    this.initialReferer = referer;
    void this.navigationManager.candidate.goToMissingInformation();
  }
}
