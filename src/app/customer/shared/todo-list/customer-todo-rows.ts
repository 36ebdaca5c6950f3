import { isSameDay } from 'date-fns';
import { dateTimeToDateFormatString, getDaySlashMonthFrom, parseApiDate } from '../../../core/common/dates';
import { JobType } from '../../../core/common/job-kinds';
import { CustomerTodoType, type CustomerTodoCollection } from '../../../domain/jobs/customer-todos';
import type { TodoContext } from '../../../shared/frame/todo/todo-list-base';
import type { TodoRow } from '../../../shared/frame/todo/todo-rows';
import type { CustomerTodoDoors } from './customer-todo-doors';

type Kind = Exclude<keyof CustomerTodoCollection, 'badge' | 'chatBadge'>;
type Item<K extends Kind> = CustomerTodoCollection[K][number];
/** What all rows of a kind have in common. */
type Look = Pick<TodoRow, 'icon' | 'tone'>;

interface Worker {
  readonly candidatecallingname: string;
  readonly candidatefirstname: string;
}

/** "31/12/2026" */
const wholeDate = (date: string) => dateTimeToDateFormatString(date, 'dd/mm/yyyy');

/** What a customer has to do as rows, in a fixed order of kinds. */
export function customerTodoRows(
  todos: Partial<CustomerTodoCollection>,
  context: TodoContext<CustomerTodoDoors>,
): TodoRow[] {
  const { combine, features, translate: t, doors } = context;
  const { ctrl } = doors;

  const say = (...parts: readonly (string | number)[]) => {
    const text = parts.map(String).filter(Boolean).join(' ');
    return text.charAt(0).toUpperCase() + text.slice(1);
  };
  const on = (subject: string, date: string) => say(subject, t('tk.on'), getDaySlashMonthFrom(date));
  const during = (subject: string, start: string, end: string) =>
    isSameDay(parseApiDate(start), parseApiDate(end))
      ? on(subject, start)
      : say(subject, t('tk.from'), getDaySlashMonthFrom(start), t('tk.to'), getDaySlashMonthFrom(end));
  const nameOf = ({ candidatecallingname, candidatefirstname }: Worker) =>
    (features['showcallingname'] && candidatecallingname) || candidatefirstname;

  const kind = <K extends Kind>(
    key: K,
    look: Look,
    toRow: (item: Item<K>) => Omit<TodoRow, 'icon'> | undefined,
    group?: (all: readonly Item<K>[]) => Omit<TodoRow, 'icon'>,
    groupsAlways = false,
  ): TodoRow[] => {
    const items = (todos[key] ?? []) as readonly Item<K>[];
    const rows = group && items.length > 1 && (combine || groupsAlways) ? [group(items)] : items.map(toRow);
    return rows.filter((row) => row !== undefined).map((row) => ({ ...look, ...row }));
  };
  /** A row for all items of a kind, which opens them on a page of their own. */
  const all =
    (key: Kind, title: string, overview = title, text?: string) =>
    (items: readonly object[]) => ({
      title: say(t(title), `(${items.length})`),
      text: text && t(text),
      open: () => doors.openTodosOverview(overview, key, items),
    });

  const applied = (count: number, isJobDay = false) => {
    const key = count === 1 ? 'JobManage.newpersonapplied' : 'JobManage.newpeopleapplied';
    return say(count, t(isJobDay ? `${key}.jobday` : key));
  };
  const calledOff =
    (title: string, ending = '') =>
    (item: Item<'jobscanceled'>) => {
      const { firstname: candidate, shifts, dates } = item;
      if (!shifts.length) return undefined;
      const text = shifts.length === 1 ? 'home.todo.jobscanceled.cannotcome' : 'home.todo.jobscanceled.cannotcomefrom';
      return {
        title: t(title, { candidate, count: String(shifts.length) }),
        text: say(candidate, t(text + ending), getDaySlashMonthFrom(dates[0])),
        open: () => ctrl.openJobCanceledScreenFromToDo(item),
      };
    };

  const needsCostCenters = todos.feedback?.[0]?.todoType === CustomerTodoType.feedbackCostCenter;
  const feedback: TodoRow[] = needsCostCenters
    ? [
        {
          title: t('home.CostCenterlssue.title'),
          text: t('home.CostCenterlssue.description'),
          icon: 'flag',
          isUrgent: true,
          open: () => doors.openCostCenterIssueComponent(),
        },
      ]
    : kind(
        'feedback',
        { icon: 'clock' },
        (item) => ({
          title: t('home.todo.confirmhours', { name: nameOf(item) }),
          text: on(item.function, item.date),
          open: () => ctrl.goToConfirmHours(item.negotiation),
        }),
        all('feedback', 'home.GiveFeedback', 'home.GiveFeedback', 'home.GiveFeedback.hours'),
      );

  return [
    ...feedback,
    ...kind(
      'jobdayfeedback',
      { icon: 'clock' },
      (item) => ({
        title: say(t('home.GiveFeedback.jobday'), nameOf(item)),
        text: on(item.function, item.date),
        open: () => ctrl.goToEndJobDay(item),
      }),
      all('jobdayfeedback', 'home.todo.custgivefeedback.jobday', 'home.GiveFeedback.jobday'),
    ),
    ...kind(
      'ratings',
      { icon: 'star', tone: 'accent' },
      (item) => ({
        title: say(t('home.todo.custgivefeedback'), nameOf(item)),
        text: on(item.function, item.date),
        open: () => ctrl.goToRatings(item.negotiation),
      }),
      all('ratings', 'home.GiveFeedback', 'home.GiveFeedback', 'home.GiveFeedback.ratings'),
    ),
    ...kind(
      'interested',
      { icon: 'user-plus', tone: 'success' },
      (item) => ({
        title: applied(item.interested, item.jobtype === JobType.Jobday),
        text: during(item.function, item.startdate, item.enddate),
        open: () => ctrl.goToShiftCandidates(item.job),
      }),
      all('interested', 'JobManage.newpeopleapplied'),
    ),
    ...kind(
      'fixedFreelanceVacancyInterested',
      { icon: 'user-plus', tone: 'success' },
      (item) => ({
        title: applied(item.interested),
        text: during((item as { subfunctionName?: string }).subfunctionName ?? '', item.from, item.to),
        open: () => doors.goToCandidateShiftForFreelance(item.vacancyId),
      }),
      all('fixedFreelanceVacancyInterested', 'JobManage.newpeopleapplied'),
    ),
    ...kind(
      'blanketVacancyInterested',
      { icon: 'user-plus', tone: 'success' },
      (item) => {
        const [from, to] = [wholeDate(item.fromDate), wholeDate(item.toDate)];
        return {
          title: applied(1),
          text: say(item.subfunctionName, from === to ? `(${from})` : `(${from} ${t('tk.to')} ${to})`),
          open: () => doors.goToBlanketJobCandidates(item),
        };
      },
      (items) => ({
        ...all('blanketVacancyInterested', '', 'home.todo.blanketvacancyinterested.multiple.title')(items),
        title: applied(items.length),
      }),
    ),
    ...kind(
      'blanketContractSubmitPlanningTodos',
      { icon: 'calendar-days', tone: 'accent' },
      (item) => ({
        title: say(t('tk.homeToDo.sharePlanningTitle'), `(${item.subfunctionName})`),
        text: t('tk.homeToDo.sharePlanningSubTitle'),
        open: () => doors.goToSubmitWeeklyBlanketPlanning([item]),
      }),
      (items) => ({
        title: say(t('tk.homeToDo.sharePlanningTitle'), `(${items.length})`),
        text: t('tk.homeToDo.sharePlanningSubTitle'),
        open: () => doors.goToSubmitWeeklyBlanketPlanning(items),
      }),
      true,
    ),
    ...kind(
      'customerValidateTimesheets',
      { icon: 'list-check' },
      (item) => ({
        title: t('tk.homeToDo.validateSingleTimesheetTitle', { candidate: item.candidateName }),
        text: t('tk.homeToDo.validateSingleTimesheetSubtitle', {
          subFunction: item.subfunctionName,
          date: wholeDate(item.contractDay).slice(0, 5),
        }),
        open: () => doors.goToValidateSingleTimesheet(item.timeRegistrationsId),
      }),
      () => ({
        title: t('tk.homeToDo.validateMultipleTimesheetTitle'),
        text: t('tk.homeToDo.validateMultipleTimesheetSubtitle'),
        open: () => doors.goToValidateMultipleTimesheet(),
      }),
      true,
    ),
    ...kind(
      'jobscanceled',
      { icon: 'calendar-xmark', tone: 'warning' },
      calledOff('home.todo.jobscanceled.candidatecanceled'),
      all('jobscanceled', 'home.jobcancelled'),
    ),
    ...kind(
      'jobdaycancelled',
      { icon: 'calendar-xmark', tone: 'warning' },
      calledOff('home.todo.jobdaycancelled.candidatecanceled', '.jobday'),
      all('jobdaycancelled', 'home.jobdaycancelled'),
    ),
    ...kind(
      'meetingdeclined',
      { icon: 'calendar-xmark', tone: 'warning' },
      (item) => ({
        title: say(item.candidatename, t('meeting.tododecline'), '-', item.reason.split(':')[0]),
        text: on(item.functionname, item.at),
        open: () => ctrl.openMeetingDeclinedScreenFromToDo(item),
      }),
      all('meetingdeclined', 'meeting.tododecline'),
    ),
    ...kind(
      'meetingfeedback',
      { icon: 'comments', tone: 'accent' },
      (item) => ({
        title: say(t('meeting.feedbacktext'), item.candidatename),
        text: on(item.functionname, item.meetingdate),
        open: () => ctrl.goTodoMeetingFeedback(item),
      }),
      all('meetingfeedback', 'home.giveinterviewfeedbacks'),
    ),
    ...kind('commercialagreement', { icon: 'signature' }, () => ({
      title: t('home.signcommercialagreement'),
      open: () => ctrl.goToCommercialagreement(),
    })),
    ...kind(
      'identityvalidation',
      { icon: 'id-card', tone: 'accent' },
      ({ callingname, firstname, lastname, negotiation }) => ({
        title: say(
          (features['showcallingname'] && callingname) || firstname,
          lastname,
          t('home.todo.identityvalidation.title'),
        ),
        text: t('home.todo.identityvalidation.message'),
        open: () => ctrl.goToIdentityValidation(negotiation),
      }),
      all('identityvalidation', 'home.todo.identityvalidation.title', 'home.identityvalidation'),
    ),
    ...kind(
      'signJobSheet',
      { icon: 'signature' },
      (item) => ({
        title: say(t('todo.signjobsheet.title'), `(${item.subfunctionName})`),
        text: t('todo.signjobsheet.text'),
        open: () => doors.goToSignJobSheet(),
      }),
      all(
        'signJobSheet',
        'home.todo.signjobsheet.multiple.title',
        'home.signjobsheet',
        'home.todo.signjobsheet.multiple.text',
      ),
    ),
    ...kind('customerPoolBuilding', { icon: 'heart', tone: 'success' }, () => ({
      title: t('tk.home.todo.poolbuilder.title'),
      text: t('tk.home.todo.poolbuilder.text'),
      open: () => doors.openPoolBuilder(),
    })).slice(0, 1),
  ];
}
