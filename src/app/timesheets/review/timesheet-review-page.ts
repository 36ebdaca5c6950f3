import { Directive, inject, type OnDestroy } from '@angular/core';
import { firstValueFrom, type Observable, of } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { BrxToastService } from '#core/feedback/brx-toast-service';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { Refusal, SentBefore } from '#core/transport/refusal';
import { FlowService } from '#shared/flows/flow-service';
import { SharedTimesheetBucketService } from './shared-timesheet-bucket-service';
import type { TimesheetBucketAction } from './steps/timesheet-bucket-step';

/** A screen on which somebody answers a day. What they have entered lives in the review until it is sent. */
@Directive({ host: { '(window:beforeunload)': 'keepInput($event)' } })
export abstract class TimesheetReviewPage extends BasePage implements OnDestroy {
  protected readonly bucket = inject(SharedTimesheetBucketService);
  protected readonly navManager = inject(NavigationManager);
  private readonly flows = inject(FlowService);
  private readonly once = inject(Once);
  private readonly toasts = inject(BrxToastService);
  private readonly trouble = inject(Trouble);
  readonly sending = action();

  /** The days of the same kind, to which people go on. */
  protected abstract readonly list: string;

  /** What was pressed, in the steps or below them. */
  abstract act(pressed: TimesheetBucketAction): void;

  override ionViewWillEnter(): Promise<void> {
    this.bucket.turnTo(this.visit);
    return super.ionViewWillEnter();
  }

  override ngOnDestroy(): void {
    this.bucket.forget(this.visit);
    super.ngOnDestroy();
  }

  /** A reload would send the planned day in place of what was entered. */
  protected keepInput(unload: Event): void {
    if (this.bucket.hasInput() && this.authenticationService.getDomain()) unload.preventDefault();
  }

  override async goBack(): Promise<void> {
    if (await this.mayLeave()) await this.stack.pop();
  }

  /** Home, not only one screen back. */
  async cancel(): Promise<void> {
    if (await this.mayLeave()) await this.goRoot();
  }

  private async mayLeave(): Promise<boolean> {
    return !this.bucket.hasInput() || this.flows.mayLoseInput();
  }

  /** The answer to a day counts once: from then on the day no longer waits for it. */
  protected answer(
    day: number,
    send: () => Promise<unknown> | Observable<unknown>,
    isOpen$: Observable<boolean>,
    hasWorked: unknown = this.bucket.candidateDidWork() || this.bucket.candidateDidNotWorkDetails(),
  ): Promise<unknown> {
    const { dayOverview, discountIds, expenses, tip } = this.bucket;
    return this.once.create({
      content: ['timesheet', day],
      details: [hasWorked, dayOverview(), discountIds(), expenses(), tip()],
      isUnique: true,
      send,
      find: async () => ((await firstValueFrom(isOpen$)) ? [] : [{ id: day, isOther: !this.isAsSent() }]),
    });
  }

  /** Of a day that is answered: somebody else may have given another answer. */
  protected isAsSent(): boolean {
    return true;
  }

  /** A day can't be answered twice: what arrived first counts, whatever was changed before the second press. */
  protected readonly refused = async (refusal: Refusal): Promise<void> => {
    await this.trouble.tell(refusal);
    if (refusal instanceof SentBefore) await this.goRoot();
  };

  /** In place of a day that can't be answered any more. */
  protected isSettled(): Refusal {
    return new Refusal([{ message: this._('tk.timesheets.settled') }]);
  }

  /** Back to the other days that wait, or home from the last one. A list that can't be read undoes no answer. */
  protected async leave(text: string, others$: Observable<readonly unknown[]> = of([])): Promise<void> {
    this.bucket.markLoaded();
    void this.toasts.showToast(this._(text), 'success');
    const others = await quietly(others$);
    if (!others?.length) return this.goRoot();
    const stack = this.brxRouter.getNavigationStack();
    if (stack.some(({ route }) => route === this.list)) return this.brxRouter.pop();
    // A notification opens the review without the list below it.
    await this.brxRouter.setRootAbove([stack[0].route], this.list);
  }
}
