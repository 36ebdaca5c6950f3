import { Component, computed, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { groupByDay } from '#candidate/shared/group-by-day';
import { type AvailabilityRequest, AvailabilityRequestService, type SlotAnswer } from './availability-request-service';

/** The hours in which the candidate could work, for a customer who asks. */
@Component({
  selector: 'brx-can-availabilityrequest',
  imports: [Avatar, Button, Checkbox, DateFormatPipe, ScreenFrame, TimeRangePipe, TranslatePipe],
  templateUrl: './availability-request-page.html',
  styleUrl: './availability-request-page.scss',
})
export class AvailabilityRequestPage extends BasePage {
  readonly screenName = 'brx-availabilityrequest';
  override readonly route = CandidateRoutes.availabilityRequest;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly service = inject(AvailabilityRequestService);

  readonly idParam = 'id';
  /** The customer's. */
  private readonly id = Number.parseInt(inject(ActivatedRoute).snapshot.paramMap.get(this.idParam) ?? '', 10) || 0;

  readonly response = signal<AvailabilityRequest | undefined>(undefined);
  readonly mappedAvailabilityRequests = computed(() => groupByDay(this.response()?.requests ?? []));
  readonly customerMessage = computed(() => this.tell('candidate.availabilityrequest.description'));

  readonly accepted = signal<ReadonlySet<number>>(new Set());
  readonly noneAvailableOption = signal(false);
  readonly noneAvailableDisabled = computed(() => this.accepted().size > 0);
  readonly submitButtonDisabled = computed(() => !this.accepted().size && !this.noneAvailableOption());
  readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.id) return this.goBack();
    // Answers that are being given are not read anew.
    if (this.loaded()) return;
    const response = await this.service.customerAvailabilityRequestById(this.id);
    this.response.set(response);
    this.acceptedStatusChanged(response.requests.filter(({ accepted }) => accepted).map(({ id }) => id));
  }

  protected tick(id: number, isTicked: boolean): void {
    const others = [...this.accepted()].filter((one) => one !== id);
    this.acceptedStatusChanged(isTicked ? [...others, id] : others);
  }

  private acceptedStatusChanged(accepted: readonly number[]): void {
    this.accepted.set(new Set(accepted));
    if (accepted.length) this.noneAvailableOption.set(false);
  }

  createAvailabilityRequestBody(): SlotAnswer[] {
    const accepted = this.accepted();
    return this.mappedAvailabilityRequests()
      .flatMap(({ slots }) => slots)
      .map(({ id }) => ({ id, accepted: accepted.has(id) }));
  }

  submit(): Promise<void> {
    return this.sending.run(
      () => this.service.submitCandidateAvailabilities(this.id, this.createAvailabilityRequestBody()),
      async () => {
        await this.ctrl.showToast(this.tell('candidate.availabilityrequest.success'));
        await this.goBack();
      },
      async () => {
        if ((await quietly(this.service.isOpen(this.id))) !== false)
          return this.ctrl.showToast('candidate.availabilityrequest.nok', true, 'warning');
        // In another tab, or on another phone.
        await this.ctrl.showToast('candidate.availabilityrequest.answered', true);
        await this.goBack();
      },
    );
  }

  override goBack(): Promise<void> {
    return this.canGoBack() ? this.ctrl.goBack() : this.ctrl.setRoot([CandidateRoutes.home]);
  }

  private tell(key: string): string {
    const commercialname = this.response()?.customerName;
    return commercialname ? this.ctrl.translateService.translate(key, { commercialname }) : '';
  }
}
