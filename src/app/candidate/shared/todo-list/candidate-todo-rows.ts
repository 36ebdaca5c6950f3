import { JobType } from '#core/common/work/job-kinds';
import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import { factsWithDays, type TodoContext } from '#shared/frame/todo/todo-list-base';
import type { TodoRow } from '#shared/frame/todo/todo-rows';
import { toTimeOfDay } from '#shared/formats/time-pipe';
import { joinFacts } from '#shared/formats/join-facts';
import type { CandidateTodoDoors } from './candidate-todo-doors';

type Kind = Exclude<keyof CandidateTodoCollection, 'badge' | 'chatBadge'>;
type Item<K extends Kind> = CandidateTodoCollection[K][number];
/** What all rows of a kind have in common. */
type Look = Pick<TodoRow, 'icon' | 'tone' | 'isUrgent'>;

const offered: Look = { icon: 'handshake', tone: 'success' };
const changed: Look = { icon: 'calendar-clock', tone: 'warning' };
const asked: Look = { icon: 'calendar-days', tone: 'accent' };

/** What a candidate has to do as rows, in a fixed order of kinds: the most pressing first. */
export function candidateTodoRows(
  todos: Partial<CandidateTodoCollection>,
  context: TodoContext<CandidateTodoDoors>,
): TodoRow[] {
  const { combine, features, formats, translate: t, doors } = context;
  const say = (...parts: readonly (string | undefined)[]) => parts.filter(Boolean).join(' ');
  const day = (date: Date | string) => formats.date(date, 'short');
  const on = factsWithDays(context);
  const at = (job: { readonly subfunctionname: string; readonly commercialname: string }) =>
    say(job.subfunctionname, t('general.for'), job.commercialname);

  const kind = <K extends Kind>(
    key: K,
    look: Look,
    toRow: (item: Item<K>) => Omit<TodoRow, 'icon'>,
    group?: (all: readonly Item<K>[]) => Omit<TodoRow, 'icon'>,
  ): TodoRow[] => {
    const items = (todos[key] ?? []) as readonly Item<K>[];
    const rows = group && combine && items.length > 1 ? [group(items)] : items.map(toRow);
    return rows.map((row) => ({ ...look, ...row }));
  };

  const answerBy = (moment: Date | undefined) =>
    moment &&
    t('jobdetail.answerby', { date: day(moment), time: toTimeOfDay(moment.getHours() * 60 + moment.getMinutes()) });
  const offer =
    (title: string) => (item: Item<'nonDirectOffersToDo' | 'directOfferToDo' | 'nonDirectJobdayOffersToDo'>) => ({
      id: item.negotiation,
      title: t(title, { company: item.customername }),
      text: item.job
        ? joinFacts(on(item.job.name, item.job.from, item.job.to), answerBy(item.job.answerBy))
        : t(item.isMultishift ? 'home.todo.offer.multishift' : 'home.todo.offer'),
      open: () => doors.goToNegotiation(item.negotiation),
    });
  const blanketOffer = (item: Item<'directBlanketOffersToDo' | 'nonDirectBlanketOffersToDo'>) => ({
    id: item.blanketContractId,
    title: t('home.AcceptOfferOf', { company: item.company }),
    text: on(item.subfunctionName, item.fromDate, item.toDate),
    open: () => doors.goToBlanketOffer(item.blanketContractId),
  });
  const shiftChange = (title: string, deleting: boolean) => (item: Item<'editshiftToDo' | 'cancelshiftsToDo'>) => ({
    id: item.negotiation,
    title: t(item.jobtype === JobType.Jobday ? `${title}.jobday` : title),
    text: on(item.function, item.at),
    open: () => doors.openChangedShift(item.negotiation, deleting),
  });

  /** What can be registered now, and what has been. */
  const checkIn = ({ allowedOptions, hire }: Item<'clockinoutToDo'>) => {
    const last = hire.checkins.at(-1);
    const start = hire.timeBeforeContractStart > 0 ? 'home.todo.checkin.early' : 'home.todo.checkin.start';
    const title = say(allowedOptions.canStartJob ? t(start) : undefined, last && t(`home.todo.checkin.${last.type}`));
    return {
      title: title || t('home.todo.checkin.planned'),
      text: at(hire),
      timer: last && {
        type: hire.lastCheckinType === 'B' ? ('donotcount' as const) : ('countup' as const),
        initial: hire.workedTime * 60,
      },
      open: () => doors.openClockinPossibilities(),
    };
  };

  return [
    ...(features['clockinout']
      ? kind('clockinoutToDo', { icon: 'clock' }, checkIn)
      : kind('clockinToDo', { icon: 'clock' }, (item) => ({
          title: t('clockinout.clockout'),
          text: at(item),
          timer: { type: 'countup', initial: Number(item.workedTime ?? 0) },
          open: () => doors.goClockIn(item.negotiation),
        }))),
    ...kind(
      'openTimeRegistrationDisputeToDo',
      { icon: 'flag', isUrgent: true },
      (item) => ({
        title: t('home.todo.openTimesheetDisputeTodo.title'),
        text: t('home.todo.openTimesheetDisputeTodo.text', {
          subFunction: item.subfunctionName,
          customer: item.customerName,
          date: day(item.at),
        }),
        open: () => doors.openDispute(item.timeRegistrationId),
      }),
      () => ({
        title: t('home.todo.openTimesheetDisputeTodoMultiple.title'),
        text: t('home.todo.openTimesheetDisputeTodoMultiple.text'),
        open: () => doors.openDisputes(),
      }),
    ),
    ...kind(
      'confirmContractDayToDo',
      { icon: 'list-check' },
      (item) => ({
        title: t('home.todo.confirmWorkedContractDay.title'),
        text: t('home.todo.confirmWorkedContractDay.text', {
          subFunction: item.subfunctionName,
          customer: item.customerName,
        }),
        open: () => doors.openTimesheet(item.contractId, item.contractDayId),
      }),
      () => ({
        title: t('home.todo.confirmWorkedContractDayMultiple.title'),
        text: t('home.todo.confirmWorkedContractDayMultiple.text'),
        open: () => doors.openTimesheets(),
      }),
    ),
    ...kind('nonDirectOffersToDo', offered, offer('home.AcceptOfferOf')),
    ...kind('directOfferToDo', offered, (item) => {
      const row = offer('tk.homeTodoDirectOffer.title')(item);
      return item.job ? row : { ...row, text: t('tk.homeTodoDirectOffer.text') };
    }),
    ...kind('directBlanketOffersToDo', offered, blanketOffer),
    ...kind('nonDirectBlanketOffersToDo', offered, blanketOffer),
    ...kind('nonDirectJobdayOffersToDo', offered, offer('home.AcceptOfferOf.jobday')),
    ...kind('feedbackToDo', { icon: 'star', tone: 'accent' }, (item) => ({
      id: item.negotiation,
      title: t('home.todo.giveFeedbackto', { company: item.customername }),
      text: on(item.function, item.date),
      open: () => doors.goToReview(item.negotiation),
    })),
    ...kind('editshiftToDo', changed, shiftChange('home.todo.editshift', false)),
    ...kind('availabilityToDo', asked, () => ({
      id: 0,
      title: t('home.availabilityweeklytodo.title'),
      text: t('home.availabilityweeklytodo.message'),
      open: () => doors.goToAvailabilityWeekly(),
    })),
    ...kind('meetingsToDo', { icon: 'comments', tone: 'accent' }, (item) => ({
      id: item.meeting,
      title: say(t('meeting.invitationfor'), t(`meeting.${item.type}`)),
      text: joinFacts(item.subfunctionname, item.customername, day(item.date)),
      open: () => doors.openMeetingDetails(item.meeting),
    })),
    ...kind('permitToDo', { icon: 'id-card', tone: 'warning' }, () => ({
      id: 0,
      title: t('home.todo.permit.title'),
      text: t('home.todo.permit.text'),
      open: () => doors.goToPermits(),
    })),
    ...kind('appearanceToDo', { icon: 'shirt', tone: 'accent' }, (item) => ({
      id: item.negotiation,
      title: t('home.todo.appearance.title'),
      text: t('home.todo.appearance.text'),
      open: () => doors.goToNegotiation(item.negotiation),
    })),
    ...kind(
      'cancelshiftsToDo',
      { icon: 'calendar-xmark', tone: 'warning' },
      shiftChange('home.todo.cancelshift', true),
    ),
    ...kind('dayToCancelToDo', { icon: 'calendar-xmark', tone: 'warning' }, (item) => ({
      id: item.contractDayId,
      title: t('home.todo.cancelshift'),
      text: formats.eachDay(item.days),
      open: () => doors.answerDayToCancel(item),
    })),
    ...kind('fixedFreelanceContractDayEditRequestToDo', changed, (item) => ({
      id: item.contractDayId,
      title: t('home.todo.changedshift.name', { company: item.commercialName }),
      text: on(item.subfunctionName, item.at),
      open: () => doors.answerDayChange(item),
    })),
    ...kind('contractProposalToDo', { icon: 'file-signature', tone: 'accent' }, (item) => ({
      id: item.negotiation,
      title: t('home.todo.contractProposal'),
      text: t('home.todo.contractproposal.text', { date: day(item.at) }),
      open: () => doors.goToFlexibleContract(),
    })),
    ...kind('noReviewsYetTypeCountToDo', { icon: 'stars', tone: 'accent' }, () => ({
      id: 0,
      title: t('home.todo.noReviewsYet.title'),
      text: t('home.todo.noReviewsYet.text'),
      open: () => doors.openReviews(),
    })),
    ...kind('availabilityRequestsToDo', asked, (item) => ({
      id: item.customer,
      title: t('home.todo.availabilityRequest.title', { commercialname: item.commercialname }),
      text: t('home.todo.availabilityRequest.text'),
      open: () => doors.goToAvailabilityRequest(item.customer),
    })),
    ...kind('fixedFreelanceOfferToDo', offered, (item) => {
      const company = item.commercialName ?? item.customerName;
      return {
        id: item.contractId,
        title: company ? t('home.AcceptOfferOf', { company }) : t('jobdetail.offerreceived'),
        // The same company may offer the same day to the same person as a temp worker, too.
        text: joinFacts(
          t('tk.freelance'),
          on(item.subfunctionName, item.startDate, item.endDate),
          answerBy(item.answerBy),
        ),
        open: () => doors.goToFixedFreelanceOffer(item.contractComponentId),
      };
    }),
    ...kind(
      'autobackupTodo',
      { icon: 'parachute-box', tone: 'success' },
      ({ autoBackupContract, jobTitle, customerName }) => {
        const date = day(autoBackupContract.day.at);
        const names = jobTitle && customerName && { function: jobTitle, company: customerName };
        return {
          title: t('tk.home.todos.autoBackup.title'),
          text: names ? t('tk.home.todos.autoBackup.description', { ...names, date }) : date,
          open: () => doors.openAutoBackupContractDetail(autoBackupContract.id),
        };
      },
      (all) => ({
        title: `${t('tk.home.todos.autoBackup.bundled.title')} (${all.length})`,
        text: t('tk.home.todos.autoBackup.bundled.subtitle', { date: day(all[0].autoBackupContract.day.at) }),
        open: () => doors.openTodoOverview('tk.home.todos.autoBackup.title', { autobackupTodo: [...all] }),
      }),
    ),
  ];
}
