import { formatDate } from '#core/common/dates/date-texts';
import type { ApiNotificationType } from '#core/common/wire/rest-models/api-notification-type';
import { nameFor } from '../names';
import type { Notification } from '../notifications';
import type { Person } from '../people';
import { wordsFor } from '../places';
import type { World } from '../world';
import { table, type Notice } from './notice-table';

/** Which record each of them speaks of. */
type Subjects = { [Name in keyof typeof table]: Parameters<(typeof table)[Name]['read']>[0] };
const notices: { readonly [Name in keyof Subjects]: Notice<Subjects[Name]> } = table;

/** Those that speak of such a record. */
export type NoticeName<Subject> = {
  [Name in keyof Subjects]: Subjects[Name] extends Subject ? (Subject extends Subjects[Name] ? Name : never) : never;
}[keyof Subjects];

/** Tells somebody what has become of a record. Verbs do so, handlers never. */
export function tell<Name extends keyof Subjects>(
  world: World,
  person: Person,
  name: Name,
  about: Subjects[Name],
): Notification {
  const { read, title } = notices[name];
  const { customer, candidate, work, at, text, screen, extradata } = read(about);
  const { language } = person;
  const isForCompany = person.role === 'customer' && person === customer;
  const other = isForCompany ? candidate && nameFor(person, candidate, world) : customer?.company.name;
  const day = at && formatDate(at, 'long', language);
  const notification = {
    id: world.newId(),
    person,
    type: types[name] ?? name.toLowerCase(),
    title: wordsFor(person, title),
    message: [other, work?.[language], day, text].filter(Boolean).join(' · '),
    screen,
    extradata,
    sent: world.clock.now(),
    about,
    hasAnswer: () => read(about).hasAnswer ?? false,
    seen: false,
  };
  if (!isMuted(world, person, name)) world.notifications.push(notification);
  return notification;
}

/** People choose what the bell rings for. */
function isMuted({ dossiers }: World, { id, role }: Person, name: keyof Subjects): boolean {
  const { bannedNotifications } = dossiers[role](id).communication;
  const kind = switches[name] ?? name;
  return bannedNotifications.some((one) => one === kind);
}

/** Kinds that go by the switch of another one: "New jobs" stands for long ones, too. */
const switches: Partial<Record<keyof Subjects, ApiNotificationType>> = {
  NewInstantContractVacancy: 'NewVacancy',
  NewBlanketVacancy: 'NewVacancy',
  BlanketApplicationRejected: 'IsRejected',
  BlanketVacancyIsInterested: 'IsInterested',
  JobReminder: 'ReminderJobToCome',
};

/** The number of the latest notification about a record. Some to-dos go by it; there is none for what began before. */
export function noticeOf<Name extends keyof Subjects>(
  { notifications }: World,
  name: Name,
  about: Subjects[Name],
): number {
  const type = types[name] ?? name.toLowerCase();
  return notifications.findLast((one) => one.about === about && one.type === type)?.id ?? 0;
}

/** The app knows those of stand-ins by names of their own. */
const types: Partial<Record<keyof Subjects, string>> = {
  AutoBackupNewContractCandidate: 'autobackup-newcontract-can',
  AutoBackupAcceptedCustomer: 'autobackup-accepted-cus',
  AutoBackupNotFoundCustomer: 'autobackup-notfound-cus',
  CertificateUncheckedCustomer: 'frozenofferrejectedcustomer',
  CertificateUncheckedCandidate: 'isrevoked',
  EditShiftUnanswered: 'editshiftdeclined',
  CancelShiftUnanswered: 'cancelshiftdeclined',
  QuestionExpired: 'jobchanged',
  InvitationRewarded: 'earningssent',
  HoursCorrected: 'givefeedbacktocustomer',
  TimesheetApproved: 'givefeedbacktocustomer',
  RosterHoldsForCustomer: 'blanketplanningcreated',
  RosterHoldsForCandidate: 'blanketplanningcreated',
};
