import { CustomerSubfunctionState, RiskLevelId } from '#core/common/work/subfunction-kinds';
import type { NewCustomerSubfunction, SignedJobSheet } from '#domain/subfunctions/customer-subfunction-service';
import type { Call } from '../call';
import { pdf } from '../files/pdf';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import type { CompanySubfunction } from '../world/companies';
import { find } from '../world/find';
import type { Subfunction } from '../world/functions';
import type { Upload } from '../world/uploads';
import { workingResources, workingRisks, workingTasks, type WorkDetail } from '../world/work-details';
import { dropJobSheet } from '../world/work/job-sheets';
import type { Area } from './area';

/** The customer's own descriptions of work, each with a job sheet to sign. */
export const customerSubfunctions: Area = {
  requirements: ({ subfunctionId }: { subfunctionId: number }, { world }) => {
    const { demands } = find(world.subfunctions, subfunctionId);
    return {
      results: [
        { type: 'workingPlace', minimum: 1 },
        { type: 'workingTasks', minimum: 1 },
        { type: 'workingResources' },
        { type: 'workingRisks' },
        { type: 'qualifications' },
        ...(demands?.licences ? [{ type: 'driverLicences', minimum: demands.licences.length }] : []),
        ...(demands?.goodConduct ? [{ type: 'goodConductCertificateRequired' }] : []),
      ],
    };
  },
  /** Whoever needs a doctor first talks with the back office, so nothing is signed yet. */
  create: ({ subfunctionId, isMedicalExaminationRequired }: NewCustomerSubfunction, call) => {
    if (!isMedicalExaminationRequired) demandSignature(call);
    if (sheetFor(subfunctionId, call)) throw new Refusal('err.subfunction.customer.duplicate');
    const sheet = describe(subfunctionId, call);
    sheet.state = CustomerSubfunctionState.Pending;
    sheet.sentAt = call.now;
  },
  createdefault: ({ subfunctionIds }: { subfunctionIds: readonly number[] }, call) => {
    for (const id of subfunctionIds) if (!sheetFor(id, call)) describe(id, call);
  },
  sign: ({ id, agreeTasksAreCorrect }: SignedJobSheet, call) => {
    demandSignature(call);
    if (!agreeTasksAreCorrect) throw new Refusal(refusals.tasksUnconfirmed);
    sheet(id, call).signedOn = call.sandbox.clock.day();
  },
  updaterisklevel: ({ id, riskLevelId }: { id: number; riskLevelId: RiskLevelId }, call) => {
    sheet(id, call).riskLevelId = riskLevelId;
  },
  delete: ({ id }: { id: number }, call) => dropJobSheet(call.world, call.customer, sheet(id, call)),
  jobsheet: ({ id }: { id: number }, call) => document(sheet(id, call).subfunction, call),
  originalsubfunctionjobsheet: ({ subfunctionId }: { subfunctionId: number }, call) =>
    document(find(call.world.subfunctions, subfunctionId), call),
};

const sheetFor = (subfunction: number, { customer }: Call) =>
  customer.company.subfunctions.find((one) => one.subfunction.id === Number(subfunction));

function sheet(id: number, { customer }: Call): CompanySubfunction {
  const found = customer.company.subfunctions.find((one) => one.id === Number(id));
  if (!found) throw new Refusal('trouble.gone');
  return found;
}

function describe(subfunctionId: number, { customer, world }: Call): CompanySubfunction {
  const sheet: CompanySubfunction = {
    id: world.newId(),
    subfunction: find(world.subfunctions, subfunctionId),
    state: CustomerSubfunctionState.Approved,
    riskLevelId: RiskLevelId.NoRisk,
  };
  customer.company.subfunctions.push(sheet);
  return sheet;
}

/** What usually goes with the work: more than that no customer is known to have said. */
function document({ name, function: group }: Subfunction, call: Call): Upload {
  const list = (title: string, details: readonly WorkDetail[]) => {
    const chosen = details.filter((detail) => detail.of.includes(group.id));
    return chosen.length ? [title, ...chosen.map((detail) => `- ${call.say(detail.name)}`)] : [];
  };
  return pdf(
    'Job sheet',
    `${call.say(group.name)}, ${call.say(name)}`,
    ...list('Tasks', workingTasks),
    ...list('Tools', workingResources),
    ...list('Risks', workingRisks),
  );
}

function demandSignature(call: Call): void {
  if (call.sandbox.features['passwordrequiredtosignjobsheet']) call.demandElevation();
}
