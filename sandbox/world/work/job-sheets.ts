import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { workOf } from '../blanket-vacancies';
import type { CompanySubfunction } from '../companies';
import type { Customer } from '../people';
import type { World } from '../world';

/** Regular work goes on under its sheet, so that stays as long. What was worked keeps its name. */
export function dropJobSheet(world: World, customer: Customer, sheet: CompanySubfunction): void {
  const now = world.clock.now();
  const vacancies = world.blanketVacancies
    .filter((vacancy) => vacancy.customer === customer && vacancy.kind === 'interim' && vacancy.isOpen)
    .map((vacancy) => workOf(vacancy));
  const contracts = world.blanketContracts
    .filter((one) => one.customer === customer && (one.status === 'Offered' || one.status === 'Accepted'))
    .map(({ work, to }) => ({ ...work, to }));
  if ([...vacancies, ...contracts].some((one) => one.customerSubfunctionId === sheet.id && new Date(one.to) >= now))
    throw new Refusal(refusals.sheetInUse);
  const { subfunctions, formerSubfunctions } = customer.company;
  subfunctions.splice(subfunctions.indexOf(sheet), 1);
  formerSubfunctions.push(sheet);
}
