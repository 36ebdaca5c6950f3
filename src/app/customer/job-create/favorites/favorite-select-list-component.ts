import { booleanAttribute, Component, computed, effect, inject, input } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { getPoolMemberIcon } from '#core/common/work/pool-members';
import { quietly } from '#core/errors/quietly';
import type { CustomerLabel } from '#core/models/customer-record';
import { AppController } from '#core/pages/app-controller';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { StarRating } from '#design-system/star-rating/star-rating';
import { TextInput } from '#design-system/text-input/text-input';
import {
  PoolTypePillFilterData,
  PoolTypePillFilterStartOption,
  PoolTypePillFilterTranslations,
} from '#domain/pool/candidate-pool-type-filter';
import { PoolTypePill } from '#domain/pool/pool-types';
import { getContractReadyTypes } from '#domain/profile/employment-categories';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { RoundNumberPipe } from '#shared/formats/number-pipes';
import { PoolTypePillFilters } from '#shared/people/pool-type-pill-filters';
import { JobNotContractReadyModal } from '#shared/work/job-profile/job-not-contract-ready-modal';
import { FavoriteFunctionLabelsComponent } from './favorite-function-labels-component';
import { isPoolMemberAlwaysAllowed, isPoolMemberAwaitingVerification, isPoolMemberUntrusted } from './favorite-rules';
import { FavoriteSelectListFacade } from './favorite-select-list-facade';
import type { SelectableFavorite } from './selectable-favorite';

const pillNames = {
  [PoolTypePill.All]: 'favorites.pill.all',
  [PoolTypePill.Favorite]: 'favorites.pill.favorite',
  [PoolTypePill.Payroll]: 'favorites.pill.payroll',
  [PoolTypePill.Potential]: 'favorites.pill.potential',
};

/** People of the pool to choose from. The screen reads `selected`, and has the button that goes on with them. */
@Component({
  selector: 'brx-favorite-select-list',
  imports: [
    Avatar,
    Button,
    Checkbox,
    FavoriteFunctionLabelsComponent,
    FormsModule,
    Icon,
    Label,
    PoolTypePillFilters,
    RoundNumberPipe,
    StarRating,
    TextInput,
    TranslatePipe,
  ],
  providers: [
    FavoriteSelectListFacade,
    {
      provide: PoolTypePillFilterStartOption,
      useFactory: (facade = inject(FavoriteSelectListFacade)) => facade.selectedPoolCandidateType(),
    },
    {
      provide: PoolTypePillFilterData,
      useFactory: () => ({ poolMembers$: toObservable(inject(FavoriteSelectListFacade).originalFavorites) }),
    },
    {
      provide: PoolTypePillFilterTranslations,
      useFactory: (texts = inject(AppTranslateService)) => ({
        getLabelTranslation: (pill: PoolTypePill) => texts.translate(pillNames[pill]),
      }),
    },
  ],
  templateUrl: './favorite-select-list-component.html',
  styleUrl: './favorite-select-list-component.scss',
})
export class FavoriteSelectListComponent {
  private readonly app = inject(AppController);
  private readonly modals = inject(BrxModalService);
  private readonly selector = inject(BrxSelectorService);
  protected readonly facade = inject(FavoriteSelectListFacade);

  readonly selectableFavorites = input.required<readonly SelectableFavorite[]>();
  readonly vacancyFunctionType = input<CustomerContractType>(CustomerContractType.Interim);
  readonly isNewVacancy = input(true, { transform: booleanAttribute });
  readonly labels = input<readonly CustomerLabel[]>([]);
  /** Those who are ticked at first. */
  readonly chosen = input<readonly number[]>([]);

  readonly selected = this.facade.selected;

