import type { ApiNotificationType } from '#core/common/wire/rest-models/api-notification-type';

/** Kinds of notification that are switched on and off together. */
interface NotificationGroup {
  readonly types: readonly ApiNotificationType[];
  /** The person receives them. */
  readonly status: boolean;
}

export type NotificationGroups = Readonly<Record<string, NotificationGroup>>;
type Banned = readonly ApiNotificationType[];

function isInBannedNotifications(types: Banned, banned: Banned): boolean {
  return types.some((type) => banned.includes(type));
}

export function readGroups(groups: NotificationGroups, banned: Banned): NotificationGroups {
  return Object.fromEntries(
    Object.entries(groups).map(([name, { types }]) => [
      name,
      { types, status: !isInBannedNotifications(types, banned) },
    ]),
  );
}

/** All types of the groups that are off. What was banned elsewhere and belongs to no group stays banned. */
export function getBannedNotificationTypes(groups: NotificationGroups, stored: Banned): ApiNotificationType[] {
  const all = Object.values(groups);
  const known = new Set(all.flatMap(({ types }) => types));
  return [
    ...all.filter(({ status }) => !status).flatMap(({ types }) => types),
    ...stored.filter((type) => !known.has(type)),
  ];
}

/** A group of which only a part was banned elsewhere is off all the same: nobody has touched its switch. */
export function haveSameSwitches(one: NotificationGroups, other: NotificationGroups): boolean {
  return Object.entries(one).every(([name, { status }]) => status === other[name].status);
}
