import { type FlowEntry, flow } from './core/navigation/doors';
import * as accountDoors from './shared/doors/customer/account';
import { planWeek } from './shared/doors/customer/blanket-planning';
import { checkCertificates } from './shared/doors/customer/candidate-detail';
import * as jobCreateDoors from './shared/doors/customer/job-create';
import { candidateOfJob, resendOffer } from './shared/doors/customer/job-manage';
import * as paymentDoors from './shared/doors/customer/payment';
import * as shiftManageDoors from './shared/doors/customer/shift-manage';
import { buildPool } from './shared/doors/customer/pool';
import { jobCancelled } from './shared/doors/customer/todos';

const companyInfo = () => import('./customer/account/company-info/ways-in');
const jobCreate = () => import('./customer/job-create/ways-in');
const jobManage = () => import('./customer/job-manage/ways-in');
const shiftManage = () => import('./customer/shift-manage/ways-in');
const payment = () => import('./customer/payment/ways-in');

/** What answers at doors of the customer's areas before their pages, or in place of one. */
export const customerFlows: readonly FlowEntry[] = [
  flow(accountDoors.createJobSheet, () => companyInfo().then((m) => m.createJobSheet)),
  flow(accountDoors.signJobSheet, () => companyInfo().then((m) => m.signJobSheet)),
  flow(accountDoors.jobSheet, () => companyInfo().then((m) => m.jobSheet)),
  flow(jobCreateDoors.createJob, () => jobCreate().then((m) => m.createJob)),
  flow(jobCreateDoors.createJobFromTemplate, () => jobCreate().then((m) => m.createJobFromTemplate)),
  flow(jobCreateDoors.createJobFor, () => jobCreate().then((m) => m.createJobFor)),
  flow(jobCreateDoors.editJob, () => jobCreate().then((m) => m.editJob)),
  flow(jobCreateDoors.editShift, () => jobCreate().then((m) => m.editShift)),
  flow(jobCreateDoors.editContractDay, () => jobCreate().then((m) => m.editContractDay)),
  flow(jobCreateDoors.editFreelanceVacancy, () => jobCreate().then((m) => m.editFreelanceVacancy)),
  flow(jobCreateDoors.prolongJob, () => jobCreate().then((m) => m.prolongJob)),
  flow(jobCreateDoors.offerAvailableDays, () => jobCreate().then((m) => m.offerAvailableDays)),
  flow(candidateOfJob, () => jobManage().then((m) => m.candidateOfJob)),
  flow(resendOffer, () => jobManage().then((m) => m.resendOffer)),
  flow(paymentDoors.offerToFavorites, () => payment().then((m) => m.offerToFavorites)),
  flow(paymentDoors.offerShifts, () => payment().then((m) => m.offerShifts)),
  flow(paymentDoors.confirmOffer, () => payment().then((m) => m.confirmOffer)),
  flow(paymentDoors.offerFreelance, () => payment().then((m) => m.offerFreelance)),
  flow(paymentDoors.offerBlanketContract, () => payment().then((m) => m.offerBlanketContract)),
  flow(shiftManageDoors.shiftCalendar, () => shiftManage().then((m) => m.shiftCalendar)),
  flow(shiftManageDoors.confirmHours, () => shiftManage().then((m) => m.confirmHours)),
  flow(shiftManageDoors.rateShift, () => shiftManage().then((m) => m.rateShift)),
  flow(shiftManageDoors.cancelContract, () => shiftManage().then((m) => m.cancelContract)),
  flow(planWeek, () => import('./customer/blanket-planning/ways-in').then((m) => m.planWeek)),
  flow(checkCertificates, () =>
    import('./customer/candidate-detail/certificate-check/check-certificates').then((m) => m.checkCertificates),
  ),
  flow(buildPool, () => import('./customer/pool/builder/open-pool-builder').then((m) => m.openPoolBuilder)),
  flow(jobCancelled, () => import('./customer/todos/job-cancelled/open-job-cancelled').then((m) => m.openJobCancelled)),
];
