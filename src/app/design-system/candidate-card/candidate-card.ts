/*
 * Turns one candidate record into the lists and values that the card's template draws. Computed
 * signals derive the highlights, statutes, countdown and remarks, so these follow when the config
 * input receives another object. The avatar size and the cut subtitles are instead settled once,
 * in ngOnInit, before the first rendering. A click on the host runs the record's own function, if
 * there is one.
 */
import { Component, computed, input, output, signal } from '@angular/core';
import type { OnInit } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '../avatar/avatar';
import { AvatarSize } from '../avatar/avatar-size';
import { CircleCountdown } from '../circle-countdown/circle-countdown';
import { Pill } from '../pill/pill';
import { PillColor } from '../pill/pill-types';
import { StarRating } from '../star-rating/star-rating';
import type { CandidateCardConfig } from './candidate-card-config';

/**
 * Keyed by plain string with undefined allowed, so the compiler makes ngOnInit provide for a size
 * outside the table.
 */
const avatarSizes: Record<string, AvatarSize | undefined> = {
  small: AvatarSize.size32,
  medium: AvatarSize.size48,
  large: AvatarSize.size80,
};

const highlights = [
  { flag: 'isElite', text: 'candidate-highlight.Elite', color: PillColor.Navy },
  { flag: 'isTopMatch', text: 'candidate-highlight.TopMatch', color: PillColor.Saphire },
  { flag: 'isAutoBackup', text: 'candidate-highlight.Normal', color: PillColor.TeaGreen },
  { flag: 'isEiti', text: 'candidate-highlight.EITI', color: PillColor.Lavender },
] as const;

/**
 * The order here is the order of the pills. The constant assertion keeps the flags as literal
 * types, which lets the compiler check that a matching Ready field exists for each.
 */
const statutes = [
  { flag: 'isInterim', text: 'tk.vacancyType.interim', color: PillColor.TropicalBlue },
  { flag: 'isFreelance', text: 'tk.vacancyType.freelance', color: PillColor.MimiPink },
  { flag: 'isStudent', text: 'tk.vacancyType.student', color: PillColor.TropicalBlue },
  { flag: 'isWorkStudent', text: 'tk.candidate.statue.workStudent', color: PillColor.TropicalBlue },
  { flag: 'isFlex', text: 'tk.vacancyType.flex', color: PillColor.TropicalBlue },
  { flag: 'isNormal', text: 'tk.vacancyType.normal', color: PillColor.TropicalBlue },
] as const;

/**
 * One person at a glance, with room for an amount (attribute "end"). A change is shown when the screen hands over a new
 * record.
 */
@Component({
  selector: 'bxs-candidate-card',
  imports: [Avatar, CircleCountdown, Pill, StarRating, TranslatePipe],
  templateUrl: './candidate-card.html',
  styleUrl: './candidate-card.scss',
  host: {
    '[class]': 'config().componentSize',
    '[class.clickable]': '!!config().cardClickFunction',
    '(click)': 'config().cardClickFunction?.()',
  },
})
export class CandidateCard implements OnInit {
  readonly config = input.required<CandidateCardConfig>();

  readonly countdownExpired = output();

  protected readonly avatarSize = signal<AvatarSize>(AvatarSize.size48);

  /** To clean markup takes a phone as long as the rest of the card, and few texts have any. */
  protected readonly isPlain = (text: string) => !/[<&]/.test(text);
  protected readonly highlights = computed(() => highlights.filter(({ flag }) => this.config()[flag]));
  protected readonly statutes = computed(() =>
    statutes
      .filter(({ flag }) => this.config()[flag])
      .map(({ flag, text, color }) => {
        const isReady = this.config()[`${flag}Ready`];
        return {
          text,
          color: isReady ? color : PillColor.LightGoldenrodYellow,
          icon: isReady ? '' : 'fa-light fa-triangle-exclamation',
        };
      }),
  );
  /**
   * Gives the template one complete object or nothing, so it need not check the dates itself.
   */
  protected readonly countdown = computed(() => {
    const { showCountdown, countdownLabels, countdownStartDate, countdownExpireDate } = this.config();
    if (!showCountdown || !countdownLabels || !countdownStartDate || !countdownExpireDate) return undefined;
    return { labels: countdownLabels, start: countdownStartDate, end: countdownExpireDate };
  });
  protected readonly remarks = computed(() => {
    const { dangers, warnings, infos } = this.config();
    return [
      ...dangers.map((text) => ({ text, status: 'danger' })),
      ...warnings.map((text) => ({ text, status: 'warning' })),
      ...infos.map((text) => ({ text, status: 'info' })),
    ];
  });

  /** Avatar size and cut subtitles belong to the first record; screens read the cut texts back from it. */
  ngOnInit(): void {
    // A required input can't be read in the constructor yet, hence this hook.
    const config = this.config();
    this.avatarSize.set(avatarSizes[config.componentSize] ?? AvatarSize.size48);
    const longest = config.cardSubtitlesMaxLength ?? 0;
    // Puts new arrays on the caller's own record, so the shared empty default list stays
    // untouched. The signal doesn't notice such a write; the cut texts show because the template
    // is rendered after this hook.
    if (longest > 0) config.cardSubtitles = config.cardSubtitles.map((line) => line.map((text) => cut(text, longest)));
  }
}

/**
 * With a longest of 4, 'ab   cdef' is sliced to 'ab' and two spaces, trimmed to 'ab' and given
 * dots. The dots come on top of the limit: 'abcdefgh' cut at 5 ends up eight characters long.
 */
function cut(text: string, longest: number): string {
  return text.slice(0, longest).trimEnd() + (text.length > longest ? '...' : '');
}
