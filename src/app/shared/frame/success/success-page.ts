import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import type { ViewDidLeave } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { AppEvent } from '#core/common/app/app-event';
import { UserDomain } from '#core/common/identity/user-domain';
import { EventService } from '#core/events/event-service';
import { Doors } from '#core/navigation/doors';
import { WindowTitle } from '#core/navigation/window-title';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { jobCandidates } from '#shared/doors/customer/job-manage';
import { shiftCalendar } from '#shared/doors/customer/shift-manage';
import { Formats } from '#shared/formats/formats';
import { CallNumberService } from '#shared/phone/call-number-service';
import { Picture } from '#design-system/picture/picture';
import { successCard } from './success-cards';
import type { SuccessState } from './success-kinds';

/**
 * Says that it worked. `BaseController.success` opens it; a flow inside a modal shows it there, with `state` and
 * `isModal`.
 */
@Component({
  selector: 'brx-success',
  imports: [Button, IonContent, Picture, TranslatePipe, VectorAnimation],
  templateUrl: './success-page.html',
  styleUrl: './success-page.scss',
})
export class SuccessPage extends BasePage implements ViewDidLeave {
  readonly screenName = 'Success';
  override readonly route = 'success';
  override readonly ctrl = inject(AppController);
  private readonly callNumberService = inject(CallNumberService);
  private readonly doors = inject(Doors);
  private readonly events = inject(EventService);
  private readonly formats = inject(Formats);
  private readonly modalService = inject(BrxModalService);

  readonly state = input<SuccessState>(this.brxRouter.getCurrentState<SuccessState>() ?? {});
  readonly isModal = input(false, { transform: booleanAttribute });
  readonly card = computed(() => successCard(this.state(), this.formats));
  readonly animation = computed(() => {
    const name = this.card()?.animation;
    return name && animationOptions(name);
  });

  constructor() {
    super();
    inject(WindowTitle).follow(() => this._(this.card()?.title));
  }

  /** After a reload nobody knows any more what had been done. */
  protected override async brxGetData(): Promise<void> {
    if (!this.card() && !this.isModal()) await this.backToOpener();
  }

  /** The home screens load their things to do anew. */
  ionViewDidLeave(): void {
    const isCandidate = this.authenticationService.getDomain() === UserDomain.candidate;
    this.events.publish(isCandidate ? AppEvent.canTodoNewData : AppEvent.cusTodoNewData);
  }

  async popToRoot(): Promise<void> {
    if (this.isModal()) this.modalService.dismissAllModals();
    else await this.ctrl.goRoot();
  }

  override async goBack(): Promise<void> {
    const { origin, jobId, isFreelance: freelance = false, shiftDate: date } = this.state();
    if (date) return this.doors.open(shiftCalendar, { date });
    await this.popToRoot();
    if (origin === 'applications')
      await this.doors.open(jobCandidates, { jobId: Number(jobId), freelance, checkInterested: false });
  }

  callNumberViaTranslationKey(key: string): Promise<void> {
    return this.callNumberService.callNumberViaTranslationKey(key);
  }
}
