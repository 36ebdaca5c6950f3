import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppEvent } from '#core/common/app/app-event';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { joinName } from '#core/common/identity/join-name';
import type { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Candidate } from '#core/models/candidate';
import { EventService } from '#core/events/event-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { prolongJob } from '#shared/doors/customer/job-create';
import { confirmHours } from '#shared/doors/customer/shift-manage';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { badgeOf } from '../badge-of';
import { isUnconfirmed, stateOf } from '../calendar/candidate-states';
import type { PersonState } from '../calendar/person-row';
import { shiftCandidates } from '../shift-doors';
import { ShiftManageController } from '../shift-manage-controller';

/** How it stands with somebody whose day is settled. */
function stateOfSettled({ hirestatus }: { readonly hirestatus?: HireStatus }): PersonState | undefined {
  const isSettled = !!hirestatus && !isUnconfirmed({ hirestatus }, true);
  return isSettled ? stateOf({ negostatus: NegoStatus.Accepted, hirestatus }, true) : undefined;
}

/** The people of a shift: who is asked to work once more, or whose hours come next. */
@Component({
  selector: 'brx-shiftmanage-candidates',
  imports: [Avatar, Button, Checkbox, Label, Row, ScreenFrame, StarRating, TranslatePipe],
  templateUrl: './shift-manage-candidates-page.html',
  styleUrl: './shift-manage-candidates-page.scss',
})
export class ShiftManageCandidatesPage extends BasePage {
  readonly screenName = 'Shift-manage-candidates';
  override readonly route = CustomerRoutes.shiftmanagecandidates;
  override readonly ctrl = inject(ShiftManageController);
  private readonly doors = inject(Doors);
  private readonly events = inject(EventService);

  private readonly input = inputOf(shiftCandidates);
  protected readonly isProlong = this.input?.type !== 'feedback';
  protected readonly titleTransKey = this.isProlong ? 'jobdetail.prolongcands' : 'shiftManage.confirmHours';
  protected readonly opening = action();

  private readonly chosen = signal<ReadonlySet<number>>(new Set());
  protected readonly candSelected = computed(() => this.chosen().size);
  protected readonly people = (this.input?.candidates ?? []).map((candidate) => {
    const { firstname = '', lastname = '', callingname } = candidate;
    return {
      candidate,
      name: joinName((this.features['showcallingname'] && callingname) || firstname, lastname),
      picture: candidate.candpicttinyurl,
      badge: badgeOf(candidate.type),
      isAllowed: !candidate.remainingsettings && candidate.ready,
      state: stateOfSettled(candidate as { readonly hirestatus?: HireStatus }),
    };
  });

  /** A reload has lost who it was about. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input) await this.backToOpener();
  }

  protected isChosen({ id }: Candidate): boolean {
    return this.chosen().has(id);
  }

  protected choose({ id }: Candidate, isChosen: boolean): void {
    this.chosen.update((chosen) => new Set(isChosen ? [...chosen, id] : [...chosen].filter((one) => one !== id)));
  }

  protected select({ negotiation }: Candidate): Promise<void> {
    return this.opening.run(() => this.doors.open(confirmHours, { negotiationId: negotiation! }));
  }

  /** Leaves the page if the offer was sent: coming back to the choice would invite a second one. */
  protected async doProlong(): Promise<void> {
    const { jobId, freelance, candidates } = this.input!;
    const chosen = candidates.filter((candidate) => this.isChosen(candidate));
    let isSent = false;
    const sent = this.events.subscribe(AppEvent.customerJobCreate, () => (isSent = true));
    await this.doors.open(prolongJob, { jobId, candidates: chosen, freelance });
    sent.unsubscribe();
    if (isSent) await this.goBack();
  }
}
