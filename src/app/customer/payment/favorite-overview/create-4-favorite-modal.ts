import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { Country } from '#core/common/places/country';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { forOnePerson } from '#core/common/dates/shift-timing';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import type { JobValidation } from '#domain/jobs/cust-job-service';
import { isFlexiBufferingInfoNeeded } from '#domain/jobs/flexi-buffering';
import { JobDraft } from '#domain/jobs/job-draft';
import type { OfferShift } from '#domain/jobs/managed-job';
import { confirmOffer, offerFreelance, offerShifts, offerToFavorites } from '#shared/doors/customer/payment';
import { Flow } from '#shared/flows/flow';
import { CanNameFormatPipe } from '#shared/formats/can-name-format';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Missing } from '#shared/forms/missing';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { ConfirmWorkHistoryPage } from '#customer/shared/work-history/confirm-work-history-page';
import { createShiftFromCandidateAndJobValidationResponse, createShiftFromJob } from '../new-offer-shifts';
import { CandidateOfferShiftsCardComponent } from '../offer-shifts-card/candidate-offer-shifts-card-component';
import { OfferTerms } from '../offer-terms';
import { type FavoriteWithShifts, toPeople } from '../offered-people';
import { ReservePaymentController } from '../reserve-payment-controller';

const fullName = new CanNameFormatPipe();

