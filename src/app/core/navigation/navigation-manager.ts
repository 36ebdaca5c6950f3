import { inject, Injectable } from '@angular/core';
import type { Params } from '@angular/router';
import { CandidateRoutes } from '../common/app/candidate-routes';
import { CustomerRoutes } from '../common/app/customer-routes';
import type { GeneralRoutes } from '../common/app/general-routes';
import { dateTimeToDateString } from '../common/dates/dates';
import { BrxRouter } from './brx-router';
import { doorTo } from './door';
import type { CandidatePlace, NavData } from './nav-data';

type Id = string | number;

/** Opens screens by name: each shortcut knows its route and how the input travels there. */
@Injectable({ providedIn: 'root' })
export class NavigationManager {
  private readonly brxRouter = inject(BrxRouter);

  goToRouteWithoutData(route: string): Promise<boolean> {
    return this.brxRouter.navigateTo([route]);
  }

  async goToRouteWithData(route: string, data?: object, root = false): Promise<boolean> {
    if (!root) return this.brxRouter.navigateTo([route], { state: data });
    await this.brxRouter.setRoot([route], { state: data });
    return true;
  }

  goToRouteWithQueryParams(route: string, queryParams?: Params): Promise<boolean> {
    return this.brxRouter.navigateTo([route], { queryParams });
  }

  goToRouteWithQueryParamsAndData(route: string, queryParams: Params, data: object): Promise<boolean> {
    return this.brxRouter.navigateTo([route], { queryParams, state: data });
  }

  private readonly withData =
    <Route extends keyof NavData>(route: Route) =>
    (data: NavData[Route]) =>
      this.brxRouter.navigateTo(...doorTo(route).wayWith(data));

  readonly general = {
    goTo: (route: GeneralRoutes) => this.goToRouteWithoutData(route),
  };

  readonly customer = {
    goTo: (route: CustomerRoutes) => this.goToRouteWithoutData(route),
    goToRouteWithReferrer: (route: CustomerRoutes, referrer: string) =>
      this.goToRouteWithQueryParams(route, { referrer }),
    goToBlanketJobCandidates: (data: NavData[typeof CustomerRoutes.blanketjobcandidates]) => {
      const vacancyId = data.type === 'blanketVacancy' ? data.blanketVacancy.blanketVacancyId : undefined;
      const params = vacancyId ? { vacancyId } : { contractId: data.blanketContractIds?.[0] };
      return this.goToRouteWithQueryParamsAndData(CustomerRoutes.blanketjobcandidates, params, data);
    },
    goToToDoOverview: this.withData(CustomerRoutes.toDoOverview),
    goToBlanketVacancyDetail: (data: NavData[typeof CustomerRoutes.blanketvacancydetail]) =>
      this.goToRouteWithQueryParamsAndData(CustomerRoutes.blanketvacancydetail, data, data),
    goToCandidateDetail: (data: NavData[typeof CustomerRoutes.candidatedetail]) =>
      this.goToRouteWithQueryParamsAndData(CustomerRoutes.candidatedetail, placeOf(data), data),
    goToBlanketSendContractFromApplicationNavData: this.withData(CustomerRoutes.blanketsendcontractfromapplication),
    goToBlanketReSendContractNavData: this.withData(CustomerRoutes.blanketresendcontract),
    goToBroadcastGeneralChat: this.withData(CustomerRoutes.broadcastchat),
    goToCandidateQualitiesReviews: this.withData(CustomerRoutes.candidatedetailqualitiesreviews),
    goToCandidateEducationsList: this.withData(CustomerRoutes.candidatedetailEducationsList),
    goToCandidateCertificatesList: this.withData(CustomerRoutes.candidatedetailCertificatesList),
    goToJobCanceledTODO: this.withData(CustomerRoutes.todoJobCanceled),
    goToTimesheet: (id: Id, params?: Params) =>
      this.goToRouteWithQueryParams(fill(CustomerRoutes.confirmTimesheet, { id }), params),
    goToTimesheetList: () => this.goToRouteWithoutData(CustomerRoutes.confirmTimesheetList),
    goToTimesheetEdit: (timesheetId: Id) =>
      this.goToRouteWithoutData(fill(CustomerRoutes.editTimesheetHours, { timesheetId })),
    goToTimesheetCandidateReview: (timesheetId: Id, params?: Params) =>
      this.goToRouteWithQueryParams(fill(CustomerRoutes.timesheetCandidateReview, { timesheetId }), params),
    goToJobCandidates: (data: NavData[typeof CustomerRoutes.jobcandidates] & { readonly type: string }) => {
      const { jobId, type } = data;
      // The screen finds its job again by the number and the kind.
      const query = { id: `${jobId}${type}`, jobId, freelance: type === 'freelance' };
      return this.goToRouteWithQueryParamsAndData(CustomerRoutes.jobcandidates, query, data);
    },
    goToEditJob: this.withData(CustomerRoutes.editJob),
    goToAutobackupJobManagement: (id: Id) =>
      this.goToRouteWithQueryParams(CustomerRoutes.autobackup, { autobackupid: id }),
  };

