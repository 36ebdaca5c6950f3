import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import { dateTimeToDateString, isPastDay } from '#core/common/dates/dates';
import { Side } from '#core/common/app/navigation-kinds';
import { Candidate } from '#core/models/candidate';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { getLegacyCandidateStatus } from '#domain/jobs/legacy-values';
import { contentOfDay } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import { prolongJob } from '#shared/doors/customer/job-create';
import { jobShifts } from '#shared/doors/customer/job-manage';
import { InstantContractTag } from '#shared/work/badges/instant-contract-tag';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { WorkScheduleDays } from '#shared/work/schedule/work-schedule-days';
import { shiftCandidates } from '../shift-doors';
import { ShiftManageController } from '../shift-manage-controller';
import {
  currentContractsOf,
  type DayRequest,
  type FreelanceCardData,
  type FreelanceContractInfo,
} from './freelance-cards';
import { CalendarPersonRow, type PersonState } from './person-row';

const states: Readonly<Record<FreelanceContractInfo['status'], PersonState>> = {
  Accepted: { text: 'tk.accepted', icon: 'circle-check', status: 'success' },
  Offered: { text: 'JobManage.pending', icon: 'hourglass', status: 'warning' },
  Expired: { text: 'jobdetail.toolate', icon: 'circle-xmark', status: 'danger' },
  Declined: { text: 'JobManage.declined', icon: 'circle-xmark', status: 'danger' },
  Revoked: { text: 'jobmanage.blanketcontract.revoked', icon: 'circle-xmark', status: 'danger' },
};
const notWorked: PersonState = { text: 'JobManage.canceled', icon: 'circle-xmark', status: 'danger' };
const requested: Readonly<Record<DayRequest, PersonState>> = {
  otherHours: { text: 'jobdetail.changepending', icon: 'hourglass', status: 'warning' },
  cancellation: { text: 'planning.cancelpending', icon: 'hourglass', status: 'warning' },
};

/** A day on which freelancers work, or are looked for. */
@Component({
  selector: 'brx-fixed-freelance-card',
  imports: [
    Button,
    CalendarPersonRow,
    Icon,
    InstantContractTag,
    Label,
    Row,
    TranslatePipe,
    VacancyTypeBadge,
    WorkScheduleDays,
  ],
  template: `
    @let card = data();
    <bxs-row [name]="card.subfunctionName" [still]="!card.id" (open)="navigateToJobDetails()">
      @if (card.instantContract) {
        <brx-instant-contract-tag />
      }
      @if (showTypeBadge()) {
        <brx-vacancy-type-badge type="Freelance" />
      }
      <bxs-label icon="clock"><brx-work-schedule-days [days]="[card.day]" /></bxs-label>
    </bxs-row>
    @for (info of contracts(); track info.contractDayId) {
      <brx-calendar-person
        [name]="info.candidateInfo.name"
        [picture]="info.candidateInfo.pictureUrl"
        [type]="info.candidateInfo.type"
        [state]="stateOf(info)"
        (open)="showCandidateDetails(info)"
      >
        @if (hasOwnHours(info)) {
          <bxs-label icon="clock">
            <brx-work-schedule-days [days]="[{ at: card.day.at, slots: info.slots }]" />
          </bxs-label>
        }
      </brx-calendar-person>
    }
    @if (canProlong()) {
      <div class="actions">
        <bxs-button class="text-only" [loading]="opening()" (click)="doProlong()">
          <bxs-icon name="plus" />
          {{ 'jobdetail.prolong' | translate }}
        </bxs-button>
      </div>
    }
  `,
  styleUrl: './calendar-card.scss',
  host: { class: 'rows' },
})
export class FixedFreelanceCardComponent {
  private readonly candidateService = inject(SharedCandidateService);
  private readonly contractsService = inject(SharedCustomerFreelanceContractsService);
  private readonly ctrl = inject(ShiftManageController);
  private readonly doors = inject(Doors);
  private readonly navManager = inject(NavigationManager);

  readonly data = input.required<FreelanceCardData>();
  readonly showTypeBadge = input(false);
  protected readonly opening = action();

  protected readonly contracts = computed(() => currentContractsOf(this.data().contractInfo));
  private readonly accepted = computed(() =>
    this.contracts().filter((one) => one.status === 'Accepted' && one.contractDayStatus !== 'NotWorked'),
  );
  protected readonly canProlong = computed(() => !!this.accepted().length);

  protected stateOf({ contractDayStatus, request, status }: FreelanceContractInfo): PersonState {
    if (contractDayStatus === 'NotWorked') return notWorked;
    return request ? requested[request] : states[status];
  }

  protected hasOwnHours({ slots }: FreelanceContractInfo): boolean {
    return contentOfDay(this.data().day.at, slots) !== contentOfDay(this.data().day.at, this.data().day.slots);
  }

  protected navigateToJobDetails(): Promise<unknown> {
    const { id: jobId } = this.data();
    return this.doors.open(jobShifts, { jobId: jobId!, side: Side.right, fromPlanning: true, freelance: true });
  }

  protected showCandidateDetails({ candidateInfo, componentId }: FreelanceContractInfo): Promise<void> {
    return this.opening.run(
      () =>
        Promise.all([
          firstValueFrom(this.candidateService.getCandidateBasicInformation(candidateInfo.id)),
          firstValueFrom(this.contractsService.getCustomerContractComponentById(this.ctrl.customer.id, componentId)),
        ]),
      ([person, { status, contract, contractDays }]) => {
        const { day, subfunctionName: subfunctionname } = this.data();
        const isOpen = !isPastDay(day.at) && (status === 'Accepted' || status === 'Offered');
        const candidate = new Candidate({
          ...toRecord(person),
          subfunctionname,
          componentId,
          contract,
          status: getLegacyCandidateStatus(status),
          shifts: contractDays.map((one, index) => ({ ...one, ...(!index && { canedit: isOpen }) })),
        });
        return this.navManager.customer.goToCandidateDetail({
          candidate,
          freelance: true,
          isfromplanning: true,
          day: dateTimeToDateString(day.at),
        });
      },
    );
  }

  /** With everybody who has a contract for this day. */
  protected doProlong(): Promise<void> {
    const contracts = new Map(
      this.accepted().map(({ candidateInfo, contractId: id, contractFeePerHour: feePerHour }) => {
        return [candidateInfo.id, { id, feePerHour }];
      }),
    );
    const { id: jobId = this.accepted()[0].contractId, subfunctionId } = this.data();
    const freelance = { subfunctionId };
    return this.opening.run(
      () => firstValueFrom(this.candidateService.getCandidatesBasicInformation([...contracts.keys()])),
      (people) => {
        const candidates = people.map((person) => {
          return new Candidate({ ...toRecord(person), ready: true, contract: contracts.get(person.id) });
        });
        return candidates.length > 1
          ? this.doors.open(shiftCandidates, { candidates, jobId, type: 'prolong', freelance })
          : this.doors.open(prolongJob, { jobId, candidates, freelance });
      },
    );
  }
}

function toRecord({ id, firstName, lastName, age, city, score, pictureUrl }: ApiCandidate) {
  return {
    id,
    firstname: firstName,
    lastname: lastName,
    age: age ?? 0,
    city1: city ?? '',
    totalscore: score ?? 0,
    aboutpicturl: pictureUrl,
    aboutpicttinyurl: pictureUrl,
    candpicturl: pictureUrl,
    candpicttinyurl: pictureUrl,
  };
}
