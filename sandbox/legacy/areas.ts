import { appointment } from './appointment';
import type { Area } from './area';
import { availabilityRequests } from './availability-requests';
import { candidate } from './candidate';
import { candidateAvailabilities } from './candidate-availabilities';
import { candidateLinks, checkFollowLink, joinPool } from './candidate-links';
import { candidateRegistration } from './candidate-registration';
import { candidateTax } from './candidate-tax';
import { candidateLegalInfo, candidateWorklog } from './candidate-work-limits';
import { chat } from './chat';
import { customer } from './customer';
import { customerFavorites } from './customer-favorites';
import { customerReviews } from './customer-reviews';
import { customerSubfunctions } from './customer-subfunctions';
import { features } from './features';
import { geo } from './geo';
import { goodConduct } from './good-conduct';
import { invitedCompanies, invitedPeople } from './invitations';
import { invoices } from './invoices';
import { acceptance } from './jobs/acceptance';
import { candidateCalendar } from './jobs/candidate-calendar';
import { candidateClock } from './jobs/candidate-clock';
import { candidateTodos } from './jobs/candidate-todos';
import { customerTodos } from './jobs/customer-todos';
import { dayEnd, endedShifts, jobDays } from './jobs/day-end';
import { availabilityCreation, jobCreation } from './jobs/job-creation';
import { jobManagement, shiftPlans } from './jobs/job-management';
import { meetings } from './jobs/meetings';
import { analytics, availabilityOffers, jobOffers, offerPayments } from './jobs/offers';
import { shiftCalendar } from './jobs/shift-calendar';
import { shiftChanges } from './jobs/shift-changes';
import { vacancies } from './jobs/vacancies';
import { jointCommittees } from './joint-committees';
import { masterData } from './master-data';
import { messages } from './messages';
import { notification } from './notification';
import { customerRegistrations, registrationChecks, registrations } from './registrations';
import { startcand } from './startcand';
import { subfunctions } from './subfunctions';
import { userFiles } from './user-files';

/** The areas of the legacy road by their url word, letter for letter as the app sends it. */
export const areas: Readonly<Record<string, Area | undefined>> = {
  AvailabilityRequests: availabilityRequests,
  appointment,
  candidate: { ...candidate, ...candidateAvailabilities, ...joinPool, ...invitedPeople },
  candidatelink: candidateLinks,
  candidatelegalinfo: candidateLegalInfo,
  candidatetax: candidateTax,
  candidateworklog: candidateWorklog,
  chat,
  customer: { ...customer, ...customerFavorites, ...customerReviews, ...invoices, ...invitedCompanies },
  features,
  geo,
  goodconduct: goodConduct,
  masterdata: masterData,
  messages,
  notification,
  payment: { ...offerPayments, ...endedShifts },
  startcand: { ...startcand, ...checkFollowLink, ...registrations, ...registrationChecks, ...candidateRegistration },
  startcust: { ...registrations, ...customerRegistrations },

  candjob: { ...candidateTodos, ...vacancies, ...acceptance, ...candidateClock, ...candidateCalendar },
  CustJob: {
    ...customerTodos,
    ...jobCreation,
    ...jobOffers,
    ...jobManagement,
    ...shiftCalendar,
    ...shiftChanges,
    ...dayEnd,
  },
  CustShift: shiftPlans,
  CustJobDay: jobDays,
  AvailabilityJob: { ...availabilityCreation, ...availabilityOffers },
  analytics,
  Meeting: meetings,
  customersubfunction: customerSubfunctions,
  jointcommittees: jointCommittees,
  subfunction: subfunctions,
  userfiles: userFiles,
};
