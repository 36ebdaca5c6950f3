import { RiskLevelId } from '#core/common/work/subfunction-kinds';
import type { Call } from '../call';
import { find } from '../world/find';
import type { Subfunction } from '../world/functions';
import { driverLicences } from '../world/references';
import { workingResources, workingRisks, workingTasks, type WorkDetail } from '../world/work-details';
import type { Area } from './area';
import { collarIn, committeesOf } from './joint-committees';

interface Asked {
  readonly subfunctionId: number;
  readonly defaultOnly?: boolean;
}

/** Where each kind of work is done, by sector. */
const workplaces: Readonly<Record<number, number>> = { 1: 1, 2: 3, 3: 4, 4: 5, 5: 1 };

/** The kinds of work that a customer can describe, and what usually goes with each. */
export const subfunctions: Area = {
  customer: ({ defaultOnly }: Asked, call) => {
    const codes = committeesOf(call.customer, call).map(({ code }) => code);
    const codeOf = (one: Subfunction) => one.function.sector.jointCommittee[call.country];
    const chosen = call.world.subfunctions.filter((one) => !defaultOnly || codes.includes(codeOf(one)));
    return {
      results: chosen.map(({ id, name, function: group, demands, isCold = false }) => {
        const pc = group.sector.jointCommittee[call.country];
        return {
          id,
          subfunctionName: call.say(name),
          functionId: group.id,
          functionName: call.say(group.name),
          sectorId: group.sector.id,
          sectorName: call.say(group.sector.name),
          pc,
          wt: pc,
          category: '1',
          type: collarIn(call.country),
          riskLevelId: demands?.licences ? RiskLevelId.MedicalExaminationRequired : RiskLevelId.NoRisk,
          isDangerousOrUnhealthy: isCold,
          goodConductCertificateRequired: demands?.goodConduct ?? false,
        };
      }),
    };
  },
  workplace: ({ subfunctionId }: Asked, call) => ({
    result: { id: workplaces[groupOf(subfunctionId, call).sector.id] },
  }),
  workingtasks: (asked: Asked, call) => details(workingTasks, asked, call),
  workingresources: (asked: Asked, call) => details(workingResources, asked, call),
  workingrisks: (asked: Asked, call) => details(workingRisks, asked, call),
  licences: ({ subfunctionId }: Asked, { world }) => {
    const { licences = [] } = find(world.subfunctions, subfunctionId).demands ?? {};
    return { results: driverLicences.map(({ id }) => ({ id, isDefault: licences.includes(id) })) };
  },
  qualifications: () => ({ result: { qualificationDetails: '' } }),
};

const groupOf = (subfunction: number, { world }: Call) => find(world.subfunctions, subfunction).function;

function details(list: readonly WorkDetail[], { subfunctionId, defaultOnly }: Asked, call: Call) {
  const group = groupOf(subfunctionId, call);
  const all = list.map(({ id, name, of, isRisky = false }) => ({
    id,
    isRisky,
    name: call.say(name),
    isDefault: of.includes(group.id),
  }));
  return { results: all.filter(({ isDefault }) => isDefault || !defaultOnly) };
}
