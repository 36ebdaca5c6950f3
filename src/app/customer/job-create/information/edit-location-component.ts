import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { addressCardView } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { Trouble } from '#core/errors/trouble';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { LocationCard } from '#design-system/location-card/location-card';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import {
  type CustomerLocation,
  CustomerLocationService,
} from '#shared/places/geolocation/locations/customer-location-service';

/** Where the job is: at one of the company's places, or at a new one. Gives the location. */
@Component({
  selector: 'brx-edit-location',
  imports: [Button, Icon, LocationCard, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.location' | translate">
      <div class="places" role="radiogroup" [attr.aria-label]="'tk.location' | translate">
        @for (card of cards(); track card.id) {
          <bxs-location-card
            class="selectable"
            role="radio"
            tabindex="0"
            [attr.aria-checked]="card.selected"
            [location]="card"
            (click)="selectLocation(card.id)"
            (keydown.enter)="selectLocation(card.id)"
            (keydown.space)="selectLocation(card.id)"
          />
        }
      </div>
      <bxs-button class="add" (click)="addLocation()">
        <bxs-icon name="plus" /> {{ 'tk.customeraccount.address.addaddress.label' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" [disabled]="!selected()" (click)="continue()">
        {{ 'tk.continue' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    .places {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class EditLocationComponent extends BasePage {
  override readonly screenName = 'Job-edit-location';
  override readonly ctrl = inject(AppController);
  private readonly locationService = inject(CustomerLocationService);
  private readonly modals = inject(BrxModalService);
  private readonly trouble = inject(Trouble);
  private readonly destroyRef = inject(DestroyRef);
  private readonly initialId = inject(ModalParams).data['locationId'];

  private readonly officialLocation = signal<CustomerLocation | undefined>(undefined);
  private readonly workLocations = signal<readonly CustomerLocation[]>([]);
  private readonly selectedId = signal(this.initialId);
  /** The official address, then the place of the job so far: a tap moves the mark, not the cards. */
  private readonly locations = computed(() => {
    const isFirst = ({ id }: { readonly id: number }) => Number(id === this.initialId);
    const work = [...this.workLocations()].sort((first, second) => isFirst(second) - isFirst(first));
    const official = this.officialLocation();
    // Some companies keep their own address among the others, too.
    return official ? [official, ...work.filter(({ id }) => id !== official.id)] : work;
  });
  protected readonly selected = computed(() => this.locations().find(({ id }) => id === this.selectedId()));
  protected readonly cards = computed(() =>
    this.locations().map((location) => ({
      ...addressCardView(location, this.ctrl.customer.country === Country.France),
      id: location.id,
      selected: location.id === this.selectedId(),
    })),
  );

  protected override async brxGetData(): Promise<void> {
    const [official, work] = await Promise.all([
      this.locationService.readOfficialLocation(),
      firstValueFrom(this.locationService.getWorkLocations()),
    ]);
    this.officialLocation.set(official);
    this.workLocations.set(work);
  }

  protected selectLocation(id: number): void {
    this.selectedId.set(id);
  }

  protected addLocation(): void {
    this.locationService
      .openNewLocationWidget('tk.createjob.location.new.title')
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({
        next: (location) => void this.modals.dismiss(location),
        error: (error: unknown) => void this.trouble.tell(error),
      });
  }

  protected continue(): void {
    void this.modals.dismiss(this.selected());
  }
}
