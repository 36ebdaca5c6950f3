import type { Words } from '../world/places';
import type { RestHandlers } from './handlers';

export const marketing: RestHandlers = {
  usersPromosGetUsersPromos: (_, call) =>
    promos.map(({ title, description, action, actionLabel, days }) => ({
      background: call.file('promotion.svg'),
      title: call.say(title),
      description: call.say(description),
      action,
      actionLabel: call.say(actionLabel),
      startAt: call.sandbox.clock.day(-days),
    })),
};

const promos: { title: Words; description: Words; action: string; actionLabel: Words; days: number }[] = [
  {
    title: { en: 'Bring a friend', nl: 'Neem een vriend mee', fr: 'Amenez un ami', de: 'Bring Freunde mit' },
    description: {
      en: 'Working together is twice the fun.',
      nl: 'Samen werken is dubbel zo leuk.',
      fr: 'À deux, c’est deux fois plus sympa.',
      de: 'Zusammen macht es doppelt Spaß.',
    },
    action: 'https://example.com/friends',
    actionLabel: { en: 'Invite', nl: 'Uitnodigen', fr: 'Inviter', de: 'Einladen' },
    days: 5,
  },
];
