import { Component, input } from '@angular/core';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import type { PillColor } from '#design-system/pill/pill-types';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';

export interface ContractCardConfig {
  readonly title: string;
  readonly imageUrl?: string;
  readonly company?: string;
  readonly pill?: { readonly text: string; readonly color?: PillColor; readonly icon?: string };
  readonly from?: Date;
  /** A date that is already written out. */
  readonly displayDate?: string;
  readonly jointCommitee?: string;
  readonly location?: string;
}

/** One job or offer at a glance. */
@Component({
  selector: 'brx-shared-contract-card',
  imports: [DateFormatPipe, Icon, Pill],
  templateUrl: './shared-contract-card.html',
  styleUrl: './shared-contract-card.scss',
})
export class SharedContractCard {
  readonly config = input.required<ContractCardConfig>();
}
