import { Component, computed, inject, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, map, switchMap, take, timer } from 'rxjs';
import { dateTimeToDateString, type DateValue } from '#core/common/dates/dates';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { isAsRead, Outdated } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { StoredFile } from '#shared/documents/stored-file';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerDeclineCertificatesModalComponent } from './customer-decline-certificates-modal-component';

export interface CertificateToValidate {
  readonly certificateTitle: string;
  readonly expiryDate: DateValue | null;
  readonly fileId: string;
  readonly fileUrl: string;
  readonly candidateCertificateId: number;
  readonly candidateId: number;
}

/** Nobody approves a certificate without a look at it. */
const secondsToLook = 5;
const closest = 9;

/** The same day can be written differently. */
const contentOf = ({ fileId, expiryDate }: Pick<CertificateToValidate, 'fileId' | 'expiryDate'>) => ({
  fileId,
  expires: expiryDate ? dateTimeToDateString(expiryDate) : '',
});

/** The customer checks certificates one by one. Gives true if all are approved. */
@Component({
  selector: 'brx-customer-validate-certificates-modal',
  imports: [Button, Checkbox, DateFormatPipe, Icon, ScreenFrame, StoredFile, TranslatePipe],
  templateUrl: './customer-validate-certificates-modal-component.html',
  styleUrl: './customer-validate-certificates-modal-component.scss',
})
export class CustomerValidateCertificatesModalComponent extends BasePage {
  override readonly screenName = 'validate-certificates';
  private readonly certificatesService = inject(CandidateCertificatesService);
  private readonly modalService = inject(BrxModalService);

  private readonly certificates = signal(inject(ModalParams).get<readonly CertificateToValidate[]>('certificates'));
  protected readonly certificateNbrsMax = this.certificates().length;
  protected readonly certificateNbrsActual = signal(0);
  protected readonly certificate = computed(() => this.certificates()[this.certificateNbrsActual()]);
  protected readonly counter = toSignal(
    toObservable(this.certificate).pipe(
      switchMap(() => timer(0, 1000).pipe(take(secondsToLook + 1))),
      map((passed) => secondsToLook - passed),
    ),
    { initialValue: secondsToLook },
  );
  protected readonly zoom = signal(0);
  protected readonly declarationValidation = signal(false);
  private approve = true;
  readonly approving = action();

  protected zoomBy(step: 1 | -1): void {
    this.zoom.update((zoom) => Math.min(closest, Math.max(0, zoom + step)));
  }

  protected approveCertificate(): Promise<void> {
    const { candidateId, candidateCertificateId } = this.certificate();
    return this.approving.run(
      async () => {
        await this.demandSeen();
        await this.certificatesService.approveCertificate(candidateId, candidateCertificateId);
      },
      () => this.showNext(),
    );
  }

  /** The candidate may have replaced it meanwhile: then the new one is there to look at. */
  private readonly demandSeen = async (): Promise<void> => {
    const seen = this.certificate();
    const held = await firstValueFrom(this.certificatesService.getCandidateCertificates(seen.candidateId));
    const now = held.find(({ candidateCertificateId }) => candidateCertificateId === seen.candidateCertificateId);
    if (!now) return;
    const { fileId, fileUrl, expiresAt: expiryDate } = now;
    if (isAsRead(contentOf({ fileId, expiryDate }), contentOf(seen))) return;
    const newer = { ...seen, expiryDate, fileId, fileUrl };
    this.certificates.update((all) => all.map((one) => (one === seen ? newer : one)));
    this.startAnew();
    throw new Outdated();
  };

  protected async declineCertificate(): Promise<void> {
    const { candidateId, candidateCertificateId: certificateCandidateId } = this.certificate();
    const given = { candidateId, certificateCandidateId, demandSeen: this.demandSeen };
    const options = { injector: this.injector };
    if (!(await this.modalService.openModal<boolean>(CustomerDeclineCertificatesModalComponent, given, options)))
      return;
    this.approve = false;
    await this.showNext();
  }

  private async showNext(): Promise<void> {
    if (this.certificateNbrsActual() + 1 >= this.certificateNbrsMax) {
      await this.modalService.dismiss(this.approve);
      return;
    }
    this.startAnew();
    this.certificateNbrsActual.update((index) => index + 1);
  }

  private startAnew(): void {
    this.declarationValidation.set(false);
    this.zoom.set(0);
  }

  override goBack(): Promise<boolean> {
    return this.modalService.dismiss(false);
  }
}
