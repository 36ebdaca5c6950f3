import { Component, computed, inject, signal, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { HttpStatus } from '#core/common/wire/http-status';
import { quietly } from '#core/errors/quietly';
import type { CandidateRecord } from '#core/models/candidate-record';
import { action } from '#core/pages/action';
import { removal } from '#core/pages/removal';
import { OAuthScope } from '#core/session/oauth-scope';
import { sendOrFind } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import { CandidateLinkService, type FollowedCustomerItem } from '#domain/links/candidate-link-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { Facts } from '#shared/formats/facts';
import { PlacePipe } from '#shared/formats/number-pipes';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

type JobPreference = NonNullable<CandidateRecord['custexclusivenoti']>;

/** From which companies the candidate wants to hear, and whether the platform is the only employer. */
@Component({
  selector: 'brx-preferences-employers',
  imports: [Avatar, Button, Facts, FormRadioGroupComponent, Icon, PlacePipe, Row, ScreenFrame, TranslatePipe],
  templateUrl: './preferences-employers-page.html',
})
export class PreferencesEmployersPage extends CandidateBasePage {
  readonly screenName = 'Settings-employers';
  override readonly route = CandidateRoutes.employers;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly linkService = inject(CandidateLinkService);

  readonly followedCustomers = signal<readonly FollowedCustomerItem[]>([]);
  protected readonly unfollowing = removal();
  protected readonly shownCustomers = computed(() =>
    this.followedCustomers().filter(({ id }) => !this.unfollowing.gone().includes(id)),
  );
  protected readonly saving = action();

  private readonly storedPreference = signal(this.candidate.custexclusivenoti);
  protected readonly preference = signal(this.storedPreference());
  private readonly isLinked = signal(!!this.candidate.hascustomerlink);
  /** Whether a company counts on the candidate, or is followed: the last one may just be on its way out. */
  private readonly hasCompany = computed(
    () => this.isLinked() && (!this.followedCustomers().length || !!this.shownCustomers().length),
  );
  protected readonly preferences = computed((): RadioGroupConfig<JobPreference> => ({
    name: 'custexclusivenotigroup',
    value: untracked(this.preference),
    options: [
      { value: 'F', label: this._('settings.onlyjobsfromfavs'), disabled: !this.hasCompany() },
      ...(this.features['followcustomer']
        ? [{ value: 'L' as const, label: this._('settings.favoriteorfollowcust') }]
        : []),
      { value: 'A', label: this._('settings.allcustnoti') },
    ],
  }));

  /** Only German law asks. */
  protected readonly asksOnlyEmployer = this.candidate.country === Country.Germany;
  private readonly storedOnlyEmployer = signal(this.candidate.isBrellixOnlyEmployer);
  protected readonly isOnlyEmployer = signal(this.storedOnlyEmployer());
  protected readonly onlyEmployerQuestion: RadioGroupConfig<boolean> = {
    name: 'brellixYourOnlyEmployerInfo',
    value: this.isOnlyEmployer(),
    options: [
      { value: true, label: this._('tk.yes') },
      { value: false, label: this._('tk.no') },
    ],
  };

  private readonly hasPreferenceChanged = computed(
    () => this.preference() !== this.storedPreference() && (this.preference() !== 'F' || this.hasCompany()),
  );
  readonly hasBrellixYourEmployerChanged = computed(
    () => this.asksOnlyEmployer && this.isOnlyEmployer() !== this.storedOnlyEmployer(),
  );
  readonly hasChanged = computed(() => this.hasPreferenceChanged() || this.hasBrellixYourEmployerChanged());

  protected override brxGetData(): Promise<void> {
    return this.getFollowedCustomers();
  }

  private async getFollowedCustomers(): Promise<void> {
    this.followedCustomers.set(succeed(await this.linkService.getFollowedCustomers()).results);
  }

  private async findUnfollowed(company: number) {
    const { results } = succeed(await this.linkService.getFollowedCustomers());
    return results.every(({ id }) => id !== company) && { status: HttpStatus.OK };
  }

  protected unfollow({ id, commercialName: name }: FollowedCustomerItem): Promise<void> {
    return this.unfollowing.run(
      id,
      this.ctrl.translateService.translate('followcustomer.unfollowing.name', { name }),
      async () => {
        const send = () => this.linkService.unfollowCustomer(id);
        succeed(await sendOrFind(send, () => this.findUnfollowed(id)));
        await quietly(this.ctrl.getCandidate());
        this.isLinked.set(!!this.candidate.hascustomerlink);
      },
      () => this.followedCustomers.update((customers) => customers.filter((one) => one.id !== id)),
    );
  }

  protected updateSettings(): Promise<void> {
    const text = this.hasBrellixYourEmployerChanged() ? 'settings.brellixonlyemployer.emailsent' : undefined;
    return this.saving.run(
      async () => {
        try {
          return await this.save();
        } finally {
          await quietly(this.ctrl.getCandidate());
        }
      },
      (isSaved) => isSaved && this.ctrl.saved(this, text),
    );
  }

  /**
   * Both at once: browsers open the window for the second login only while the press is fresh. Each is remembered once
   * it is stored. False when the candidate doesn't sign in again.
   */
  private async save(): Promise<boolean> {
    const [preference, employer] = await Promise.allSettled([this.savePreference(), this.saveOnlyEmployer()]);
    if (preference.status === 'rejected') throw preference.reason;
    if (employer.status === 'rejected') throw employer.reason;
    return employer.value;
  }

  private async savePreference(): Promise<void> {
    if (!this.hasPreferenceChanged()) return;
    const custexclusivenoti = this.preference();
    succeed(await this.ctrl.updatePrefsJobs({ candidate: this.candidate.id, custexclusivenoti }));
    this.storedPreference.set(custexclusivenoti);
  }

  private async saveOnlyEmployer(): Promise<boolean> {
    if (!this.hasBrellixYourEmployerChanged()) return true;
    const isBrellixOnlyEmployer = this.isOnlyEmployer();
    return this.authenticationService.withElevatedPermissions(
      OAuthScope.CandidateElevated,
      'bxOnlyEmployer',
      async () => {
        succeed(await this.ctrl.updateIsBrellixOnlyEmployer({ isBrellixOnlyEmployer, password: '' }));
        this.storedOnlyEmployer.set(isBrellixOnlyEmployer);
      },
    );
  }
}
