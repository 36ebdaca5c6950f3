import { joinName } from '#core/common/identity/join-name';
import { sum } from '#core/common/values/values';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerTodoType, type CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { factsWithDays, type TodoContext } from '#shared/frame/todo/todo-list-base';
import type { TodoRow } from '#shared/frame/todo/todo-rows';
import { joinFacts } from '#shared/formats/join-facts';
import type { CustomerTodoDoors } from './customer-todo-doors';

type Kind = Exclude<keyof CustomerTodoCollection, 'badge' | 'chatBadge'>;
type Item<K extends Kind> = CustomerTodoCollection[K][number];
const newCandidates = 'home.todo.blanketvacancyinterested.multiple.title';
/** What all rows of a kind have in common. */
type Look = Pick<TodoRow, 'icon' | 'tone'>;

interface Worker {
  readonly candidatecallingname: string;
  readonly candidatefirstname: string;
}

/** What a customer has to do as rows, in a fixed order of kinds. */
export function customerTodoRows(
  todos: Partial<CustomerTodoCollection>,
  context: TodoContext<CustomerTodoDoors>,
): TodoRow[] {
  const { combine, features, formats, translate: t, doors } = context;
  const { ctrl } = doors;

  const say = (...parts: readonly (string | number)[]) => {
    const text = parts.map(String).filter(Boolean).join(' ');
    return text.charAt(0).toUpperCase() + text.slice(1);
  };
  const on = factsWithDays(context);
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
      title: `${t(title)}\u00a0(${items.length})`,
      text: text && t(text),
      open: () => doors.openTodosOverview(overview, key, items),
    });

  // Keys stand here as a whole: so their texts are among those of the first screen.
  const applied = (count: number, isJobDay = false) => {
    const [one, several] = isJobDay
      ? ['JobManage.newpersonapplied.jobday', 'JobManage.newpeopleapplied.jobday']
      : ['JobManage.newpersonapplied', 'JobManage.newpeopleapplied'];
    return say(count, t(count === 1 ? one : several));
  };
  /** How many people have applied in all, and for which kind of work. */
  const allApplied = (key: Kind, text: string) => (items: readonly object[]) => ({
    ...all(key, newCandidates, newCandidates, text)(items),
    title: applied(sum(items, (item) => ('interested' in item ? Number(item.interested) : 1))),
  });
  const calledOff = (title: string, one: string, several: string) => (item: Item<'jobscanceled'>) => {
    const { firstname: candidate, shifts, dates } = item;
    if (!shifts.length) return undefined;
    return {
      title: t(title, { candidate }),
      text: t(shifts.length === 1 ? one : several, {
        count: String(shifts.length),
        date: formats.date(dates[0], 'short'),
      }),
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
        all('feedback', 'home.todo.confirmhours.all'),
      );

  return [
    ...feedback,
    ...kind(
      'jobdayfeedback',
      { icon: 'clock' },
      (item) => ({
        title: t('home.todo.jobdayfeedback.name', { name: nameOf(item) }),
        text: on(item.function, item.date),
        open: () => ctrl.goToEndJobDay(item),
      }),
      all('jobdayfeedback', 'home.todo.jobdayfeedback.all'),
    ),
    ...kind(
      'ratings',
      { icon: 'star', tone: 'accent' },
      (item) => ({
        title: t('home.todo.ratings.name', { name: nameOf(item) }),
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
        text: on(item.function, item.startdate, item.enddate),
        open: () => ctrl.goToShiftCandidates(item.job),
      }),
      allApplied('interested', 'home.todo.interested.short'),
    ),
    ...kind(
      'fixedFreelanceVacancyInterested',
      { icon: 'user-plus', tone: 'success' },
      (item) => ({
        title: applied(item.interested),
        text: on(
          joinFacts((item as { subfunctionName?: string }).subfunctionName, t('tk.freelance')),
          item.from,
          item.to,
        ),
        open: () => doors.goToCandidateShiftForFreelance(item.vacancyId),
      }),
      allApplied('fixedFreelanceVacancyInterested', 'home.todo.interested.freelance'),
    ),
    ...kind(
      'blanketVacancyInterested',
      { icon: 'user-plus', tone: 'success' },
      (item) => ({
        title: applied(1),
        text: on(item.subfunctionName, item.fromDate, item.toDate),
        open: () => doors.goToBlanketJobCandidates(item),
      }),
      allApplied('blanketVacancyInterested', 'home.todo.interested.long'),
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
          date: formats.date(item.contractDay, 'short'),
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
      calledOff('home.todo.jobscanceled.candidatecanceled', 'home.todo.jobscanceled.on', 'home.todo.jobscanceled.from'),
      all('jobscanceled', 'home.jobcancelled'),
    ),
    ...kind(
      'jobdaycancelled',
      { icon: 'calendar-xmark', tone: 'warning' },
      calledOff(
        'home.todo.jobdaycancelled.candidatecanceled',
        'home.todo.jobscanceled.on.jobday',
        'home.todo.jobscanceled.from.jobday',
      ),
      all('jobdaycancelled', 'home.jobdaycancelled'),
    ),
    ...kind(
      'meetingdeclined',
      { icon: 'calendar-xmark', tone: 'warning' },
      (item) => ({
        title: t('home.todo.meetingdeclined.name', { name: item.candidatename }),
        text: joinFacts(on(item.functionname, item.at), item.reason?.split(':')[0]),
        open: () => ctrl.openMeetingDeclinedScreenFromToDo(item),
      }),
      all('meetingdeclined', 'home.todo.meetingdeclined.all'),
    ),
    ...kind(
      'meetingfeedback',
      { icon: 'comments', tone: 'accent' },
      (item) => ({
        title: t('home.todo.meetingfeedback.name', { name: item.candidatename }),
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
        title: t('home.todo.identityvalidation.name', {
          name: joinName((features['showcallingname'] && callingname) || firstname, lastname),
        }),
        text: t('home.todo.identityvalidation.message'),
        open: () => ctrl.goToIdentityValidation(negotiation),
      }),
      all('identityvalidation', 'home.identityvalidation'),
    ),
    ...kind(
      'signJobSheet',
      { icon: 'signature' },
      (item) => ({
        title: say(t('todo.signjobsheet.title'), `(${item.subfunctionName})`),
        text: t('todo.signjobsheet.text'),
        open: () => doors.goToSignJobSheet(item),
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
