import { DestroyRef, Directive, inject, signal, type Signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  BehaviorSubject,
  combineLatest,
  filter,
  finalize,
  type Observable,
  repeat,
  switchMap,
  take,
  tap,
  timer,
} from 'rxjs';
import { CustomerRoutes } from '../../../core/common/customer-routes';
import { Trouble } from '../../../core/errors/trouble';
import type { BaseController } from '../../../core/pages/base-controller';
import { BasePage } from '../../../core/pages/base-page';
import { BrxPlatformService } from '../../../core/platform/brx-platform-service';
import { animationOptions } from '../../../design-system/animation/animation-options';
import type { MissingItemStatus } from '../../../domain/profile/profile-sections';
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

export type MissingInformationState = 'todo' | 'processing' | 'pending' | 'done';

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

  abstract readonly missingItems: Signal<readonly MissingInformationItem[]>;
  abstract readonly state: Signal<MissingInformationState | undefined>;

  /** True until the page has first looked at its items, and while it reads the status again. */
  readonly isWorking = signal(true);
  readonly showFinalAction: boolean = false;
  readonly showBackButton = !inject(BrxPlatformService).isOnlyMissingInformation();
  readonly finalPicture = animationOptions('rocket');

  private readonly trouble = inject(Trouble);
  private readonly destroyRef = inject(DestroyRef);
  private readonly isSaving = new BehaviorSubject(false);

  /** Once nothing is missing any more, the status is read again, a moment after the last thing was put right. */
  protected readStatusWhenDone<Status>(
    service: MissingInformationServiceBase,
    read: () => Observable<Status>,
    store: (status: Status) => void,
  ): void {
    const pause = service.missingItemsVisited ? pauseAfterSaving : 0;
    combineLatest([service.missingItems$, this.isSaving])
      .pipe(
        tap(([{ length }]) => this.isWorking.set(!length)),
        filter(([{ length }, isSaving]) => !length && !isSaving),
        switchMap(() => timer(pause)),
        switchMap(read),
        take(1),
        // The answer may tell of something new. It is asked again when that is done, too.
        repeat({ delay: () => service.missingItems$.pipe(filter(({ length }) => !!length)) }),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe({
        next: (status) => {
          store(status);
          this.isWorking.set(false);
        },
        error: async (error: unknown) => {
          await this.showErrorPopup(error);
          this.isWorking.set(false);
          await this.goBack();
        },
      });
  }

  /** The item goes before the answer, and comes back when the answer is no. */
  protected saveLocation<Location>(
    service: MissingInformationServiceBase,
    route: string,
    location$: Observable<Location>,
    save: (location: Location) => Observable<unknown>,
  ): void {
    let putBack = () => {};
    location$
      .pipe(
        tap(() => {
          this.isSaving.next(true);
          putBack = service.setMissingItemDone(route);
        }),
        switchMap(save),
        take(1),
        finalize(() => this.isSaving.next(false)),
      )
      .subscribe({
        error: (error: unknown) => {
          putBack();
          void this.showErrorPopup(error);
        },
      });
  }

  async showErrorPopup(error: unknown): Promise<void> {
    await this.trouble.tell(error);
  }

  abstract navigateToPage(route: string): void;
  goToSettings(): void {}
  finalAction(): void {}

  override goBack(): Promise<void> {
    return this.ctrl.goBack();
  }
}
