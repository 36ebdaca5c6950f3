import { Directive, inject, type Signal } from '@angular/core';
import { defaultIfEmpty, firstValueFrom, type Observable, switchMap, take, tap, timer } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { action } from '#core/pages/action';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { animationOptions } from '#design-system/animation/animation-options';
import type { MissingItemStatus } from '#domain/profile/profile-sections';
import type { MissingInformationServiceBase } from './missing-information-service-base';

const pauseAfterSaving = 3000;

/** Something that a profile still lacks, and the screen where it is filled in. */
export interface MissingInformationItem {
  readonly label: string;
  /** The kind of contract for which it is missing. */
  readonly statute?: 'interim' | 'freelance';
  readonly route: string;
  readonly status?: MissingItemStatus;
  readonly description?: string;
  readonly showInterimSubtext?: boolean;
  readonly showFreelanceSubtext?: boolean;
}

export type MissingInformationState = 'todo' | 'pending' | 'done';

/** What the missing-information pages of both roles share. They draw themselves with `brx-missing-information`. */
@Directive()
export abstract class MissingInformationBasePage extends BasePage {
  readonly screenName = 'missing-information';
  override readonly route = CustomerRoutes.missingInformation;
  abstract override readonly ctrl: BaseController;

  abstract readonly titleText: string;
  abstract readonly subtitleText: string;
  abstract readonly pendingTitleText: string;
  abstract readonly pendingSubtitleText: string;
  readonly pendingButtonText?: string;
  abstract readonly finalTitleText: string;
  abstract readonly finalTitleSubtext: string;
  readonly finalActionButtonText: string = '';
  /** Where the way back leads once all is there. */
  readonly finalBackText: string = 'tk.close';

  abstract readonly missingItems: Signal<readonly MissingInformationItem[]>;
  abstract readonly state: Signal<MissingInformationState | undefined>;

  protected abstract readonly service: MissingInformationServiceBase;

  readonly showFinalAction: boolean = false;
  readonly showBackButton = !inject(BrxPlatformService).isOnlyMissingInformation();
  readonly finalPicture = animationOptions('rocket');
  private readonly saving = action();
  private pause = 0;

  override ngOnInit(): void {
    super.ngOnInit();
    if (this.service.missingItemsVisited) this.pause = pauseAfterSaving;
  }

  /** Once nothing is missing any more, the backend says whether somebody can start. */
  protected override async brxGetData(): Promise<void> {
    if (this.missingItems().length) return;
    this.loaded.set(false);
    await firstValueFrom(timer(this.pause).pipe(switchMap(() => this.readStatus())));
  }

  /** Reads the status of the profile, and hands it to the service. */
  protected abstract readStatus(): Observable<unknown>;

  /** The item goes before the answer, and comes back when the answer is no. */
  protected saveLocation<Location>(
    route: string,
    location$: Observable<Location>,
    save: (location: Location) => Observable<unknown>,
  ): void {
    const saved$ = location$.pipe(
      switchMap((location) => {
        const putBack = this.service.setMissingItemDone(route);
        this.loaded.set(!!this.missingItems().length);
        return save(location).pipe(tap({ error: () => (putBack(), this.loaded.set(true)) }));
      }),
      take(1),
      defaultIfEmpty(undefined),
    );
    void this.saving.run(
      () => saved$,
      () => this.load(),
    );
  }

  abstract navigateToPage(route: string): void;
  goToSettings(): void {}
  finalAction(): void {}

  override goBack(): Promise<void> {
    return this.ctrl.goBack();
  }
}
