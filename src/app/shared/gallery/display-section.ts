import { Component, inject, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { HighlightBadge } from '../work/badges/highlight-badge';
import { InstantContractTag } from '../work/badges/instant-contract-tag';
import { QrInfoButton } from '../work/badges/qr-info-button';
import { VacancyTypeBadge } from '../work/badges/vacancy-type-badge';
import { CarouselContainerWrapper } from '../frame/carousel/carousel-container-wrapper';
import { CarouselSlideWrapper } from '../frame/carousel/carousel-slide-wrapper';
import { CostCenterErrorModal } from '../money/cost-center-error-modal';
import { PdfViewer } from '../documents/pdf-viewer';
import { AmountPipe } from '../formats/amount-pipe';
import { DateFormatPipe } from '../formats/date-format-pipe';
import { JobNotContractReadyModal } from '../work/job-profile/job-not-contract-ready-modal';
import { JobProfileIncompleteModal } from '../work/job-profile/job-profile-incomplete-modal';
import { WarningMessageBox } from '../frame/messages/warning-message-box';
import { demoPdf } from './demo-pdf';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { PaymentSpeed } from '../money/payment-speed/payment-speed';
import { WorkScheduleDays } from '../work/schedule/work-schedule-days';
import { JobShifts } from '../work/shift-times/job-shifts';
import { TimerComponent } from '../work/timer/timer';
import { buildUploadedFileInfo } from '../documents/upload/uploaded-file-info';
import { type ChosenFile, UploadPhotoOrFileComponent } from '../documents/upload/upload-photo-or-file';

@Component({
  selector: 'brx-display-section',
  imports: [
    AmountPipe,
    Button,
    CarouselContainerWrapper,
    CarouselSlideWrapper,
    DateFormatPipe,
    HighlightBadge,
    InstantContractTag,
    JobShifts,
    PaymentSpeed,
    PdfViewer,
    QrInfoButton,
    ReactiveFormsModule,
    Specimen,
    TimerComponent,
    UploadPhotoOrFileComponent,
    VacancyTypeBadge,
    WarningMessageBox,
    WorkScheduleDays,
  ],
  template: `
    <bxs-specimen name="Upload" stacked>
      <brx-upload-photo-or-file
        label="Your certificate"
        body="A photo or a scan of both sides."
        required
        [formControl]="file"
        [uploadedFile]="stored()"
        (onFileRemove)="stored.set(null)"
      />
      <bxs-button class="small outline" [disabled]="!file.value" (click)="upload()">Upload it</bxs-button>
      <bxs-button class="small outline" [disabled]="!file.value" (click)="file.reset()">Fail to upload it</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Badges">
      <brx-vacancy-type-badge type="Interim" />
      <brx-vacancy-type-badge type="Freelance" />
      <brx-highlight-badge type="Elite" />
      <brx-highlight-badge type="TopMatch" />
      <brx-highlight-badge type="EITI" />
      <brx-instant-contract-tag />
      <brx-qr-info-button showInfoIcon />
    </bxs-specimen>
    <bxs-specimen name="Words and numbers" stacked>
      <span>{{ day | df: 'DD d MM yy' }}, {{ 12.5 | amount }}</span>
      <brx-work-schedule-days showDates [days]="days" />
      <brx-job-shifts [job]="job" />
      <brx-payment-speed cand [speed]="7" />
      <brx-timer class="checkin__timer" initial="13330" />
    </bxs-specimen>
    <bxs-specimen name="Warning" stacked>
      <brx-warning-message-box
        showArrow
        title="Your identity card expires soon"
        description="Upload the new one to keep working."
      />
    </bxs-specimen>
    <bxs-specimen name="Carousel" stacked>
      <brx-carousel-container-wrapper pagination>
        @for (slide of [1, 2, 3]; track slide) {
          <brx-carousel-slide-wrapper
            ><p>Slide {{ slide }}</p></brx-carousel-slide-wrapper
          >
        }
      </brx-carousel-container-wrapper>
    </bxs-specimen>
    <bxs-specimen name="Document" stacked>
      <brx-pdf-viewer [src]="document" (failed)="pdfProblem.set('This is no PDF')" />
      <output>{{ pdfProblem() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Small modals">
      <bxs-button class="small outline" (click)="openIncomplete()">Profile incomplete</bxs-button>
      <bxs-button class="small outline" (click)="openNotReady()">Profile not ready</bxs-button>
      <bxs-button class="small outline" (click)="openCostCenters()">Cost centres</bxs-button>
    </bxs-specimen>
  `,
})
export class DisplaySection {
  private readonly modals = inject(BrxModalService);
  readonly day = new Date(2026, 2, 14);
  readonly days = [
    { at: this.day, slots: [{ from: 540, to: 1020, break: 30 }] },
    { at: new Date(2026, 2, 20), slots: [] },
  ];
  readonly job = {
    shifts: [
      { at: this.day, parts: [{ start: 540, stop: 1020 }] },
      { at: new Date(2026, 2, 15), parts: [{ start: 1080, stop: 1500 }] },
    ],
  };
  readonly file = new FormControl<ChosenFile | null>(null);
  readonly document = new Blob([demoPdf]);
  readonly pdfProblem = signal('');
  readonly stored = signal<ReturnType<typeof buildUploadedFileInfo> | null>(null);

  upload(): void {
    const { url, blob } = this.file.value!;
    this.stored.set({ ...buildUploadedFileInfo(blob, url, this.day), fileName: blob.name });
  }

  openIncomplete(): void {
    void this.modals.openBottomModal(JobProfileIncompleteModal, { contractType: 'Interim', amountOfSteps: 3 });
  }

  openNotReady(): void {
    void this.modals.openBottomModal(JobNotContractReadyModal, { contractType: 'Freelance' });
  }

  openCostCenters(): void {
    void this.modals.openModal(CostCenterErrorModal);
  }
}
