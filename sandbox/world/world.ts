import type { ApiDiscount } from '#api/core/models/finance';
import type { ApiCriteriaAnswer } from '#api/core/models/vacancies';
import type { Clock } from '../clock';
import { Atlas } from './atlas';
import { availabilities, type Availability } from './availabilities';
import { availabilityRequests, type AvailabilityRequest } from './availability-requests';
import { firstBlanketVacancies, type BlanketContract, type BlanketVacancy } from './blanket-vacancies';
import { firstMessages, type Message } from './chats';
import { companies } from './companies';
import { gatherCrowd } from './crowd/crowd';
import { discounts } from './customer-dossier';
import { demoPeople } from './demo-people';
import { Dossiers } from './dossiers';
import { find } from './find';
import { firstJobs } from './first-jobs';
import { firstMeetings } from './first-meetings';
import { firstNotices } from './first-notices';
import { firstPapers } from './first-papers';
import { subfunctions } from './functions';
import { interviewSlots, type InterviewSlot } from './interview-slots';
import type { Invoice } from './invoices';
import { Jobs } from './jobs';
import type { Notification } from './notifications';
import type { Candidate, Customer, Login, Person } from './people';
import { promos, type Promo } from './promos';
import type { Registration } from './registrations';
import { countStudentHours } from './student-hours';
import { serverMessages } from './server-messages';
import type { Upload } from './uploads';

/**
 * Everything that exists in the sandbox. What one person changes here, the others see.
 *
 * A new subject gets a file of its own beside this one with its types and the function that makes its
 * first records (see availabilities.ts), and a line here. Records point at each other directly; days are
 * counted from the clock's, so that the world never ages.
 *
 * What happens to work is in the folder work/, a function for each step: it refuses, changes the records and
 * tells the other side. Both request roads call it, so that they can't differ.
 */
export class World {
  readonly beganAt: Date;
  readonly subfunctions = subfunctions;
  readonly companies = companies();
  people: Person[];
  /** Those who have deleted the account: what they worked on still names them. */
  private readonly former: Person[] = [];
  availabilities: Availability[];
  readonly availabilityRequests: AvailabilityRequest[];
  readonly interviewSlots: InterviewSlot[];
  /** People who can sign in but have no profile yet. */
  readonly newcomers: Login[] = [];
  readonly registrations: Registration[] = [];
  readonly dossiers: Dossiers;
  readonly jobs: Jobs;
  readonly invoices: Invoice[] = [];
  readonly blanketVacancies: BlanketVacancy[];
  readonly blanketContracts: BlanketContract[] = [];
  /** What candidates tell with an application, by vacancy and candidate. */
  readonly criteriaAnswers = new Map<string, readonly ApiCriteriaAnswer[]>();
  readonly discounts: ApiDiscount[];
  readonly promos: Promo[];
  readonly serverMessages = serverMessages();
  readonly notifications: Notification[] = [];
  readonly messages: Message[];
  readonly atlas = new Atlas(this);
  readonly uploads = new Map<number, Upload>();
  private lastId = 100_000;

  constructor(readonly clock: Clock) {
    this.beganAt = clock.now();
    this.people = demoPeople(clock, this.companies);
    this.dossiers = new Dossiers(this, clock);
    this.discounts = discounts(clock);
    this.promos = promos(clock);
    this.availabilities = availabilities(clock);
    this.availabilityRequests = availabilityRequests(clock);
    this.jobs = new Jobs(this);
    firstJobs(this);
    firstMeetings(this);
    firstNotices(this);
    this.blanketVacancies = firstBlanketVacancies(this, clock);
    this.messages = firstMessages(this, clock);
    this.interviewSlots = interviewSlots(clock, this.jobs);
    gatherCrowd(this);
    for (const candidate of this.candidates) countStudentHours(candidate, this);
    firstPapers(this);
  }

  /** People whom one can sign in as. */
  get members(): Person[] {
    return this.people.filter(({ isExtra }) => !isExtra);
  }

  get logins(): Login[] {
    return [...this.members, ...this.newcomers];
  }

  hasLogin(email: string): boolean {
    return this.logins.some((login) => login.email === email.toLowerCase());
  }

  person(id: number | string): Person {
    return this.people.find((one) => one.id === Number(id)) ?? find(this.former, id);
  }

  candidate(id: number | string): Candidate {
    const person = this.person(id);
    return find(person.role === 'candidate' ? [person] : [], id);
  }

  customer(id: number | string): Customer {
    const person = this.person(id);
    return find(person.role === 'customer' ? [person] : [], id);
  }

  get candidates(): Candidate[] {
    return this.people.filter((person) => person.role === 'candidate');
  }

  get customers(): Customer[] {
    return this.people.filter((person) => person.role === 'customer');
  }

  /** Takes away the login and the place in all lists. `leave` in work/farewell.ts settles the rest. */
  remove(person: Person): void {
    this.people = this.people.filter((one) => one !== person);
    this.former.push(person);
  }

  /** For records that are made while the sandbox runs. */
  newId(): number {
    return ++this.lastId;
  }
}
