import type { ApiNotificationType } from '#core/common/wire/rest-models/api-notification-type';
import { areSameTypes, getBannedNotificationTypes, type NotificationGroups, readGroups } from './notification-groups';

const groups: NotificationGroups = {
  interested: { types: ['IsInterested', 'IsInterestedMultiple'], status: true },
  invoice: { types: ['CustomerUnpaidInvoice'], status: true },
};

it.each<[string, ApiNotificationType[], ApiNotificationType[], boolean]>([
  [
    'whole groups in any order',
    ['IsInterestedMultiple', 'IsInterested'],
    ['IsInterested', 'IsInterestedMultiple'],
    true,
  ],
  ['a part of a group bans the group', ['IsInterested'], ['IsInterested', 'IsInterestedMultiple'], false],
  [
    'a type that no switch shows stays',
    ['SMSNewOffer', 'CustomerUnpaidInvoice'],
    ['CustomerUnpaidInvoice', 'SMSNewOffer'],
    true,
  ],
])('%s', (_, stored, saved, isUnchanged) => {
  const banned = getBannedNotificationTypes(readGroups(groups, stored), stored);
  expect(banned).toEqual(saved);
  expect(areSameTypes(banned, stored)).toBe(isUnchanged);
});
