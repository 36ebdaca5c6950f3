/*
 * Declares the customer finance endpoints for BE: cost centers, finance settings, pricing settings
 * and shared revenue. Cost centers are managed under the customer and can then be looked up for
 * one hire or for a list of hires. Settings are read and written on different paths, so the
 * address of a read cannot be reused for its update.
 */
import type { ApiCostCenter, ApiCostCenterRequest, ApiFinanceSettings } from '../be/models/customers';
import { answers, del, get, optional, optionalList, post, put, requiredList } from '../runtime/endpoint';

/**
 * Adding and editing a cost center take the same ApiCostCenterRequest under different body names,
 * and company units have a PUT of their own. The costcenterids filter is optional, while hireids
 * is a required list because that path names no hire. Finance settings are read as a full
 * ApiFinanceSettings but updated as a Partial, so the type lets a caller pass just the changed
 * fields.
 */
export const financeBE = {
  customerCostCenterBEAddCostCenter: post('/customers/{customerid}/finance/costcenters', {
    body: { customerCostCenterCreateRequest: optional<ApiCostCenterRequest>() },
  }),
  customerCostCenterBEDeleteCostCenter: del('/customers/{customerid}/finance/costcenters/{costcenterid}'),
  customerCostCenterBEEditCostCenter: put('/customers/{customerid}/finance/costcenters/{costcenterid}', {
    body: { customerCostCenterUpdateRequest: optional<ApiCostCenterRequest>() },
  }),
  customerCostCenterBEEditCostCenterCompanyUnits: put(
    '/customers/{customerid}/finance/costcenters/{costcenterid}/companyunits',
    { body: { customerCostCenterCompanyUnitRequest: optional() } },
  ),
  customerCostCenterBEGetCostCenters: get('/customers/{customerid}/finance/costcenters', {
    query: { costcenterids: optionalList<number>() },
    answer: answers<ApiCostCenter[]>(),
  }),
  customerFinanceSettingsBEGetCustomerFinanceSettings: get('/customers/{customerid}/finance/settings', {
    answer: answers<ApiFinanceSettings>(),
  }),
  customerFinanceSettingsBEUpdate: put('/customers/{customerid}/finance/settings/admin', {
    body: { customerFinanceSettingsUpdateRequest: optional<Partial<ApiFinanceSettings>>() },
  }),
  hireCostCenterBEGetCostCentersForHire: get('/customers/{customerid}/hires/{hireid}/costcenters'),
  hireCostCenterBEGetCostCentersForHires: get('/customers/{customerid}/hires/costcenters', {
    query: { hireids: requiredList<number>() },
  }),
};

/**
 * Pricing is read for the whole customer but saved for one joint committee at a time, so a save
 * also needs customerjointcommitteeid.
 */
export const pricingBE = {
  customerPricingSettingsBEGetCustomerPricing: get('/customers/{customerid}/pricing/settings'),
  customerPricingSettingsBESaveCustomerPricingJointCommitteesSettingsBe: put(
    '/customers/{customerid}/pricing/jointcommittee/{customerjointcommitteeid}/settings',
    { body: { customerPricingJointCommitteeSettingsSaveRequestBE: optional() } },
  ),
};

/**
 * Both recalculations are POSTs with just the customerid and no declared body or answer type.
 */
export const revenueShareBE = {
  revenueShareBERecalcAccountManager: post('/customers/{customerid}/sharedrevenue/accountmanager/recalc'),
  revenueShareBERecalcSharedRevenue: post('/customers/{customerid}/sharedrevenue/recalc'),
};