/** Who gets which shifts, and on what conditions. A page of its own, or the wizard's last but one. */
@Component({
  selector: 'brx-create4-favorite-modal',
  imports: [
    Alert,
    Button,
    CandidateOfferShiftsCardComponent,
    Checkbox,
    Missing,
    OfferTerms,
    ProgressBar,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './create-4-favorite-modal.html',
})
export class Create4FavoriteModal extends BasePage {
  override readonly screenName = 'Favorite-overview';
  override readonly ctrl = inject(ReservePaymentController);
  private readonly alerts = inject(BrxAlertService);
  private readonly doors = inject(Doors);
  private readonly draft = inject(JobDraft);
  private readonly formats = inject(Formats);
  private readonly questions = inject(OfferQuestions);
  private readonly given = inputOf(offerToFavorites);
  protected readonly origin = this.given?.origin;
  /** People have shown interest, or were invited: the offer is about that. */
  private readonly isOfferWithNegos = !!this.given?.id.length;
  protected readonly isInWizard = !!inject(Flow, { optional: true });

  protected readonly favorites = signal<readonly FavoriteWithShifts[]>([]);
  /** The names of those who were chosen, but can't get this offer. */
  protected readonly withoutPrice = signal('');
  private readonly shifts = computed(() => this.favorites().flatMap((favorite) => favorite.shifts));
  private readonly selected = computed(() => this.shifts().filter((shift) => shift.selected));
  protected readonly isVolunteerJob = computed(() => this.shifts()[0]?.target === JobTarget.Volunteer);
  protected readonly isJobDay = computed(() => this.shifts()[0]?.type === JobType.Jobday);
  protected readonly isFreelance =
    !this.isOfferWithNegos && (this.draft.isFixedFreelanceProlong() || !!this.given?.freelanceJob);
  protected readonly termsAccepted = signal(true);
  /** For temps the last page asks, if nobody has checked it yet. */
  protected readonly identityverificationNeeded = this.isFreelance && !!this.features['idverification'];
  protected readonly idverificationAccepted = signal(false);
  protected readonly showFlexiBufferingInformation = signal(false);
  protected readonly progress = computed(() => ((this.draft.currentStepVal() + 1) / this.draft.jobSteps()) * 100);
  protected readonly canContinue = computed(
    () =>
      this.termsAccepted() &&
      (!this.identityverificationNeeded || this.idverificationAccepted()) &&
      this.selected().length > 0,
  );
  protected readonly checking = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.given || (!this.isOfferWithNegos && !this.draft.job().shifts.length)) return this.backToOpener();
    // On the way back from the last page the choice of shifts stays.
    if (this.loaded()) return;
    const shifts = this.isOfferWithNegos ? await this.ctrl.getShiftsDetail(this.given.id) : this.createShifts();
    const people = toPeople(shifts);
    // Who is chosen for a new job gets all of it.
    const offered = this.isOfferWithNegos ? people.flatMap((one) => forOnePerson(one.shifts)) : shifts;
    const ticked = (shift: OfferShift) => ({ selected: offered.includes(shift), chosen: offered.includes(shift) });
    this.favorites.set(
      people.map((one) => ({ ...one, shifts: one.shifts.map((shift) => ({ ...shift, ...ticked(shift) })) })),
    );
    const mayChangeStatute =
      this.ctrl.customer.country === Country.Belgium && !this.isJobDay() && !this.isVolunteerJob();
    if (mayChangeStatute) await this.checkStatutes();
  }

  private createShifts(): OfferShift[] {
    const { job, selectedFavorites, jobValidationRes } = this.draft.values();
    if (this.isFreelance || !jobValidationRes)
      return selectedFavorites.flatMap((one) => job.shifts.map((shift) => createShiftFromJob(shift, one, job)));
    const { candidates: priced = [] } = jobValidationRes as JobValidation;
    const left = selectedFavorites.filter((candidate) => !priced.some(({ id }) => id === candidate.id));
    this.withoutPrice.set(this.formats.names(left.map((one) => fullName.transform(one, 'fullNameIfAvailable'))));
    return selectedFavorites.flatMap((candidate) =>
      priced
        .filter(({ id }) => id === candidate.id)
        .map((one) => createShiftFromCandidateAndJobValidationResponse(one, candidate, job)),
    );
  }

  /** By the next quarter somebody may no longer work as a flexi-jobber. */
  private async checkStatutes(): Promise<void> {
    const shifts = await Promise.all(
      this.favorites().map(async (favorite) => {
        const answer = await quietly(this.ctrl.jService.getBasicCandidateById(favorite.id));
        const candstatute = (answer?.status === 'OK' && answer.result.statute) || CandidateStatute.Normal;
        return favorite.shifts.map(({ at }) => ({ at, candstatute }));
      }),
    );
    this.showFlexiBufferingInformation.set(isFlexiBufferingInfoNeeded(shifts.flat()));
  }

  protected replace(changed: FavoriteWithShifts): void {
    this.favorites.update((favorites) => favorites.map((one) => (one.id === changed.id ? changed : one)));
  }

  protected doPayment(): Promise<void> {
    return this.checking.run(
      () => this.mayOffer(),
      (may) => may && this.openReservePaymentScreen(),
    );
  }

  private async mayOffer(): Promise<boolean> {
    if (this.isOfferWithNegos) {
      const own = this.selected().filter(({ candid }) => candid === this.favorites()[0].id);
      if (!(await this.questions.areFree(own))) return false;
    } else if (this.favorites().some(({ shifts }) => forOnePerson(shifts).length < shifts.length)) {
      await this.alerts.alertOk(this._('sendOffer.allAtOnce'));
      return false;
    }
    const workhistory = await this.ctrl.getWorkHistoriesToCheck(
      this.favorites().map(({ id, shifts: [first] }) => ({
        id,
        firstname: first.candfirstname,
        lastname: first.candlastname,
        callingname: first.candcallingname,
        aboutpicturl: first.candpicturl,
        type: first.favoritetype,
        contractphase: first.contractphase,
        subfunction: first.subfunction,
        subfunctionname: first.functionname,
      })),
    );
    return !workhistory.length || !!(await this.ctrl.brxModalService.modal(ConfirmWorkHistoryPage, { workhistory }));
  }

  private openReservePaymentScreen(): Promise<unknown> {
    const { origin, jobId, freelanceJob } = this.given!;
    const shifts = this.selected();
    if (this.isFreelance) {
      const currentFlow = freelanceJob ? 'directoffer' : 'prolong';
      return this.doors.open(offerFreelance, { currentFlow, offered: shifts, freelanceJob, origin });
    }
    if (!this.isOfferWithNegos) return this.doors.open(confirmOffer, { shifts, origin });
    const id = shifts.map(({ negotiation }) => negotiation);
    const jobType = shifts[0].type ?? JobType.Normal;
    return this.doors.open(offerShifts, { id, chosen: id, selectable: false, jobType, origin, jobId });
  }
}
