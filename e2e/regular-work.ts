import type { Sandbox } from '../sandbox/sandbox';
import { type BlanketContract, morningWork } from '../sandbox/world/blanket-vacancies';
import { answerRegularOffer, offerRegularWork } from '../sandbox/world/work/regular';

/** Somebody works at the grocer's in Lille on three mornings a week, from today on. */
export function hireForMornings({ world, clock }: Sandbox, candidate: number): BlanketContract {
  const customer = world.customer(2003);
  const work = morningWork(customer, clock);
  const period = { from: clock.at(0, 12).toISOString(), to: work.to };
  const contract = offerRegularWork(world, { ...period, customer, candidate: world.candidate(candidate), work });
  answerRegularOffer(world, contract, 'Accepted');
  return contract;
}
