import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, forkJoin } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { isEeaCountry } from '#core/common/identity/identity-documents';
import { quietly } from '#core/errors/quietly';
import { BasePage } from '#core/pages/base-page';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { SharedCountriesService } from '#domain/country/shared-countries-service';
import { ResidencePermitDEService } from '#domain/documents/residence-permit-de-service';
import { ResidencePermitService } from '#domain/documents/residence-permit-service';
import { WorkPermitDEService } from '#domain/documents/work-permit-de-service';
import { WorkPermitService } from '#domain/documents/work-permit-service';
import { CandidateProfileSection, missingGroupsInSection, type PageFlags } from '#domain/profile/missing-flags';
import { studies } from '#domain/profile/statute-answers';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { MenuRows } from '#shared/account/menu-rows';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { legalMenu } from './legal-menu';

/** What the law wants to know of a candidate, and where something is missing. */
@Component({
  selector: 'brx-account-legal-information',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.legalinformation' | translate">
      <brx-menu-rows [entries]="entries()" [missing]="missingLegalInfoGroup()" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class AccountLegalInformationPage extends BasePage {
  readonly screenName = 'Account-legal-information';
  override readonly route = CandidateRoutes.legalinformation;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly profileService = inject(SharedCandidateProfileService);
  private readonly countriesService = inject(SharedCountriesService);
  private readonly workPermitService = inject(WorkPermitService);
  private readonly workPermitDEService = inject(WorkPermitDEService);
  private readonly residencePermitService = inject(ResidencePermitService);
  private readonly residencePermitDEService = inject(ResidencePermitDEService);

  readonly mustDisplayPermits = signal(false);
  readonly missingLegalInfoGroup = signal<PageFlags>({});
  readonly showEducation = signal(this.shouldDisplayRegistrationEducationMenu());
  protected readonly entries = computed(() =>
    legalMenu({
      country: this.activeUser.country,
      showEducation: this.showEducation(),
      showPermits: this.mustDisplayPermits(),
    }),
  );

  /** The menu works without both: marks and permits join it once they are known. */
  protected override async brxGetData(): Promise<void> {
    // People come back from the screen on which they become students: then the proof of enrolment joins the menu.
    this.showEducation.set(this.shouldDisplayRegistrationEducationMenu());
    const { id, country } = this.activeUser;
    const [status, mustDisplayPermits] = await Promise.all([
      quietly(this.profileService.getProfileStatus(id)),
      quietly(this.needsPermits()),
    ]);
    if (status)
      this.missingLegalInfoGroup.set(missingGroupsInSection(status, CandidateProfileSection.legalInfo, country));
    this.mustDisplayPermits.set(mustDisplayPermits ?? false);
  }

  goTo(route: CandidateRoutes): void {
    void this.ctrl.navigationManager.candidate.goTo(route);
  }

  shouldDisplayRegistrationEducationMenu(): boolean {
    const { statute, twentyhoursstudent } = this.ctrl.candidate;
    if (!this.features['candidateeducationdocument']) return false;
    return this.activeUser.country !== Country.Belgium || studies(statute) || twentyhoursstudent === true;
  }

  private async needsPermits(): Promise<boolean> {
    const { id, country } = this.activeUser;
    const isGerman = country === Country.Germany;
    const permits = await firstValueFrom(
      forkJoin([
        (isGerman ? this.workPermitDEService : this.workPermitService).getWorkPermit(id),
        (isGerman ? this.residencePermitDEService : this.residencePermitService).getResidencePermit(id),
      ]),
    );
    if (permits.some(({ isRequired }) => isRequired)) return true;
    if (country !== Country.France) return false;
    const countries = await firstValueFrom(this.countriesService.getCountries());
    const { nationality } = this.ctrl.candidate;
    return !!nationality && !isEeaCountry(countries, nationality);
  }
}
