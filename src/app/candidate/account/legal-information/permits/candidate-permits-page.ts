import { Component, computed, effect, inject, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { isEeaCountry } from '#core/common/identity/identity-documents';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { FormErrors } from '#design-system/form-control/form-errors';
import { SharedCountriesService } from '#domain/country/shared-countries-service';
import { ResidencePermitDEService } from '#domain/documents/residence-permit-de-service';
import { ResidencePermitService } from '#domain/documents/residence-permit-service';
import { WorkPermitDEService } from '#domain/documents/work-permit-de-service';
import { WorkPermitService } from '#domain/documents/work-permit-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';
import { PermitDraft } from './permit-draft';

/** The permits that people from elsewhere need to live and work here, and until when they hold. */
@Component({
  selector: 'brx-candidate-permits',
  imports: [Button, DatePicker, FormErrors, FormsModule, PaperSideUpload, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.legalinformation.permits' | translate">
      @for (permit of required(); track permit) {
        <h2>{{ permit.road.title | translate }}</h2>
        <section class="card fields">
          @if (permit.road.hasPictures) {
            <brx-paper-side-upload label="account.uploadfile.frontside" [side]="permit.front" />
            <brx-paper-side-upload label="account.uploadfile.backside" [side]="permit.back" />
          }
          <div>
            <bxs-date-picker
              required
              popupDisplay="bottom"
              [label]="permit.road.dateLabel | translate"
              [placeholder]="'settings.availability.selectdates' | translate"
              [min]="today"
              [setText]="'datetime.done' | translate"
              [ngModel]="permit.expiresAt()"
              (ngModelChange)="permit.setDate($event)"
            />
            @if (permit.hasExpired()) {
              <tbx-form-errors [errors]="['legal.expired' | translate]" />
            }
          </div>
        </section>
      } @empty {
        <section class="card message">
          <p>{{ 'account.permits.none' | translate }}</p>
        </section>
      }
      @if (required().length) {
        <bxs-button
          footer
          expand="block"
          [hidden]="!hasChanged()"
          [disabled]="!canSave()"
          [loading]="saving()"
          (click)="save()"
        >
          {{ 'tk.save' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class CandidatePermitsPage extends BasePage {
  readonly screenName = 'Candidate-permits';
  override readonly route = CandidateRoutes.permits;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly flow = inject(Flow, { optional: true });
  private readonly countriesService = inject(SharedCountriesService);
  private readonly isGerman = this.ctrl.candidate.country === Country.Germany;
  private readonly residencePermitService = this.isGerman
    ? inject(ResidencePermitDEService)
    : inject(ResidencePermitService);
  private readonly workPermitService = this.isGerman ? inject(WorkPermitDEService) : inject(WorkPermitService);

  /** Somebody whose papers show that they need a permit is asked for it, whatever is known so far. */
  readonly showWorkPermit = input<boolean>();

  protected readonly today = new Date();
  private readonly residencePermit = new PermitDraft({
    title: 'account.permits.uploadresidencepermit',
    dateLabel: 'account.permits.expirationresidence',
    hasPictures: !this.isGerman,
    load: () => this.residencePermitService.getResidencePermit(this.ctrl.candidate.id),
    save: (permit) => this.residencePermitService.saveResidencePermit(this.ctrl.candidate.id, permit),
  });
  private readonly workPermit = new PermitDraft({
    title: 'account.permits.uploadworkpermit',
    dateLabel: 'account.permits.expirationwork',
    hasPictures: !this.isGerman,
    load: () => this.workPermitService.getWorkPermit(this.ctrl.candidate.id),
    save: (permit) => this.workPermitService.saveWorkPermit(this.ctrl.candidate.id, permit),
  });
  protected readonly required = computed(() =>
    [this.residencePermit, this.workPermit].filter(({ isRequired }) => isRequired()),
  );
  protected readonly hasChanged = computed(() => this.required().some(({ isChanged }) => isChanged()));
  protected readonly canSave = computed(
    () => this.hasChanged() && this.required().every(({ isComplete }) => isComplete()),
  );
  readonly saving = action();

  constructor() {
    super();
    // Pictures from a phone's camera are no input that the flow could see.
    effect(() => this.hasChanged() && this.flow?.holdInput());
  }

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [needsWorkPermit] = await Promise.all([
      this.isFromOutsideEurope(),
      this.residencePermit.load(),
      this.workPermit.load(),
    ]);
    if (needsWorkPermit || this.showWorkPermit()) this.workPermit.isRequired.set(true);
  }

  protected save(): Promise<void> {
    return this.saving.run(
      async () => {
        for (const permit of this.required()) if (permit.isChanged()) await permit.save();
      },
      () => {
        // As a step on the way to an identity document: what has been saved can't be lost by going back.
        this.flow?.holdInput(false);
        return this.ctrl.saved(this);
      },
    );
  }

  /** Only France asks all of them for a permit to work. */
  private async isFromOutsideEurope(): Promise<boolean> {
    if (this.activeUser.country !== Country.France) return false;
    const countries = await firstValueFrom(this.countriesService.getCountries());
    const { nationality } = this.ctrl.candidate;
    return !!nationality && !isEeaCountry(countries, nationality);
  }
}
