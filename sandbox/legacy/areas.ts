import { appointment } from './appointment';
import type { Area } from './area';
import { availabilityRequests } from './availability-requests';
import { candidate } from './candidate';
import { candidateAvailabilities } from './candidate-availabilities';
import { candidateLinks, checkFollowLink, joinPool } from './candidate-links';
import { candidateLegalInfo, candidateWorklog } from './candidate-work-limits';
import { chat } from './chat';
import { candidateRegistration } from './candidate-registration';
import { customer } from './customer';
import { customerFavorites } from './customer-favorites';
import { customerReviews } from './customer-reviews';
import { customerSubfunctions } from './customer-subfunctions';
import { features } from './features';
import { geo } from './geo';
import { goodConduct } from './good-conduct';
import { invitedCompanies, invitedPeople } from './invitations';
import { candidateCalendar } from './jobs/candidate-calendar';
import { candidateClock } from './jobs/candidate-clock';
import { candidateOffers } from './jobs/candidate-offers';
import { candidateTodos } from './jobs/candidate-todos';
import { customerCandidates } from './jobs/customer-candidates';
import { customerHours, hoursToPay, jobDays } from './jobs/customer-hours';
import { analytics, availabilityJobs, customerJobs } from './jobs/customer-jobs';
import { customerShifts } from './jobs/customer-shifts';
import { customerTodos } from './jobs/customer-todos';
import { meetings } from './jobs/meetings';
import { masterData } from './master-data';
import { messages } from './messages';
import { notification } from './notification';
import { payment } from './payment';
import { customerRegistrations, registrationChecks, registrations } from './registrations';
import { startcand } from './startcand';
import { subfunctions } from './subfunctions';

/** The areas of the legacy road by their url word, letter for letter as the app sends it. */
export const areas: Readonly<Record<string, Area | undefined>> = {
  AvailabilityRequests: availabilityRequests,
  appointment,
  candidate: { ...candidate, ...candidateAvailabilities, ...joinPool, ...invitedPeople },
  candidatelink: candidateLinks,
  candidatelegalinfo: candidateLegalInfo,
  candidateworklog: candidateWorklog,
  chat,
  customer: { ...customer, ...customerFavorites, ...customerReviews, ...invitedCompanies },
  features,
  geo,
  goodconduct: goodConduct,
  masterdata: masterData,
  messages,
  notification,
  payment: { ...payment, ...hoursToPay },
  startcand: { ...startcand, ...checkFollowLink, ...registrations, ...registrationChecks, ...candidateRegistration },
  startcust: { ...registrations, ...customerRegistrations },

  candjob: { ...candidateTodos, ...candidateOffers, ...candidateClock, ...candidateCalendar },
  CustJob: { ...customerTodos, ...customerJobs, ...customerCandidates, ...customerHours },
  CustShift: customerShifts,
  CustJobDay: jobDays,
  AvailabilityJob: availabilityJobs,
  analytics,
  Meeting: meetings,
  customersubfunction: customerSubfunctions,
  subfunction: subfunctions,
};
