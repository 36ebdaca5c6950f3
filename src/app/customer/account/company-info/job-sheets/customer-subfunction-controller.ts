import { inject, Injectable } from '@angular/core';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import {
  CustomerSubfunctionService,
  type NewCustomerSubfunction,
} from '#domain/subfunctions/customer-subfunction-service';
import { createJobSheet, jobSheet } from '#shared/doors/customer/account';

/** The customer's job sheets: to list, make, read and delete. */
@Injectable({ providedIn: 'root' })
export class CustomerSubfunctionController extends BaseController {
  private readonly doors = inject(Doors);
  private readonly customerSubfunctionService = inject(CustomerSubfunctionService);

  startCreateCustomerSubfunctionFlow = () => this.doors.open(createJobSheet);
  showJobsheetDocument = (customerSubfunctionId: number) => this.doors.open(jobSheet, { customerSubfunctionId });

  createCustomerSubfunction(sheet: Omit<NewCustomerSubfunction, 'customerId'>) {
    const customerId = this.customer.id;
    return this.customerSubfunctionService.createCustomerSubfunction({
      ...sheet,
      customerId,
    } as NewCustomerSubfunction);
  }

  getCustomerSubfunctions = () => this.customerService.getCustomerSubfunctions();
  deleteCustomerSubfunction = (id: number) => this.customerSubfunctionService.deleteCustomerSubfunction(id);
  getRequirements = (subfunctionId: number) => this.customerSubfunctionService.getRequirements(subfunctionId);
  getOriginalSubfunctionJobSheet = (subfunctionId: number) =>
    this.customerSubfunctionService.getOriginalSubfunctionJobSheet(subfunctionId);
  saveDefaultSubfunctions = (subfunctionIds: readonly number[]) =>
    this.customerSubfunctionService.saveDefaultSubfunctions(subfunctionIds);
}
