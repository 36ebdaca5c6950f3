import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { quietly } from '#core/errors/quietly';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import {
  bsnDeclarationProviders,
  CandidateBsnDeclarationService,
} from '#domain/documents/candidate-bsn-declaration-service';
import { candidatePageFlags, CandidateProfileSection, type PageFlags } from '#domain/profile/missing-flags';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { MenuRows } from '#shared/account/menu-rows';
import { Formats } from '#shared/formats/formats';
import { PhoneFormatPipe } from '#shared/formats/phone-format-pipe';
import { DeepLinkSdk } from '#shared/frame/links/deep-link-sdk';
import { ScreenFrame } from '#shared/frame/screen-frame';
import {
  bsnDeclarationEntry,
  identityEntry,
  otherEntries,
  type PersonalInfoEntry,
  socialSecurityEntry,
} from './personal-info-menu';

/** What we know of a candidate as a person, and where something is missing. */
@Component({
  selector: 'brx-candidate-personal-info',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  providers: bsnDeclarationProviders,
  template: `
    <brx-screen [page]="this" [heading]="'personalinfo.title' | translate">
      <brx-menu-rows [entries]="entries()" [missing]="missing()" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CandidatePersonalInfoPage extends CandidateBasePage {
  readonly screenName = 'Account-personal-info';
  override readonly route = CandidateRoutes.personalinfo;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly bsnService = inject(CandidateBsnDeclarationService);
  private readonly profileService = inject(SharedCandidateProfileService);
  private readonly deepLinkSdk = inject(DeepLinkSdk);
  private readonly formats = inject(Formats);

  /** The server says who needs one. Until it has, all who work in the Netherlands do. */
  readonly isBsnRequired = signal(this.activeUser.country === Country.Netherlands);
  readonly showSocialSecurity = this.activeUser.country === Country.France;
  readonly missing = signal<PageFlags>({});
  private readonly facts = signal<Readonly<Record<string, string | undefined>>>({});
  protected readonly entries = computed(() =>
    [
      identityEntry,
      ...(this.showSocialSecurity ? [socialSecurityEntry] : []),
      ...(this.isBsnRequired() ? [bsnDeclarationEntry] : []),
      ...otherEntries,
    ].map((entry): PersonalInfoEntry => ({ ...entry, fact: this.facts()[entry.key] })),
  );

  /** The menu works without all of it: what is known of the person is there already. */
  protected override async brxGetData(): Promise<void> {
    this.facts.set(this.tell());
    const { id, country } = this.activeUser;
    const [status, bsn] = await Promise.all([
      quietly(this.profileService.getProfileStatus(id)),
      quietly(firstValueFrom(this.bsnService.getBsnSettings(id))),
      quietly(this.ctrl.getCandidate()),
    ]);
    if (status) this.missing.set(candidatePageFlags(status, CandidateProfileSection.personalInfo, country));
    if (bsn) this.isBsnRequired.set(bsn.isBsnDeclarationRequired);
    this.facts.set(this.tell());
  }

  goTo(route: CandidateRoutes): void {
    void this.ctrl.navigationManager.candidate.goTo(route);
    const { key } = this.entries().find((entry) => entry.route === route)!;
    void quietly(this.deepLinkSdk.sendEvent('candidate_personal_info_navigation', { subPage: key }));
  }

  private tell() {
    const { nationality, nationalnr, country, firstname, lastname, email, officiallocation, abouttext } =
      this.candidate;
    const { phone, countryphone } = this.candidate;
    const { street, nr, bus, zip, city } = officiallocation;
    return {
      identity: nationality ? this.formats.country(nationality) : this._('setting.identity.empty'),
      'social-security': nationalnr ? this._('tk.account.social-security.filled.label') : undefined,
      'bsn-declaration': this.formats.country(country),
      name: [firstname, lastname].filter(Boolean).join(' '),
      mobile: new PhoneFormatPipe().transform(phone, countryphone || country),
      email,
      address: street
        ? formatAddressOneLine(
            { street, number: nr, bus, zipcode: zip, city },
            this.activeUser.country === Country.France,
          )
        : undefined,
      biography: abouttext || this._('setting.biography.empty'),
    };
  }
}
