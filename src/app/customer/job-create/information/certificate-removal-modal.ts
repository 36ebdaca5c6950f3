import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { BaseModal } from '#shared/dialogs/base-modal';
import { CountPipe } from '#shared/formats/count-pipe';

export interface CandidateToRemove {
  readonly id: number;
  readonly displayName: string;
  readonly pictureUrl: string;
  readonly statuteName: string;
  readonly shouldBeRemoved: boolean;
}

/** Some of the chosen people lack a certificate. Gives true to go on without them. */
@Component({
  selector: 'brx-certificate-removal-modal',
  imports: [Avatar, Button, CountPipe, Label, Pill, Row, TranslatePipe],
  template: `
    <h2>{{ 'tk.certificates.removecandidate.title' | translate }}</h2>
    <p>{{ 'tk.certificates.removecandidate.explain' | translate }}</p>
    <div class="rows">
      @for (person of candidates; track person.id) {
        <bxs-row still [name]="person.displayName">
          <bxs-avatar start size="size32" [src]="person.pictureUrl" />
          @if (person.statuteName) {
            <bxs-pill small variant="rectangle" color="tropical-blue" [selectable]="false">{{
              person.statuteName
            }}</bxs-pill>
          }
          @if (person.shouldBeRemoved) {
            <bxs-label status="danger" icon="circle-xmark">
              {{ 'tk.certificates.removecandidate.text' | translate }}
            </bxs-label>
          } @else {
            <bxs-label status="success" icon="circle-check">
              {{ 'tk.certificates.removecandidate.keep' | translate }}
            </bxs-label>
          }
        </bxs-row>
      }
    </div>
    <div class="answers">
      <bxs-button class="outline secondary" expand="block" (click)="dismiss()">{{
        'tk.cancel' | translate
      }}</bxs-button>
      <bxs-button expand="block" (click)="dismiss(true)">
        {{ 'tk.certificates.removecandidate.confirm' | count: removed }}
      </bxs-button>
    </div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2,
    p {
      margin: 0;
    }
  `,
})
export class CertificateRemovalModal extends BaseModal {
  protected readonly candidates = this.modalParams.get<readonly CandidateToRemove[]>('candidates');
  protected readonly removed = this.candidates.filter(({ shouldBeRemoved }) => shouldBeRemoved).length;
}
