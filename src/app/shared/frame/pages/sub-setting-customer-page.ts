import { Directive, inject, signal } from '@angular/core';
import { HttpStatus } from '#core/common/wire/http-status';
import { mergeEdits } from '#core/common/values/merge-edits';
import { deepCopy } from '#core/common/values/values';
import { Customer, withKnown } from '#core/models/customer';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import type { BaseController } from '#core/pages/base-controller';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { sendOrFind } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CustomerService } from '#core/user/customer-service';
import { getIssuesText } from './save-issues';

export type SaveCustomerAnswer = RpcAnswer<{ customer: object; data: object }>;

const copyOf = (record: object) => new Customer(deepCopy(record));
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** A screen that edits a copy of the logged-in customer and saves the fields that it is about. */
@Directive()
export abstract class SubSettingCustomerPage extends BasePage {
  readonly screenName: string = 'sub-setting-customer';
  abstract override readonly ctrl: BaseController;
  protected readonly customerService = inject(CustomerService);
  protected readonly brxAlertService = inject(BrxAlertService);

  readonly isLoading = action();
  readonly isIbanFeatureActive = signal(true);
  private readonly workingCopy = signal(new Customer({}), { equal: () => false });
  protected original = new Customer({});

  /** The copy that the screen edits. Assign it again after a change that the screen has to show. */
  get customer(): Customer {
    return this.workingCopy();
  }
  set customer(customer: Customer) {
    this.workingCopy.set(customer);
  }

  override ngOnInit(): void {
    super.ngOnInit();
    this.clearMessage();
  }

  /** Prepares the form of the screen. */
  protected getStartupData(_customer: Customer): void {}

  /** The fields that the screen sends. */
  protected abstract getFields(customer: Customer): object;

  /** Fields that are one choice. */
  protected readonly choices: readonly (readonly string[])[] = [];

  protected override async brxGetData(): Promise<boolean> {
    // What is being typed is not read anew.
    if (!this.loaded() || !this.hasChanged()) this.startup(this.ctrl.customer);
    this.isIbanFeatureActive.set(this.features['customeriban'] === true);
    return true;
  }

  /** Begins anew with a customer, or with the one in an answer. */
  startup(source: object): void {
    const customer = copyOf((source as { customer?: object }).customer ?? source);
    this.original = copyOf(customer);
    this.customer = copyOf(customer);
    this.getStartupData(this.customer);
    this.ctrl.customer = customer;
  }

  protected takeOver(customer: object): void {
    this.startup(withKnown(this.ctrl.customer, customer));
  }

  /** Whether anything would be sent that is new. Lists have screens of their own, which compare for themselves. */
  hasChanged(): boolean {
    const before = new Map(Object.entries(this.getFields(this.original)));
    // What was never told is as good as empty.
    return Object.entries(this.getFields(this.customer)).some(
      ([field, value]) => !Array.isArray(value) && !this.deepEquals(before.get(field) || null, value || null),
    );
  }

  deepEquals(a: unknown, b: unknown): boolean {
    if (a === b) return true;
    if (!isRecord(a) || !isRecord(b)) return false;
    const keys = Object.keys(a);
    return keys.length === Object.keys(b).length && keys.every((key) => key in b && this.deepEquals(a[key], b[key]));
  }

  /** Saves, then goes back. A `callback` gets the answer, and leads on instead. */
  async updateData(callback?: (answer: SaveCustomerAnswer) => void): Promise<void> {
    this.clearMessage();
    if (!this.hasChanged()) return this.moveBack();
    await this.isLoading.run(
      async () => {
        const fields = this.toSend(await this.withChangesOfOthers());
        const answer = (await sendOrFind(
          () => this.customerService.saveCustomerFields({ ...fields, id: this.ctrl.customer.id }),
          () => this.findSaved(fields),
        )) as SaveCustomerAnswer;
        // The other screens know it, also when this one is left before.
        if (answer.status === HttpStatus.OK && answer.customer) this.takeOver(answer.customer);
        return answer;
      },
      (answer) => {
        if (callback) return callback(answer);
        return this.ctrl.saved(this);
      },
      (refusal) => this.setMessage(getIssuesText(refusal, (key) => this._(key)) ?? this.ctrl.getErrorMessage(refusal)),
    );
  }

  /** All fields of the page go out: what a colleague has changed since it was read stays. */
  protected async withChangesOfOthers(edited = this.customer): Promise<Customer> {
    const { customer } = succeed(await this.customerService.getRecord());
    return mergeEdits(this.original, new Customer(customer), edited, this.choices);
  }

  /** Without an answer the app would keep the old fields, and send them back with the next change. */
  private async findSaved(fields: object) {
    await this.ctrl.getCustomer();
    const { customer } = this.ctrl;
    return this.deepEquals(this.toSend(customer), fields) && { status: HttpStatus.OK, customer };
  }

  private toSend(source: Customer): object {
    const customer = new Customer(source, false);
    if (customer.sameasciename) customer.commercialname = customer.ciename;
    customer.setToYN();
    return this.getFields(customer);
  }

  moveBack(): Promise<void> {
    return this.ctrl.goBack();
  }

  showSaveToast(): void {
    this.ctrl.showSaveToast();
  }

  async showAlertEditWarning(callback?: () => void): Promise<void> {
    await this.brxAlertService.alertOk(this._('company.change.warning'));
    callback?.();
  }
}
