import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { CustomersBEApi } from '#api/be/customers-be-api';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { CustomerContractType } from '../common/work/customer-contract-type';
import { HttpStatus } from '../common/wire/http-status';
import { CustomerRequests } from '../common/wire/requests/customer-requests';
import { toServerValue } from '../common/wire/wire-flags';
import type { ServerRecord } from '../models/base-model';
import type { CustomerInvoice } from '../models/customer-invoice';
import type { JobSheet } from '../models/job-sheet';
import { BrxService } from '../transport/brx-service';
import { RequestContextBuilder } from '../transport/request-context';
import type { RpcAnswer } from '../transport/rpc-answer';
import { splitFunctions, type ExtendedSubfunction, type FunctionsAndSubfunctions } from './customer-functions';

/** What a customer notes about a candidate in their pool. */
export interface FavoriteDetails {
  readonly link: number;
  readonly rgph?: unknown;
  readonly extratransportfee?: unknown;
  readonly sendinstantcontract?: unknown;
  readonly istopper?: string;
  readonly subfunction?: unknown;
  readonly meexception?: unknown;
  readonly type?: unknown;
  readonly team?: unknown;
  readonly labels?: unknown;
  readonly payholidaysdouble?: unknown;
}

/** What the logged-in customer reads and changes of their own. */
@Injectable({ providedIn: 'root' })
export class CustomerService extends BrxService {
  protected override readonly flags = ['higherwagealert'];
  private readonly belgianCustomersApi = inject(CustomersBEApi);
  private readonly customersApi = inject(CustomersCoreApi);

  getRecord(): Promise<RpcAnswer<{ customer: ServerRecord }>> {
    return this.post('customer', CustomerRequests.GetV2);
  }

  /** With the job sheets. */
  async getCustomer(): Promise<RpcAnswer<{ customer: ServerRecord }>> {
    const [answer, functions] = await Promise.all([this.getRecord(), this.getFunctionAndSubfunctionsForCustomer()]);
    if (answer.status !== HttpStatus.OK || answer.customer['id'] === -1) return answer;
    return { ...answer, customer: { ...answer.customer, ...functions } };
  }

  async getFunctionAndSubfunctionsForCustomer(): Promise<FunctionsAndSubfunctions> {
    const answer = await this.getCustomerSubfunctionExtended();
    return splitFunctions((answer.status === HttpStatus.OK && answer.results) || []);
  }

  getCustomerSubfunctionExtended(): Promise<RpcAnswer<{ results?: readonly ExtendedSubfunction[] }>> {
    return this.post('customer', CustomerRequests.GetCustomerSubfunctionsExtended);
  }

