import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { Avatar } from '#design-system/avatar/avatar';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import { Pill } from '#design-system/pill/pill';
import { Facts } from '#shared/formats/facts';
import { PlacePipe } from '#shared/formats/number-pipes';
import { InstantContractTag } from '#shared/work/badges/instant-contract-tag';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import type { VacanciesCandidateGroupedVacancy } from '../cards/vacancies-candidate-vacancy';

/**
 * What all cards of the carousel say: what the work is, for whom and where. Further facts carry the attribute "fact",
 * what there is to share "share"; the pay and the buttons are its content.
 */
@Component({
  selector: 'brx-vacancy-card',
  imports: [Avatar, Facts, Icon, InstantContractTag, Label, Picture, Pill, PlacePipe, TranslatePipe, VacancyTypeBadge],
  templateUrl: './vacancy-card.html',
  styleUrl: './vacancy-card.scss',
})
export class VacancyCard {
  readonly vacancy = input.required<VacanciesCandidateGroupedVacancy>();
  readonly favoriteClick = output();

  protected readonly isInstant = computed(() => {
    const { hasMultipleInvites, invites } = this.vacancy();
    return !hasMultipleInvites && invites[0].isInstantContract;
  });
  protected readonly isFlex = computed(() => {
    const { hasMultipleInvites, isFlexJob, vacancyType } = this.vacancy();
    return isFlexJob && (hasMultipleInvites || vacancyType !== CandidateInviteVacancyType.JobDay);
  });
}
