import { JobType } from '#core/common/work/job-kinds';
import type { AnimationName } from '#design-system/animation/animation-options';
import type { Formats } from '#shared/formats/formats';
import type { SuccessScreenKind } from './success-kinds';
import { type SuccessState } from './success-kinds';

/** A key with its parameters, or words as they are. */
type SuccessLine = { readonly key: string; readonly params?: Record<string, unknown> } | { readonly words: string };

export interface SuccessCard {
  readonly title: string;
  readonly lines: readonly SuccessLine[];
  readonly animation?: AnimationName;
  readonly picture?: string;
  /** Stands under the picture. */
  readonly after?: string;
  readonly canCall?: boolean;
}

type CardOf = (state: SuccessState, isJobDay: boolean, formats: Pick<Formats, 'amount'>) => SuccessCard;

const text = (key: string, params?: Record<string, unknown>): SuccessLine => ({ key, params });
const words = (name = ''): SuccessLine[] => (name ? [{ words: name }] : []);
const image = (name: string) => `assets/images/img-${name}.svg`;

const cards: Record<SuccessScreenKind, CardOf> = {
  offersent: ({ name, isSigned }, isJobDay) => ({
    ...(isJobDay
      ? { title: 'payment.thankyou.jobday', lines: [text('payment.thankyoumessage.jobday'), ...words(name)] }
      : isSigned
        ? { title: 'payment.signed', lines: [...words(name), text('payment.signed.message')] }
        : { title: 'payment.thankyou', lines: [...words(name), text('payment.thankyoumessage')] }),
    animation: 'rocket',
  }),
  canfeedback: ({ nett = 0, commercialname }, _, formats) => ({
    title: 'jobdetail.congratulations',
    lines: nett > 0 ? [text('jobdetail.earned', { amount: formats.amount(nett), commercialname })] : [],
    animation: 'piggybank',
  }),
  candabsent: ({ absentreason }) => ({
    title: 'ShiftManage.candidateabsent',
    lines: [text(absentreason === 'L' ? 'ShiftManage.absent.agreed' : 'ShiftManage.absent.other')],
    picture: image('absent'),
  }),
  cusinviteall: () => ({
    title: 'CreateJob.ThankYou',
    lines: [text('CreateJob.vacancysent')],
    animation: 'rocket',
  }),
  cusfeedback: ({ price = 0, isVolunteerWork }, _, formats) => ({
    title: 'ShiftManage.hoursconfirmed',
    lines: [
      text(isVolunteerWork ? 'payment.free.volunteer' : 'ShiftManage.paymessage'),
      ...(price > 0 ? [text('ShiftManage.payprice', { price: formats.amount(price) })] : []),
    ],
    picture: image('hours-confirmed'),
  }),
  declinedJob: (_, isJobDay) => ({
    title: 'jobdetail.offerdeclined',
    lines: [text(isJobDay ? 'jobdetail.toobad.jobday' : 'jobdetail.toobad')],
    picture: image('offer-declined'),
  }),
  canInterested: (_, isJobDay) => ({
    title: isJobDay ? 'jobdetail.interested.jobday' : 'jobdetail.interested',
    lines: [text(isJobDay ? 'jobdetail.interestedmessage.jobday' : 'jobdetail.interestedmessage')],
    animation: 'rocket',
  }),
  canAccepted: (_, isJobDay) => ({
    title: isJobDay ? 'jobdetail.acceptedtitle.jobday' : 'jobdetail.accepted title',
    lines: [text(isJobDay ? 'jobdetail.invitationacceptedmessage' : 'jobdetail.offeracceptedmessage')],
    picture: image('contract'),
  }),
  canFrozen: () => ({
    title: 'jobdetail.frozen.title',
    lines: [text('jobdetail.frozen.message')],
    picture: image('contract'),
  }),
  canAcceptedBlanketOffer: () => ({
    title: 'jobdetail.accepted title',
    lines: [text('success.blanketoffer.acceptedmessage')],
    picture: image('contract'),
  }),
  canRequestInstantContract: () => ({
    title: 'tk.getInstantContractRequestSent.alright',
    lines: [text('tk.getInstantContractRequestSent.text1')],
    animation: 'rocket',
    after: 'tk.getInstantContractRequestSent.text2',
  }),
  intwInvited: ({ name }) => ({
    title: 'meeting.invitedtitle',
    lines: [...words(name), text('meeting.invitedmessage')],
    animation: 'rocket',
  }),
  intwAccepted: () => ({
    title: 'meeting.acceptedtitle',
    lines: [text('meeting.acceptedmessage')],
    picture: image('interview'),
  }),
  intwDeclined: () => ({ title: 'meeting.declinedtitle', lines: [text('meeting.declinedmessage')] }),
  intwFeedback: () => ({
    title: 'thankyou',
    lines: [text('meeting.feedbackmessage')],
    picture: image('interview'),
  }),
  identityValidated: ({ validated, candidatename }) => ({
    picture: image('identity-validation'),
    ...(validated
      ? {
          title: 'identityvalidation.validated.title',
          lines: [text('identityvalidation.validated.message', { candidatename })],
        }
      : {
          title: 'identityvalidation.failed.title',
          lines: [text('identityvalidation.failed.message')],
          canCall: true,
        }),
  }),
  candidateAcceptedAutobackupOffer: () => ({
    title: 'jobdetail.accepted title',
    lines: [text('jobdetail.offeracceptedmessage')],
    animation: 'rocket',
  }),
};

/** Nothing for a screen that nobody knows. */
export function successCard(state: SuccessState, formats: Pick<Formats, 'amount'>): SuccessCard | undefined {
  const isJobDay = !!state.isJobDay || state.jobtype === JobType.Jobday;
  return state.screen && cards[state.screen]?.(state, isJobDay, formats);
}
