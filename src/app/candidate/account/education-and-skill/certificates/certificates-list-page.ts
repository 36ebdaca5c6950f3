import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCertificate } from '#api/core/models/references';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import {
  CandidateCertificatesService,
  type CheckedCertificate,
} from '#domain/documents/candidate-certificates-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CertificateCard } from './certificate-card';

interface CertificateRow {
  readonly certificateId: number;
  readonly kind?: ApiCertificate;
  readonly stored?: CheckedCertificate;
}

/** The professional certificates of a candidate. */
@Component({
  selector: 'brx-certificates-list',
  imports: [Button, CertificateCard, Icon, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.account.educationandskills.certifications.title' | translate">
      @for (row of rows(); track row) {
        <brx-certificate-card
          [certificateId]="row.certificateId"
          [kind]="row.kind"
          [stored]="row.stored"
          (deleted)="deleteFormValue(row)"
        />
      } @empty {
        <p>{{ 'tk.account.educationandskills.certifications.description' | translate }}</p>
      }
      <bxs-button class="add" [disabled]="!others().length" (click)="addCertificates()">
        <bxs-icon name="plus" /> {{ 'tk.account.educationandskills.certifications.add' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CertificatesListPage extends BasePage {
  readonly screenName = 'Education-And-Skill-Certificates';
  override readonly route = CandidateRoutes.educationAndSkillProfessionalCertifications;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly certificates = inject(CandidateCertificatesService);
  private readonly references = inject(ReferenceService);
  private readonly selectorService = inject(BrxSelectorService);

  private readonly kinds = signal<readonly ApiCertificate[]>([]);
  protected readonly rows = signal<readonly CertificateRow[]>([]);
  protected readonly others = computed(() =>
    this.kinds().filter(({ id }) => !this.rows().some(({ certificateId }) => certificateId === id)),
  );

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [certificates, kinds] = await Promise.all([
      firstValueFrom(this.certificates.getCandidateCertificates(this.ctrl.candidate.id)),
      firstValueFrom(this.references.getCertificates()),
    ]);
    this.kinds.set(kinds);
    this.rows.set(
      certificates.map((stored) => {
        const { certificateId } = stored;
        return { certificateId, stored, kind: kinds.find(({ id }) => id === certificateId) };
      }),
    );
  }

  protected async addCertificates(): Promise<void> {
    const items = this.others().map((kind) => ({ id: kind.id, name: kind.shortname, kind }));
    const title = this._('tk.account.educationandskills.certifications.choose');
    const { choice } = await this.selectorService.open(title, items);
    if (choice) this.rows.update((rows) => [...rows, { certificateId: choice.id, kind: choice.kind }]);
  }

  protected deleteFormValue(row: CertificateRow): void {
    this.rows.update((rows) => rows.filter((one) => one !== row));
  }
}
