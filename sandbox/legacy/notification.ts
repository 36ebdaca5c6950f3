import { differenceInMinutes } from 'date-fns';
import type { Call } from '../call';
import type { Area } from './area';

const own = ({ person, world }: Call) => world.notifications.filter((one) => one.person === person);

/** Some screens look for these beside the extra data. */
const besides = ({ data, job }: { readonly data?: unknown; readonly job?: unknown }) => ({ data, job });

export const notification: Area = {
  /** The latest first. */
  getNotifications: (_, call) => ({
    results: own(call)
      .toReversed()
      .map(({ id, type, title, message, screen, extradata, sent, hasAnswer, seen }) => ({
        id,
        type,
        title,
        message,
        screen,
        seen,
        time: differenceInMinutes(call.now, sent),
        extradata: JSON.stringify(extradata),
        ...besides(extradata),
        responded: hasAnswer(),
      })),
  }),
  getNumberUnseen: (_, call) => ({ unseen: own(call).filter(({ seen }) => !seen).length }),
  setAllNotificationsSeen: (_, call) => {
    for (const one of own(call)) one.seen = true;
  },
};
