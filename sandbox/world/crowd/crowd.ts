import { PaymentMethod } from '#core/common/work/customer-kinds';
import type { World } from '../world';
import { inhabitantsOf, newCandidate, newCustomer } from './people';
import { fillDiary, fillWeek } from './scenes';
import { crowdTowns, neighbourhoodHouse, newcomer } from './towns';

/**
 * Lists, searches and filters need many people, companies and jobs in every state. They live in a second town of
 * each country, so that the stories of the demo people stay as they are.
 */
export function gatherCrowd(world: World): void {
  crowdTowns.forEach((town, index) => {
    const firstId = 3000 + index * 100;
    const inhabitants = inhabitantsOf(town, firstId, world);
    const [first, ...others] = town.companies;
    const busyCustomer = newCustomer(first, town, firstId + 50, 'Forty jobs and a full diary');
    const neighbours = others.map((one, place) => ({ ...newCustomer(one, town, firstId + 51 + place), isExtra: true }));
    const traits = { age: 25, isFreelancer: true, note: 'Has an offer of each kind and is at work right now' };
    const busyCandidate = newCandidate(town.busyCandidate, town, firstId + 40, world, traits);
    const customers = [busyCustomer, ...neighbours];
    if (!index) {
      // Somebody has to be late with invoices: the others let the bank pay.
      busyCustomer.profile = { paymentmethod: PaymentMethod.PostPaid };
      const beginner = newCustomer(
        newcomer,
        town,
        firstId + 60,
        'Has just opened, has nothing yet and pays in advance',
      );
      customers.push({
        ...beginner,
        isNewcomer: true,
        profile: { ...beginner.profile, paymentmethod: PaymentMethod.Credit },
      });
      const withoutPay = { ...town, subfunctions: [361] };
      customers.push(newCustomer(neighbourhoodHouse, withoutPay, firstId + 61, 'Cooks for the street with volunteers'));
    }

    world.people.push(busyCandidate, ...inhabitants, ...customers);
    world.companies.push(...customers.map(({ company }) => company));
    fillDiary(world, busyCustomer, inhabitants);
    fillWeek(world, busyCandidate, neighbours);
  });
}
