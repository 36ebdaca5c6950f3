import type { ValueOf } from '../value-of';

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

export const analyticsURL = 'analytics';

export const AnalyticsRequests = {
  getContractInfo: 'getcontractinfo',
} as const;
export type AnalyticsRequests = ValueOf<typeof AnalyticsRequests>;