  readonly candidate = {
    goTo: (route: CandidateRoutes) => this.goToRouteWithoutData(route),
    goToFollowCustomer: this.withData(CandidateRoutes.followcustomer),
    goToViewInfoDoc: this.withData(CandidateRoutes.viewinformationdoc),
    goToAcceptInfoDoc: this.withData(CandidateRoutes.acceptinformationdoc),
    goToInterviewCalendar: (data: NavData[typeof CandidateRoutes.interviewcalendar]) =>
      this.goToRouteWithQueryParamsAndData(CandidateRoutes.interviewcalendar, data.data, data),
    goToMeetingCancel: (data: NavData[typeof CandidateRoutes.meetingcancel]) =>
      this.goToRouteWithQueryParamsAndData(CandidateRoutes.meetingcancel, data.data, data),
    goToVacancies: (data?: NavData[typeof CandidateRoutes.vacancies]) => {
      const { forceView, initialDate } = data?.data ?? {};
      const view = { forceView, initialDate: initialDate && dateTimeToDateString(initialDate) };
      return this.goToRouteWithQueryParamsAndData(CandidateRoutes.vacancies, view, { ...data });
    },
    goToJobDetail: this.withData(CandidateRoutes.jobdetails),
    goToVacanciesDetail: this.withData(CandidateRoutes.jobdetails),
    goToJobShifts: this.withData(CandidateRoutes.jobshifts),
    goToAvailabilityRequest: (id: Id) => this.brxRouter.navigateTo([CandidateRoutes.availabilityRequest, String(id)]),
    goToInvitePool: this.withData(CandidateRoutes.invitepool),
    goToGroupedBlanketVacancies: this.withData(CandidateRoutes.groupedBlanketVacanciesOverview),
    goToPlanning: (params: { readonly date?: string }) =>
      this.goToRouteWithQueryParams(CandidateRoutes.planning, params),
    goToFeedback: this.withData(CandidateRoutes.feedback),
    goToQualitiesRecommendation: this.withData(CandidateRoutes.educationAndSkillEndorsementNotification),
    gotoEducations: this.withData(CandidateRoutes.educationAndSkillEducation),
    gotoEditEducations: this.withData(CandidateRoutes.educationAndSkillEducationEdit),
    goToChooseSoftSkills: this.withData(CandidateRoutes.educationAndSkillSoftSkillsChoose),
    goToMissingInformation: () => this.goToRouteWithoutData(CandidateRoutes.missingInformation),
    goToCertificateDenied: this.withData(CandidateRoutes.educationAndSkillCertificateDeniedNotification),
    goToHandleFixedFreelanceContractDayEditRequest: this.withData(
      CandidateRoutes.handleFixedFreelanceContractDayEditRequest,
    ),
    goToToDoOverview: this.withData(CandidateRoutes.toDoOverview),
    goToReferralEndorsement: (id: Id) => this.goToRouteWithoutData(fill(CandidateRoutes.referralEndorsement, { id })),
    goToReferralSuccess: this.withData(CandidateRoutes.referralSuccess),
    goToCandidateWelcome: (data?: NavData[typeof CandidateRoutes.welcome]) =>
      this.goToRouteWithData(CandidateRoutes.welcome, data, true),
    goToTimesheet: (contractId: Id, contractDayId: Id, params?: Params) =>
      this.goToRouteWithQueryParams(
        fill(CandidateRoutes.confirmTimesheetDetail, { contractId, contractDayId }),
        params,
      ),
    goToTimesheetList: () => this.goToRouteWithoutData(CandidateRoutes.confirmTimesheetList),
    goToTimesheetDisputedList: () => this.goToRouteWithoutData(CandidateRoutes.disputeTimesheetList),
    goToTimesheetEdit: (contractId: Id, contractDayId: Id) =>
      this.goToRouteWithoutData(fill(CandidateRoutes.editTimesheet, { contractId, contractDayId })),
    goToDisputedTimesheetDetail: (timesheetId: Id) =>
      this.goToRouteWithoutData(fill(CandidateRoutes.disputedTimesheetDetail, { timesheetId })),
    goToEditDisputedTimesheetHours: (timesheetId: Id) =>
      this.goToRouteWithoutData(fill(CandidateRoutes.disputedTimesheetEditHours, { timesheetId })),
    goToTimesheetExpenseDetail: (contractId: Id, contractDayId: Id, id?: Id) =>
      this.goToRouteWithQueryParams(
        fill(CandidateRoutes.timesheetExpense, { contractId, contractDayId }),
        id === undefined ? undefined : { id },
      ),
    goToVacanciesGroup: () => this.goToRouteWithoutData(CandidateRoutes.vacanciesGroup),
    goToInvoiceList: () => this.goToRouteWithoutData(CandidateRoutes.invoiceList),
    goToInvoiceDetails: (data: { readonly invoiceId: Id } | { readonly invoice: { readonly invoiceId: Id } }) =>
      this.goToRouteWithData(
        fill(CandidateRoutes.invoiceDetails, { id: ('invoice' in data ? data.invoice : data).invoiceId }),
        data,
      ),
  };
}

/** What a profile needs to be found again. */
function placeOf({ candidate, job, blanketApplication, ...data }: NavData[typeof CustomerRoutes.candidatedetail]) {
  const { type, freelance, isFromPeople, isfromplanning, isPlannedMeeting, day } = data;
  const place: CandidatePlace = {
    candidateId: candidate.id,
    jobId: job?.id,
    negotiationId: candidate.shifts[0]?.negotiation,
    meetingId: isPlannedMeeting ? candidate.meetingdtlid : undefined,
    applicationId: blanketApplication?.id,
    componentId: candidate.componentId,
    type,
    freelance,
    isFromPeople,
    isfromplanning,
    day,
  };
  return Object.fromEntries(Object.entries(place).filter(([, value]) => !!value));
}

/** Puts values into the places of a route. */
function fill(route: string, values: Readonly<Record<string, Id>>): string {
  return route.replace(/:(\w+)/g, (_, name: string) => String(values[name]));
}
