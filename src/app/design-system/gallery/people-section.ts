import { Component, signal } from '@angular/core';
import { Avatar } from '../avatar/avatar';
import { AvatarSize } from '../avatar/avatar-size';
import { GroupAvatar } from '../avatar/group-avatar';
import type { GroupAvatarPerson } from '../avatar/group-avatar';
import { CandidateCard } from '../candidate-card/candidate-card';
import { defaultCandidateCardConfig } from '../candidate-card/candidate-card-config';
import type { CandidateCardConfig } from '../candidate-card/candidate-card-config';
import { CircleCountdown } from '../circle-countdown/circle-countdown';
import { IconType } from '../icon/icon-types';
import { StarRating } from '../star-rating/star-rating';
import { StarSize } from '../star-rating/star-size';
import { emma, lina, noah } from './demo-people';
import { Specimen } from './specimen';

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000 + 500);
const labels = { day: 'd', hour: 'h', minute: 'min', second: 's', timeLeft: 'left' };

@Component({
  selector: 'bxs-people-section',
  imports: [Avatar, CandidateCard, CircleCountdown, GroupAvatar, Specimen, StarRating],
  templateUrl: './people-section.html',
  styles: `
    bxs-candidate-card {
      flex: 1 1 20rem;
      padding: var(--space-4);
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }
  `,
})
export class PeopleSection {
  readonly emma = emma;
  readonly noah = noah;
  readonly avatarSizes = Object.values(AvatarSize);
  readonly badges = Object.values(IconType);
  readonly group: readonly GroupAvatarPerson[] = [
    { id: 1, type: 'candidate', image: emma },
    { id: 2, type: 'candidate', image: noah },
    { id: 3, type: 'customer' },
  ];

  readonly starSizes = Object.values(StarSize);
  readonly given = signal(3);

  readonly labels = labels;
  readonly countdowns = [70, 30, 5, 0.7, 0.01, -1].map((hours) => ({ start: inHours(-10), end: inHours(hours) }));

  readonly taps = signal(0);
  readonly cards: readonly CandidateCardConfig[] = [
    {
      ...defaultCandidateCardConfig,
      avatarUrl: emma,
      avatarType: IconType.heart,
      cardTitle: 'Emma Peeters',
      componentSize: 'large',
      cardSubtitles: [['Barista', 'Ghent', '4 km'], ['Available this weekend']],
      isInterim: true,
      isInterimReady: true,
      isFreelance: true,
      isTopMatch: true,
      showStarRating: true,
      starRatingValue: 4.5,
      starRatingTotalRatings: 23,
      cardClickFunction: () => this.taps.update((taps) => taps + 1),
    },
    {
      ...defaultCandidateCardConfig,
      avatarUrl: noah,
      avatarType: IconType.none,
      cardTitle: 'Noah Van den Broeck-Vandermeulen',
      componentSize: 'medium',
      cardSubtitles: [['Geschirrspüler und Küchenhilfe in der Gemeinschaftsverpflegung']],
      cardSubtitlesMaxLength: 40,
      isStudent: true,
      isStudentReady: true,
      isElite: true,
      isAutoBackup: true,
      showCountdown: true,
      countdownLabels: { ...labels, timeLeft: '' },
      countdownStartDate: inHours(-12),
      countdownExpireDate: inHours(16),
      warnings: ['<i class="fa-light fa-clock"></i> Answer today: two others asked him too'],
    },
    {
      ...defaultCandidateCardConfig,
      avatarUrl: lina,
      avatarType: IconType.euro,
      cardTitle: 'Lina',
      componentSize: 'small',
      cardSubtitles: [['Reception', 'since 2024']],
      cardSubtitlesColor: 'light',
      isFlex: true,
      isFlexReady: true,
      isEiti: true,
      dangers: ['<i class="fa-light fa-circle-exclamation"></i> Identity card has expired'],
      infos: ['<i class="fa-light fa-circle-info"></i> Works for you on Fridays'],
    },
  ];
}
