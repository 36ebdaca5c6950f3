import { toServerValue } from '#core/common/wire/wire-flags';
import type { Customer } from '#core/models/customer';
import { mealVoucherFields, readAmount } from './allowances/meal-vouchers';
import { hasCommittee } from './committees/joint-committees';

interface Choices {
  /** Nothing where nobody asks. */
  readonly isPublicTransportAvailable: boolean | null;
  readonly hasMealVouchers: boolean;
}

/** The contract defaults as "updatefunctionsv2" takes them. */
export function createUpdateFunctionsObject(customer: Customer, choices: Choices): object {
  const { id, jcs, lmra, companyclothes, paytransportcost, paidbreak } = customer;
  const { isPublicTransportAvailable, hasMealVouchers } = choices;
  const knowsVouchers = hasMealVouchers || hasCommittee(jcs, 'mealvoucheramount');
  return {
    id,
    lmra: lmra && { ...lmra, totalWorkingPeople: Math.max(0, Number(lmra.totalWorkingPeople ?? 0)) },
    pcs: jcs.map(({ code, customer: owner, evtype, id: committee, pc, scale, type, workhoursperweek, wt }) => ({
      code,
      customer: owner,
      evtype,
      id: committee,
      pc,
      scale,
      type,
      workhoursperweek,
      wt,
    })),
    ...mealVouchers(customer, knowsVouchers),
    mealvouchermeals: toServerValue(knowsVouchers && !!customer.mealvouchermeals),
    mealvoucheramount: knowsVouchers ? (customer.mealvoucheramount ?? 0) : 0,
    companyclothes: toServerValue(!!companyclothes),
    paytransportcost: toServerValue(!!paytransportcost),
    paidbreak,
    isPublicTransportAvailable,
  };
}

/** Vouchers that nobody gets are worth nothing. */
function mealVouchers(customer: Customer, knowsVouchers: boolean): object {
  const entries = Object.values(mealVoucherFields).flatMap(({ isOn, value, part }) => {
    const isGiven = knowsVouchers && !!customer[isOn];
    const write = (amount: unknown) => (isGiven ? readAmount(amount) : 0).toFixed(2);
    return [
      [isOn, toServerValue(isGiven)],
      [value, write(customer[value])],
      [part, write(customer[part])],
    ];
  });
  return Object.fromEntries(entries) as object;
}
