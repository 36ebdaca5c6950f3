import { computed, Directive, inject, signal } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { isNewPrice } from '#core/common/money/new-price';
import { addDays, dateTimeToDateString, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import type { NavData } from '#core/navigation/nav-data';
import type { CustomerRoutes } from '#core/common/app/customer-routes';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { look, Once } from '#core/transport/once';
import { Outdated } from '#core/transport/refusal';
import { CustomerCandidatesService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BlanketContractService } from '#domain/contracts/blanket-contract-service';
import { BlanketJobController } from '#domain/vacancies/blanket-job-controller';

type Offer = Omit<NavData[typeof CustomerRoutes.blanketresendcontract], 'blanketContractId'>;
type Period = Readonly<Record<'startDate' | 'endDate', string>>;

const longestPeriod = 365;

/** An offer of regular work to one person. The customer may choose another period than the job has. */
@Directive()
export abstract class BlanketContractOffer extends BasePage {
  override readonly ctrl = inject(AppController);
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly candidateService = inject(CustomerCandidatesService);
  private readonly contracts = inject(BlanketContractService);
  private readonly once = inject(Once);

  protected abstract readonly info: Offer | undefined;
  readonly candidate = signal<{ readonly name: string; readonly pictureUrl?: string } | undefined>(undefined);
  /** What a week costs, where it is known before. */
  readonly feePerWeek = signal<number | undefined>(undefined);
  readonly blanketDateConfig = signal<(Period & { validationConfig: object }) | undefined>(undefined);
  readonly period = signal<Partial<Period>>({});
  readonly hasValidPeriod = computed(() => {
    const { startDate, endDate } = this.period();
    if (!startDate || !endDate || !this.info) return false;
    const earliest = parseApiDate(this.info.startDate);
    const [start, end] = [startDate, endDate].map((date) => diffInDays(earliest, parseApiDate(date)));
    return start >= 0 && end >= start && end <= longestPeriod;
  });
  readonly sending = action();

  get subfunctionName(): string {
    return this.info?.customerSubfunctionName ?? '';
  }

  protected readFee(): Observable<{ readonly feePerWeek: number }> | undefined {
    return undefined;
  }

  protected abstract send(start: Date, end: Date): Observable<unknown>;

  protected override async brxGetData(): Promise<void> {
    if (!this.info) return this.backToOpener(); // A reload has lost it.
    // Reading anew at a return would undo the chosen period.
    if (this.loaded()) return;
    const { candidateId } = this.info;
    const [startDate, endDate] = [this.info.startDate, this.info.endDate].map(parseApiDate);
    const fee = this.readFee();
    const [people, pricing, { minDate, maxDate }] = await Promise.all([
      firstValueFrom(this.candidateService.getCandidates([candidateId])),
      fee && firstValueFrom(fee),
      this.blanketJobs.getBlanketContractConfig(startDate, endDate),
    ]);
    const person = people.find(({ id }) => id === candidateId);
    this.candidate.set(person && { name: person.name, pictureUrl: person.pictureUrl || undefined });
    this.feePerWeek.set(pricing?.feePerWeek);
    // The period of an older offer may have begun.
    const minStartDate = dateTimeToDateString(startDate > minDate ? startDate : minDate);
    const dates = { startDate: minStartDate, endDate: dateTimeToDateString(endDate) };
    const maxEndDate = dateTimeToDateString(maxDate ?? addDays(startDate, longestPeriod));
    const validationConfig = { minStartDate, minEndDate: minStartDate, maxStartDate: maxEndDate, maxEndDate };
    this.blanketDateConfig.set({ ...dates, validationConfig });
  }

  sendOffer(): Promise<void> {
    const { startDate, endDate } = this.period();
    const [start, end] = [startDate!, endDate!].map(parseApiDate);
    return this.sending.run(
      () => {
        const fee = this.readFee();
        const now = fee && quietly(look(() => fee));
        return this.once.create({
          content: ['regular work', startDate, endDate],
          people: [this.info!.candidateId],
          details: [this.route, this.info],
          send: async () => {
            this.demandSameFee((await now)?.feePerWeek);
            return answerOf(this.send(start, end));
          },
          find: () => this.contracts.findOffers([this.info!.candidateId], start, end),
        });
      },
      () => this.showSuccess(),
    );
  }

  /** It goes by what was agreed with each favourite, which a colleague may have changed since. */
  private demandSameFee(feePerWeek?: number | null): void {
    if (!isNewPrice(feePerWeek, this.feePerWeek())) return;
    this.feePerWeek.set(feePerWeek);
    throw new Outdated('trouble.newPrice');
  }

  protected showSuccess(): Promise<boolean> {
    const state = { name: this.candidate()?.name, jobtype: JobType.Normal };
    return this.ctrl.success(UserDomain.customer, 'offersent', { state });
  }
}
