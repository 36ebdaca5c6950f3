import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { Formats } from '#shared/formats/formats';
import { Pay } from '#shared/money/pay';
import { SharedContractCard } from '#shared/work/contracts/shared-contract-card';
import type { Search } from './autobackup-day';

/** Who can't come, and who comes instead. */
@Component({
  selector: 'brx-autobackup-found',
  imports: [Avatar, DurationPipe, Icon, Label, Pay, Row, SharedContractCard, TranslatePipe],
  template: `
    <h2>
      {{
        'tk.autoBackup.customer.notification.backupFound.title'
          | translate: { candidate: autoBackupData().cancelled?.name ?? ('tk.regular.somebody' | translate) }
      }}
    </h2>
    <brx-shared-contract-card [config]="autoBackupData().card" />
    @if (autoBackupData().cancelled; as person) {
      <div class="rows">
        <bxs-row still [name]="person.name">
          <bxs-avatar start size="size48" [src]="person.pictureUrl ?? undefined" />
          <bxs-label icon="circle-xmark" status="danger">{{ 'tk.regular.cantCome' | translate }}</bxs-label>
        </bxs-row>
      </div>
    }
    @if (autoBackupData().standIn; as person) {
      <bxs-icon name="arrow-down" />
      <div class="rows">
        <bxs-row still [name]="person.name">
          <bxs-avatar start size="size48" [src]="person.pictureUrl ?? undefined" />
          <bxs-label icon="circle-check" status="success">
            {{ 'tk.autoBackup.customer.notification.backupFound.backupOfferAccepted' | translate }}
          </bxs-label>
          @if (person.kpi?.score; as score) {
            <bxs-label icon="star">{{ formats.number(score, 1) }}/5</bxs-label>
          }
          @if (workedHours(); as hours) {
            <bxs-label icon="clock">
              {{ 'tk.regular.worked' | translate: { hours: (hours * 60 | duration) } }}
            </bxs-label>
          }
          <bxs-label icon="location-dot">
            {{
              'tk.autoBackup.customer.notification.backupFound.distanceToWork'
                | translate: { distanceToWork: formats.number(person.distanceToWork, 1) }
            }}
          </bxs-label>
          <brx-pay end [amount]="person.wage" [what]="'jobdetail.netto' | translate" />
        </bxs-row>
      </div>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2 {
      margin: 0;
    }

    :host > bxs-icon {
      justify-self: center;
    }
  `,
})
export class AutobackupFound {
  protected readonly formats = inject(Formats);
  readonly autoBackupData = input.required<Search>();

  protected readonly workedHours = computed(() =>
    Math.floor((this.autoBackupData().standIn?.kpi?.workedMinutes ?? 0) / 60),
  );
}
