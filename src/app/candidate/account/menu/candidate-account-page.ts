import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { joinName } from '#core/common/identity/join-name';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Icon } from '#design-system/icon/icon';
import { IconType } from '#design-system/icon/icon-types';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { candidateSectionFlags } from '#domain/profile/missing-flags';
import type { WorkingProfileStatus } from '#domain/profile/profile-completeness';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { LogOutButton } from '#shared/account/menu/log-out-button';
import { MenuRows } from '#shared/account/menu-rows';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { MissingInfoButtonComponent } from '#shared/account/missing-information/missing-info-button';
import { RoundNumberPipe } from '#shared/formats/number-pipes';
import { LastShown } from '#shared/frame/home/last-shown';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { candidateMenu, invoicesEntry, supportEntry } from './candidate-menu';

/** Who I am here, what is missing for the next job, and the way to all that I can change. */
@Component({
  selector: 'brx-candidate-account',
  imports: [
    Avatar,
    Icon,
    LogOutButton,
    MenuRows,
    MissingInfoButtonComponent,
    RoundNumberPipe,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './candidate-account-page.html',
  styleUrl: '../../../shared/account/menu/account-page.scss',
})
export class CandidateAccountPage extends BasePage {
  readonly screenName = 'candidate-account';
  override readonly route = CandidateRoutes.account;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly missingInformation = inject(CandidateMissingInformationService);
  private readonly profileService = inject(SharedCandidateProfileService);

  readonly candidate = computed(() => this.ctrl.brxApp.candidate);
  /** The home knows it already. */
  private readonly status = inject(LastShown).of<WorkingProfileStatus>(
    'profile of candidate',
    this.candidate()?.id ?? 0,
  );
  readonly missingInfoButtonConfig = computed(() => this.missingInformation.cardFor(this.status()));
  readonly missingItemGroups = computed(() => {
    const status = this.status();
    return status ? candidateSectionFlags(status) : {};
  });

  protected readonly name = computed(() => {
    const { firstname = '', callingname, lastname = '' } = this.candidate() ?? {};
    return joinName((this.features['showcallingname'] && callingname) || firstname, lastname);
  });
  protected readonly pictureBadge = computed(() =>
    this.candidate()?.aboutpicttinyurl === defaultAvatar ? IconType.upload : IconType.none,
  );
  protected readonly routes = CandidateRoutes;
  protected readonly menu = candidateMenu;
  protected readonly work = this.features['freelance'] ? [invoicesEntry] : [];
  protected readonly help = [supportEntry];

  constructor() {
    super();
    this.loaded.set(!!this.candidate());
  }

  protected override async brxGetData(): Promise<void> {
    const [status] = await Promise.all([
      firstValueFrom(this.profileService.getProfileStatus(this.ctrl.candidate.id)),
      this.ctrl.getCandidate(),
    ]);
    this.status.set(status ?? undefined);
  }

  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navManager.candidate.goTo(route);
  }
}
