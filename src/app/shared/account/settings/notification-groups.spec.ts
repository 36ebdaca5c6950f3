import type { ApiNotificationType } from '#core/common/wire/rest-models/api-notification-type';
import {
  getBannedNotificationTypes,
  haveSameSwitches,
  type NotificationGroups,
  readGroups,
} from './notification-groups';

const groups: NotificationGroups = {
  interested: { types: ['IsInterested', 'IsInterestedMultiple'], status: true },
  invoice: { types: ['CustomerUnpaidInvoice'], status: true },
};

it.each<[string, ApiNotificationType[], ApiNotificationType[]]>([
  ['whole groups in any order', ['IsInterestedMultiple', 'IsInterested'], ['IsInterested', 'IsInterestedMultiple']],
  ['a part of a group bans the group', ['IsInterested'], ['IsInterested', 'IsInterestedMultiple']],
  [
    'a type that no switch shows stays',
    ['SMSNewOffer', 'CustomerUnpaidInvoice'],
    ['CustomerUnpaidInvoice', 'SMSNewOffer'],
  ],
])('%s', (_, stored, saved) => {
  expect(getBannedNotificationTypes(readGroups(groups, stored), stored)).toEqual(saved);
});

it('only a touched switch is a change, and no part of a group', () => {
  const [off, on] = [readGroups(groups, ['IsInterested']), readGroups(groups, [])];
  expect(haveSameSwitches(off, readGroups(groups, ['IsInterested', 'IsInterestedMultiple']))).toBe(true);
  expect(haveSameSwitches(off, on)).toBe(false);
});