  saveCustomerFields = (customer: object) => this.ask(CustomerRequests.UpdateFields, { customer });
  updateCustomerFunctions = (customer: object) => this.ask(CustomerRequests.UpdateFunctionsv2, { customer });
  getNotifications = () => this.ask(CustomerRequests.getCustomerNotifications, { customer: this.self().id });
  tryCode = (field: string, code: string, value: string) => this.ask(CustomerRequests.TryCode, { field, code, value });
  sendCode = (field: string, value: string, challenge: string) =>
    this.ask(CustomerRequests.SendCode, { field, value, challenge });
  updatePreferredLanguage = (language: string) => this.ask(CustomerRequests.UpdatePreferredLanguage, { language });
  setFavorite = (candidate: number, isFavorite: boolean) =>
    this.ask(CustomerRequests.SetFavorite, { candidate, status: toServerValue(isFavorite) });
  getFavoriteDetails = (link: number) => this.ask(CustomerRequests.FavoriteDetail, { link });
  saveFavoriteDetails = (details: FavoriteDetails) =>
    this.ask(CustomerRequests.SaveFavoriteDetail, { istopper: 'N', ...details });
  makeLink = (referral: string) => this.ask(CustomerRequests.MakeLink, { referral });
  checkFutureJobs = () => this.ask(CustomerRequests.HasFutureJobs);
  hasContractInLastMonthOrFutureOrOpenJobs = () => this.ask(CustomerRequests.HasContractInLastMonthOrFutureOrOpenJobs);
  getCandidateDetail = (candidate: number) => this.ask(CustomerRequests.CandidateDetail, { candidate });
  getCommercialAgreement = () => this.ask(CustomerRequests.CommercialAgreement);
  getTimingConfiguration = () => this.ask(CustomerRequests.TimingConfiguration);
  getInvoices = () => this.post<{ invoices: readonly CustomerInvoice[] }>('customer', CustomerRequests.Invoices);
  /** What candidates see of the company: a form with its picture. */
  saveMyStory = (story: FormData) => this.post('customer', CustomerRequests.SaveMyStory, story);
  getMyReviews = () => this.ask(CustomerRequests.GetMyReviews);
  getPendingReviews = () => this.ask(CustomerRequests.GetPendingReviews);
  doUpdatePendingReview = (score: object, nego: number) =>
    this.ask(CustomerRequests.UpdatePendingReview, { score, nego });
  requestPoolAdvice = () => this.ask(CustomerRequests.PoolAdvice);
  getInvitedCustomers = () => this.ask(CustomerRequests.GetInvitedCustomers);
  getCustomerSubfunctions = () =>
    this.post<{ results: readonly JobSheet[] }>('customer', CustomerRequests.GetCustomerSubfunctions);
  getCustomerSubfunctionDetail = (subfunctionId: number) =>
    this.post<{ result: JobSheet }>('customer', CustomerRequests.getCustomerSubfunctionDetail, { subfunctionId });
  deleteAccount = (password: string) => this.ask(CustomerRequests.Delete, { password });

  /** The logo. The form names the request in its own way. */
  updatePicture(picture: File): Promise<RpcAnswer<{ customer: ServerRecord }>> {
    const form = new FormData();
    form.set('storypict1', picture);
    form.set('request', CustomerRequests.UpdateUserPicture);
    form.set('id', String(this.self().id));
    return this.post('customer', CustomerRequests.UpdatePicture, form);
  }

  /** Here a 401 says that this customer may not choose favourites. */
  setFavoriteUncaught(candidate: number, isFavorite: boolean): Promise<RpcAnswer> {
    const context = RequestContextBuilder.default().withoutDefault401Behavior().build();
    const change = { candidate, status: toServerValue(isFavorite) };
    return this.post('customer', CustomerRequests.SetFavorite, change, { context });
  }

  getFavorites(searchtext = '', limitsearch = false): Promise<RpcAnswer> {
    return this.post('customer', CustomerRequests.Favorites, { searchtext, limitsearch });
  }

  async getCustomerStatute(customerid: number): Promise<CustomerContractType> {
    try {
      const { isInterimEnabled, isFreelanceEnabled } = await firstValueFrom(
        this.belgianCustomersApi.customersSettingsGetCustomerStatuteSettings({ customerid }),
      );
      if (isInterimEnabled)
        return isFreelanceEnabled ? CustomerContractType.InterimAndFreelance : CustomerContractType.Interim;
      if (isFreelanceEnabled) return CustomerContractType.Freelance;
      throw new Error('Neither Interim nor Freelance is enabled');
    } catch (error) {
      console.error('Error fetching customer statute:', error);
      throw error;
    }
  }

  updateJc112Carwash(customerid: number, isCarwash: boolean): Observable<unknown> {
    return this.belgianCustomersApi.customerJointCommittee112UpdateIsCarwash({
      customerid,
      customerJointCommittee112IsCarwash200Response: { isCarwash },
    });
  }

  sendUnitrailResetPassword = () => this.customersApi.customerPasswordResetCustomerPassword(this.self());

  private self() {
    return { id: this.authenticationService.getUserId() };
  }

  private ask(request: CustomerRequests, payload: object = {}): Promise<RpcAnswer> {
    return this.post('customer', request, payload);
  }
}
