import { differenceInMinutes } from 'date-fns';
import type { Call } from '../call';
import type { Area } from './area';

const own = ({ person, world }: Call) => world.notifications.filter((one) => one.person === person);

export const notification: Area = {
  getNotifications: (_, call) => ({
    results: own(call).map(({ person: _person, sent, extradata, ...rest }) => ({
      ...rest,
      time: differenceInMinutes(call.now, sent),
      extradata: JSON.stringify(extradata),
    })),
  }),
  getNumberUnseen: (_, call) => ({ unseen: own(call).filter(({ seen }) => !seen).length }),
  setAllNotificationsSeen: (_, call) => {
    for (const one of own(call)) one.seen = true;
  },
};