  private readonly isFrench = this.app.customer.country === Country.France;
  protected readonly showBadges = computed(
    () => !this.isFrench || this.facade.customerContractType() === CustomerContractType.InterimAndFreelance,
  );
  protected readonly showStudentHours = computed(
    () =>
      this.app.customer.country === Country.Belgium &&
      this.vacancyFunctionType() === CustomerContractType.Interim &&
      this.isNewVacancy() &&
      !!this.app.features['studenthours'],
  );
  /** Whom the backend has ruled out can still be chosen alone. */
  private readonly selectable = computed(() =>
    this.facade.shown().filter((member) => this.facade.isEligible(member) && member.isValid !== false),
  );
  /** Somebody can still be chosen. */
  protected readonly isOpen = computed(() => this.selectable().some((member) => !this.facade.isSelected(member)));
  /** People who work in different ways can't all have the same job. */
  protected readonly canSelectAll = computed(() => {
    const shown = this.facade.shown();
    const isUniform = (['interim', 'freelance'] as const).some((kind) => shown.every((one) => one[kind]?.hasIntention));
    return isUniform && this.selectable().length > 1;
  });

  constructor() {
    effect(() => this.facade.selectedFavoritesId.set(this.chosen()));
    effect(() => this.facade.originalFavorites.set(this.selectableFavorites()));
    effect(() => this.facade.vacancyFunctionType.set(this.vacancyFunctionType()));
    void quietly(this.app.customer.broadcastCustomerStatute(this.app.injector)).then(
      (type) => type && this.facade.customerContractType.set(type),
    );
  }

  protected iconOf({ type, origin }: SelectableFavorite) {
    return getPoolMemberIcon(type, origin);
  }

  /** Why somebody can't be chosen, or may not come. */
  protected remarksOf(member: SelectableFavorite): readonly string[] {
    const type = this.vacancyFunctionType();
    const category = type === CustomerContractType.Freelance ? member.freelance : member.interim;
    const isAllowed = isPoolMemberAlwaysAllowed(member, type);
    if (member.invalidReasonMessages.length && member.isValid !== true) return member.invalidReasonMessages;
    const remarks = [
      !member.available && 'favorites.notAvailable',
      !isAllowed && (isPoolMemberUntrusted(member) || member.allActivitiesDisallowed) && 'favorites.restricted',
      !isAllowed && isPoolMemberAwaitingVerification(member, type) && 'People.candawaitsverification',
      category?.hasIntention && !category.profileComplete && 'favorites.profileIncomplete',
      this.facade.isEligible(member) && !this.facade.canJoin(member) && 'favorites.otherContract',
    ];
    return remarks.filter((key) => typeof key === 'string').map((key) => this.app._(key));
  }

  protected async selectFavorite(member: SelectableFavorite): Promise<void> {
    this.facade.toggleSelectedIds([member.id]);
    const contractType = this.getConflictingContractType(member);
    if (!contractType || !this.facade.isSelected(member)) return;
    await this.modals.openBottomModal(JobNotContractReadyModal, { contractType });
    this.facade.toggleSelectedIds([member.id]);
  }

  /** The customer's own profile has to be ready for the kind of contract that somebody works with. */
  private getConflictingContractType({ interim, freelance }: SelectableFavorite): CustomerContractType | undefined {
    const { customerProfile } = this.app.customer;
    const ready = customerProfile ? getContractReadyTypes(customerProfile) : [CustomerContractType.Interim];
    const wanted = [
      ...(interim?.hasIntention ? [CustomerContractType.Interim] : []),
      ...(freelance?.hasIntention ? [CustomerContractType.Freelance] : []),
    ];
    return wanted.some((type) => ready.includes(type)) ? undefined : wanted[0];
  }

  protected toggleAll(): void {
    const isOpen = this.isOpen();
    const others = this.selectable().filter((member) => this.facade.isSelected(member) !== isOpen);
    this.facade.toggleSelectedIds(others.map(({ id }) => id));
  }

  protected async openLabelSelector(): Promise<void> {
    const chosen = this.facade.labelFilter().map(({ id }) => id);
    const list = this.labels().map((label) => ({ ...label, selected: chosen.includes(label.id) }));
    const { choice } = await this.selector.open(this.app._('favorites.labels'), list, undefined, { multiSelect: true });
    if (choice) this.facade.labelFilter.set(choice);
  }
}
