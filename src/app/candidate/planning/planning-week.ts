import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCandidateComponent } from '#api/core/models/contracts';
import { addDays } from '#core/common/dates/dates';
import { ApiContractDayModel, ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { isDefined } from '#core/common/values/values';
import { mondayOfTheWeek } from '#core/common/dates/weeks';
import { quietly } from '#core/errors/quietly';
import { succeed } from '#core/transport/refusal';
import { filterLegacyActiveContracts, isMissedHire } from '#domain/contracts/active-legacy-contracts';
import { CandidateCancelRequestService } from '#domain/contracts/candidate-cancel-request-service';
import { SharedCandidateUnifiedContractsService } from '#domain/contracts/shared-candidate-unified-contracts-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import type { PlannedMeeting } from '#domain/meetings/meeting-records';
import { CandidateMeetingController } from '../shared/candidate-meeting-controller';
import type { FixedFreelancePlanningCard } from './fixed-freelance-planning-card';
import { type InterimPlanningEntry, toInterimPlanningEntries } from './interim-planning-entry';

/** What a candidate has planned from a Monday to a Sunday. */
export interface PlanningWeek {
  readonly shifts: readonly InterimPlanningEntry[];
  readonly freelanceDays: readonly FixedFreelancePlanningCard[];
  /** Missing when they could not be read. */
  readonly meetings?: readonly PlannedMeeting[];
}

type Freelance = ApiCandidateComponent & Required<Pick<ApiCandidateComponent, 'contract' | 'contractDays'>>;

const unknown = '-';

/** Reads weeks, with the names of companies and work. Without the names a week can still be read. */
@Injectable({ providedIn: 'root' })
export class PlanningWeekReader {
  private readonly cancelRequests = inject(CandidateCancelRequestService);
  private readonly contracts = inject(SharedCandidateUnifiedContractsService);
  private readonly customers = inject(SharedCustomerService);
  private readonly freelanceWork = inject(SharedSubFunctionsFreelanceService);
  private readonly meetings = inject(CandidateMeetingController);

  async read(candidateId: number, day: Date): Promise<PlanningWeek> {
    const monday = mondayOfTheWeek(day);
    const sunday = addDays(monday, 6);
    const [cancelRequests = [], meetings, components] = await Promise.all([
      quietly(this.cancelRequests.getPending()),
      // Without interviews the week still shows the work.
      quietly(this.meetings.getMeetingsByDate(monday, sunday).then(succeed)),
      firstValueFrom(this.contracts.getUnifiedCandidateContracts(candidateId, monday, sunday)),
    ]);
    // Who was marked absent has to find that day, too.
    const absences = components.filter(({ status, negotiationStatus }) => isMissedHire(status, negotiationStatus));
    const planned = [...filterLegacyActiveContracts(components), ...absences];
    const shifts = planned.flatMap(toInterimPlanningEntries);
    const freelance = components.filter(isFreelance);
    const { freelanceDays, ...week } = await this.addNames(shifts, freelance);
    const toCancel = cancelRequests.flatMap(({ contractDayIds }) => contractDayIds);
    return {
      ...week,
      freelanceDays: freelanceDays.map((one) => ({ ...one, isToCancel: toCancel.includes(one.day.id) })),
      meetings: meetings?.results,
    };
  }

  private async addNames(shifts: readonly InterimPlanningEntry[], freelance: readonly Freelance[]) {
    const customerIds = [...shifts, ...freelance.map(({ contract }) => contract)].map(({ customerId }) => customerId);
    const [customers = [], sheets = [], work = []] = await Promise.all([
      quietly(this.customers.getList(customerIds.filter(isDefined))),
      quietly(
        this.customers.getCustomerSubfunctionsAsCandidateByIds(
          shifts.map(({ customerSubfunctionId }) => customerSubfunctionId).filter(isDefined),
        ),
      ),
      quietly(this.freelanceWork.getFreelanceSubfunctionsById(freelance.map(({ contract }) => contract.subfunctionId))),
    ]);
    const customerOf = (id?: number) => customers.find((customer) => customer.id === id);
    return {
      shifts: shifts.map((shift) => ({
        ...shift,
        customerName: customerOf(shift.customerId)?.commercialName ?? '',
        customerPict: customerOf(shift.customerId)?.logoUrl ?? '',
        functionName: sheets.find(({ id }) => id === shift.customerSubfunctionId)?.subfunction.name ?? '',
      })),
      freelanceDays: freelance.flatMap(({ id, contract, contractDays }) =>
        contractDays
          .filter(({ status }) => status !== ApiContractDayModel.StatusEnum.NotWorked)
          .map((day) => ({
            contractComponentId: id,
            day,
            customerName: customerOf(contract.customerId)?.commercialName ?? unknown,
            customerPictureUrl: customerOf(contract.customerId)?.logoUrl ?? undefined,
            subfunctionName: work.find((one) => one.id === contract.subfunctionId)?.name ?? unknown,
          })),
      ),
    };
  }
}

function isFreelance(component: ApiCandidateComponent): component is Freelance {
  const { contractType, status, contract, contractDays } = component;
  return contractType === ApiContractType.FixedFreelance && status === 'Accepted' && !!contract && !!contractDays;
}
