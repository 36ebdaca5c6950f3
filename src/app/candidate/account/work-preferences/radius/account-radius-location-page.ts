import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import type { LegacyLocation } from '#core/models/legacy-location';
import { BasePage } from '#core/pages/base-page';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { usualRadius } from '#shared/places/usual-radius';

/** How far from each address the candidate wants to work. */
@Component({
  selector: 'brx-account-radius-location',
  imports: [Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.preferences.radius.title' | translate">
      <p>{{ 'settings.radius.setyouridealjobworkdistance' | translate }}</p>
      @for (group of groups(); track group.title) {
        <h2>{{ group.title | translate }}</h2>
        <div class="rows">
          @for (place of group.places; track $index) {
            <bxs-row [attr.id]="group.id + ($index || '')" [name]="nameOf(place)" (open)="openAddress(place)">
              <bxs-icon start name="location-dot" />
              <span end class="radius">
                <bxs-icon name="radar" /> {{ place.radius ?? usualRadius }}
                {{ 'settings.radius-locations.km' | translate }}
              </span>
            </bxs-row>
          }
        </div>
      }
    </brx-screen>
  `,
  styles: `
    bxs-icon[start] {
      color: var(--ink-soft);
    }

    .radius {
      font-weight: var(--weight-strong);
      white-space: nowrap;
    }
  `,
})
export class AccountRadiusLocationPage extends BasePage {
  readonly screenName = 'Settings-radius-locations';
  override readonly route = CandidateRoutes.radius;
  override readonly ctrl = inject(AccountCandidateController);

  protected readonly usualRadius = usualRadius;
  private readonly candidate = computed(() => this.ctrl.brxApp.candidate);
  protected readonly groups = computed(() => {
    const { officiallocation, worklocations = [] } = this.candidate() ?? {};
    const official = officiallocation ? [officiallocation] : [];
    return [
      { id: 'btnOfficialAddress', title: 'settings.officialaddress', places: official },
      { id: 'btnWorkAddress', title: 'settings.worklocations', places: worklocations },
    ].filter(({ places }) => places.length);
  });

  protected override brxGetData(): Promise<void> {
    return this.ctrl.getCandidate();
  }

  protected nameOf({ street, nr: number, bus, zip: zipcode, city }: Partial<LegacyLocation>): string {
    return formatAddressOneLine({ street, number, bus, zipcode, city }, this.candidate()?.country === Country.France);
  }

  protected openAddress({ id = 0 }: Partial<LegacyLocation>): void {
    void this.ctrl.openRadiusLocationDetails({ id });
  }
}
