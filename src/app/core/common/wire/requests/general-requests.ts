/*
 * Lists the request words that are not tied to one side: meetings, messages, settings, functions,
 * payment, analytics, chat and registration. The sets are independent of each other and are paired
 * with types of the same names, while the URL strings stand directly above the sets they belong
 * with.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const MeetingRequests = {
  CreateMeeting: 'createmeeting',
  EndMeeting: 'endmeeting',
  CancelMeeting: 'cancelmeeting',
  CandidateMeetingDetails: 'candmeetingdetails',
  MeetingOverview: 'meetingoverview',
  AcceptDeclineMeeting: 'acceptdeclinemeeting',
  MeetingDetailFromId: 'meetingdetailfromdtlid',
  ToDoDateMeetingDeclined: 'tododatameetingdeclined',
  SendTodoResponseMeetingDeclined: 'sendtodoresponsemeetingdeclined',
  ShiftsToOffer: 'shiftstooffer',
  CandidateMeetingsByDate: 'candmeetingsbydate',
} as const;
export type MeetingRequests = ValueOf<typeof MeetingRequests>;

/**
 * The same word, "getmessages", serves ChatRequests.GetMessages, but CandJobRequests.GetMessages
 * is sent as "messages".
 */
export const CustomMessageRequests = {
  GetMessages: 'getmessages',
} as const;
export type CustomMessageRequests = ValueOf<typeof CustomMessageRequests>;

export const MessagesRequests = {
  subscribe: 'subscribe',
  unsubscribe: 'unsubscribe',
} as const;
export type MessagesRequests = ValueOf<typeof MessagesRequests>;

export const UserSettingsRequests = {
  GetCommunicationSettings: 'getcommunicationsettings',
  UpdateCommunicationSettings: 'updatecommunicationsettings',
} as const;
export type UserSettingsRequests = ValueOf<typeof UserSettingsRequests>;

export const FunctionsRequests = {
  List: 'list',
  Update: 'update',
  Deletefunction: 'deletefunction',
} as const;
export type FunctionsRequests = ValueOf<typeof FunctionsRequests>;

export const PaymentURL = 'payment';

export const PaymentRequests = {
  Blockpayment: 'blockpayment',
  Blockpaymentavailability: 'blockpaymentavailability',
  Endshift: 'endshift',
  Customeraliases: 'customeraliases',
  Checkcoupon: 'checkcoupon',
  Negosdiscounts: 'negosdiscounts',
  Deletediscount: 'deletediscount',
} as const;
export type PaymentRequests = ValueOf<typeof PaymentRequests>;

/**
 * Starts with a small letter, unlike PaymentURL and ChatURL, so imports must match that case.
 */
export const analyticsURL = 'analytics';

export const AnalyticsRequests = {
  getContractInfo: 'getcontractinfo',
} as const;
export type AnalyticsRequests = ValueOf<typeof AnalyticsRequests>;

export const ChatURL = 'chat';

/**
 * GetUsersToChat and GetChatsForUsers are easily swapped: the first word asks for users, the
 * second for chats.
 */
export const ChatRequests = {
  GetChatsForUsers: 'getchatsforusers',
  GetUserDetails: 'getuserdetails',
  GetMessages: 'getmessages',
  SendMessage: 'sendmessage',
  MarkRead: 'markread',
  GetUsersToChat: 'getuserstochat',
  GetUnreadChatCount: 'getunreadchatcount',
  DeleteChat: 'deletechat',
} as const;
export type ChatRequests = ValueOf<typeof ChatRequests>;

/** What somebody who registers sends step by step, to `startcand` or `startcust`. */
export const RegistrationRequests = {
  StartRegistration: 'startregistration',
  UpdateRegisterSteps: 'updateregistersteps',
} as const;
export type RegistrationRequests = ValueOf<typeof RegistrationRequests>;
