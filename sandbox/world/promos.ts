import type { ApiPromo } from '#api/core/models/marketing';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { Clock } from '../clock';
import { statuteOf } from './jobs';
import type { Candidate } from './people';
import type { Country, Language } from './places';

type Targets = ApiPromo['candidateTargets'];

/** A tile for the homes of candidates. */
export interface Promo extends Omit<ApiPromo, 'country' | 'background' | 'messages'> {
  readonly country: Country;
  /** The address of a picture; there is one for all without. */
  readonly background?: string;
  readonly messages: Readonly<Partial<Record<Language, PromoMessage>>>;
}

interface PromoMessage {
  readonly title?: string;
  readonly description?: string;
  readonly action?: string;
  readonly actionLabel?: string;
}

export const promoTargets: Targets = ['Regular', 'Student', 'Flexi', 'Interim', 'Freelance'];

export function isFor({ country, candidateTargets, isActive, endAt }: Promo, candidate: Candidate, today: string) {
  const { Flex, Student } = CandidateStatute;
  const statutes: Record<string, Targets[number]> = { [Flex]: 'Flexi', [Student]: 'Student' };
  const own = [statutes[statuteOf(candidate)] ?? 'Regular', ...candidate.intentions];
  const isOver = endAt !== null && endAt < today;
  return isActive && !isOver && country === candidate.country && own.some((one) => candidateTargets.includes(one));
}

/** Stands for the beginning of the links that the reader's own app opens: the brands have different ones. */
export const anyApp = 'app://';

export function promos(clock: Clock): Promo[] {
  const action = `${anyApp}referral`;
  const messages = {
    en: { title: 'Bring a friend', description: 'Working together is twice the fun.', actionLabel: 'Invite', action },
    nl: {
      title: 'Neem een vriend mee',
      description: 'Samen werken is dubbel zo leuk.',
      actionLabel: 'Uitnodigen',
      action,
    },
    fr: {
      title: 'Amène un ami',
      description: 'À deux, c’est deux fois plus sympa.',
      actionLabel: 'Inviter',
      action,
    },
    de: {
      title: 'Bring Freunde mit',
      description: 'Zusammen macht es doppelt Spaß.',
      actionLabel: 'Einladen',
      action,
    },
  };
  return (['BE', 'FR', 'NL', 'DE'] as const).map((country, index) => ({
    id: index + 1,
    country,
    name: 'Friends',
    startAt: clock.day(-5),
    endAt: null,
    isActive: true,
    messages,
    candidateTargets: promoTargets,
  }));
}
