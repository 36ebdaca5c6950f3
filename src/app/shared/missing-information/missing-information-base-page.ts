import { Directive, inject, signal, type Signal } from '@angular/core';
import { CustomerRoutes } from '../../core/common/customer-routes';
import type { BaseController } from '../../core/pages/base-controller';
import { BasePage } from '../../core/pages/base-page';
import { BrxPlatformService } from '../../core/platform/brx-platform-service';
import { animationOptions } from '../../design-system';

/** Something that a profile still lacks, and the screen where it is filled in. */
export interface MissingInformationItem {
  readonly label: string;
  readonly route: string;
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

  abstract navigateToPage(route: string): void;
  goToSettings(): void {}
  finalAction(): void {}

  override goBack(): Promise<void> {
    return this.ctrl.goBack();
  }
}
