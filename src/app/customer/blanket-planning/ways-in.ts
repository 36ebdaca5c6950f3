import { inject } from '@angular/core';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { SubmitWeeklyBlanketPlanningComponent } from './submit-weekly-blanket-planning';
import { SubmitWeeklyBlanketPlanningCandidatesComponent } from './submit-weekly-blanket-planning-candidates';
import { SubmitWeeklyBlanketPlanningResultComponent } from './submit-weekly-blanket-planning-result';
import {
  type ContractToPlan,
  WeeklyBlanketPlanningNavManager,
  type WeeklyPlanningFlowResult,
} from './weekly-blanket-planning-nav-manager';

/** What answers at the door to the plans of the coming week. */
export async function planWeek({
  contracts,
}: {
  readonly contracts: readonly ContractToPlan[];
}): Promise<WeeklyPlanningFlowResult> {
  const manager = inject(WeeklyBlanketPlanningNavManager);
  const events = inject(EventService);
  manager.pages = {
    candidates: SubmitWeeklyBlanketPlanningCandidatesComponent,
    planning: SubmitWeeklyBlanketPlanningComponent,
    result: SubmitWeeklyBlanketPlanningResultComponent,
  };
  const result = await (contracts.length > 1
    ? manager.startSubmitWeeklyBlanketMultiplePlanningFlow(contracts)
    : manager.startSubmitWeeklyBlanketPlanningFlow(contracts));
  if (result.type !== 'cancel') events.publish(AppEvent.cusTodoNewData);
  return result;
}
