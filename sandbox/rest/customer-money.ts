import type { ApiCostCenter } from '#api/be/models/customers';
import type { ApiDiscount } from '#api/core/models/finance';
import { identityProviders } from '#core/settings/build-settings';
import type { Call } from '../call';
import { pdf } from '../files/pdf';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { walletAlias } from '../world/customer-dossier';
import { find } from '../world/find';
import { termsOf } from '../world/jobs';
import { demandDiscounts, isThen } from '../world/work/invoices';
import type { RestHandlers } from './handlers';

/** Credit, discounts, cost centres and the ways to pay. */
export const customerMoney: RestHandlers = {
  customerCreditGetCredit: ({ customerid }, { world }) => ({ credit: world.dossiers.customer(customerid).credit }),
  customerCreditAddCreditThroughDiscount: ({ customerid, discountid }, call) => {
    call.world.dossiers.customer(customerid).credit += discount(({ id }) => id === Number(discountid), call).value;
  },
  customerDiscountFindByCode: ({ customerid, code: typed }, call) => {
    const found = discount(({ code }) => code === String(typed).toUpperCase(), call);
    demandDiscounts(call.world, call.world.customer(customerid), [found.id]);
    return found;
  },
  discountsGetAll: (_, { world }) => world.discounts,
  discountsCreate: ({ discountCreateRequest: given }, { world }) => {
    world.discounts.push({ ...readDiscount(given), id: world.newId() });
  },
  discountsUpdate: ({ discountid, discountUpdateRequest: given }, { world }) => {
    const found = find(world.discounts, discountid);
    Object.assign(found, readDiscount({ ...found, ...(given as object) }));
  },
  discountsDelete: ({ discountid }, { world }) => {
    world.discounts.splice(world.discounts.indexOf(find(world.discounts, discountid)), 1);
  },

  customerCostCenterBEGetCostCenters: ({ customerid, costcenterids: ids }, { world }) =>
    world.dossiers.customer(customerid).costCenters.filter(({ id }) => !ids?.length || ids.includes(id)),
  customerCostCenterBEAddCostCenter: ({ customerid, customerCostCenterCreateRequest: given }, { world }) => {
    if (given) world.dossiers.customer(customerid).costCenters.push({ ...given, id: world.newId() });
  },
  customerCostCenterBEEditCostCenter: ({ customerid, costcenterid, ...given }, { world }) => {
    const dossier = world.dossiers.customer(customerid);
    const change = given.customerCostCenterUpdateRequest;
    dossier.costCenters = dossier.costCenters.map((one) =>
      one.id === Number(costcenterid) ? { ...one, ...change, id: one.id } : one,
    );
  },
  customerCostCenterBEDeleteCostCenter: ({ customerid, costcenterid }, { world }) => {
    const dossier = world.dossiers.customer(customerid);
    dossier.costCenters = dossier.costCenters.filter(({ id }) => id !== Number(costcenterid));
  },
  hireCostCenterBEGetCostCentersForHire: ({ hireid }, call) => costCentersOf(hireid, call),
  hireCostCenterBEGetCostCentersForHires: ({ hireids }, call) =>
    hireids.map((hireId) => ({ hireId, costCenters: costCentersOf(hireId, call) })),
  customerFinanceSettingsBEGetCustomerFinanceSettings: ({ customerid }, { world }) =>
    world.dossiers.customer(customerid).financeSettings,
  customerFinanceSettingsBEUpdate: ({ customerid, customerFinanceSettingsUpdateRequest: given }, { world }) => {
    const dossier = world.dossiers.customer(customerid);
    dossier.financeSettings = { ...dossier.financeSettings, ...given };
  },
  customersFreelanceFinanceStateFRGetFinanceStateByCustomerId: ({ customerid }, { world }) => ({
    isValidPaymentAccount: world.customer(customerid).intentions.includes('Freelance'),
  }),

  ffaCustomersGetFfaCustomer: ({ customerid }, { world }) => ({ id: world.customer(customerid).id }),
  ffaCustomersGetFfaCustomerCurrentPaymentType: ({ customerid }, call) => paymentType(customerid, call),
  ffaCustomersCreateCustomerMandate: ({ customerid, ffaCustomersCreateCustomerMandateRequest: given }, { world }) => {
    if (!given?.iban) throw new Refusal(refusals.ibanMissing);
    const { status = '' } = world.dossiers.customer(customerid).paymentType?.mandate ?? {};
    if (['Created', 'Active'].includes(status)) throw new Refusal(refusals.mandateExists);
    const bankAccount = { owner: given.owner, iban: given.iban, bic: given.bic ?? '' };
    world.dossiers.customer(customerid).paymentType = {
      id: world.newId(),
      mandate: {
        status: 'Created',
        disabledReasonCode: null,
        bankAccount,
        signUrl: `${identityProviders.local.domain}/sandbox/mandates/${customerid}`,
      },
      ownedBySelf: true,
      walletAlias,
    };
  },
  ffaCustomersDisableCustomerPaymentType: ({ customerid }, { world }) => {
    const dossier = world.dossiers.customer(customerid);
    // The account for transfers stays.
    if (dossier.paymentType) dossier.paymentType = { ...dossier.paymentType, mandate: null };
  },
  ffaCustomersDownloadCustomerRib: ({ customerid }, call) => {
    const { owner, iban, bic } = paymentType(customerid, call).walletAlias!;
    return pdf('RIB', owner, iban, bic);
  },
};

function discount(test: (one: Call['world']['discounts'][number]) => boolean, { world }: Call) {
  const found = world.discounts.find(test);
  if (!found) throw new Refusal('This discount code does not exist.', 404);
  return found;
}

function readDiscount(given: unknown): Omit<ApiDiscount, 'id'> {
  const { code, value, availablefrom, availableuntil } = given as ApiDiscount;
  if (!code || !(value > 0)) throw new Refusal(refusals.discountIncomplete);
  return { code: code.toUpperCase(), value, availablefrom, availableuntil };
}

/** Those that the customer has for the day of the work. */
function costCentersOf(hire: number | string, { customer, world }: Call): ApiCostCenter[] {
  const { at } = termsOf(find(world.jobs.ofCustomer(customer), hire));
  const { costCenters } = world.dossiers.customer(customer.id);
  return costCenters.filter(({ validFrom, validTo }) => isThen(at, validFrom, validTo));
}

function paymentType(customer: number | string, { world }: Call) {
  const found = world.dossiers.customer(customer).paymentType;
  if (!found) throw new Refusal('There is no payment method yet.', 404);
  return found;
}
