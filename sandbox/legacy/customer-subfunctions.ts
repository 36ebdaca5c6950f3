import { CustomerSubfunctionState, RiskLevelId } from '#core/common/work/subfunction-kinds';
import type { NewCustomerSubfunction, SignedJobSheet } from '#domain/subfunctions/customer-subfunction-service';
import type { Call } from '../call';
import { pdf } from '../files/pdf';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import type { CompanySubfunction, JobSheetDetails } from '../world/companies';
import { find } from '../world/find';
import type { Subfunction } from '../world/functions';
import type { Words } from '../world/places';
import { workplaces } from '../world/master-data';
import { certificates, driverLicences, type Reference } from '../world/references';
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
  /** Work that needs a doctor is first talked over with the back office, so nothing is signed yet. */
  create: (given: NewCustomerSubfunction & JobSheetDetails, call) => {
    const { subfunctionId, licenceIds, goodConductCertificateRequired: goodConduct } = given;
    if (!given.isMedicalExaminationRequired) demandSignature(call);
    if (sheetFor(subfunctionId, call)) throw new Refusal('err.subfunction.customer.duplicate');
    const sheet = describe(subfunctionId, call);
    sheet.state = CustomerSubfunctionState.Pending;
    sheet.sentAt = call.now;
    sheet.details = given;
    sheet.demands = { ...(licenceIds && { licences: licenceIds }), ...(goodConduct !== undefined && { goodConduct }) };
    if (given.isMedicalExaminationRequired) sheet.riskLevelId = RiskLevelId.MedicalExaminationRequired;
  },
  createdefault: ({ subfunctionIds }: { subfunctionIds: readonly number[] }, call) => {
    for (const id of subfunctionIds) if (!sheetFor(id, call)) describe(id, call);
  },
  sign: ({ id, agreeTasksAreCorrect }: SignedJobSheet, call) => {
    demandSignature(call);
    if (!agreeTasksAreCorrect) throw new Refusal(refusals.tasksUnconfirmed);
    sheet(id, call).signedOn = call.sandbox.clock.day();
  },
  /** The back office calls before anything can be signed. */
  updaterisklevel: ({ id, riskLevelId }: { id: number; riskLevelId: RiskLevelId }, call) => {
    const changed = { riskLevelId, state: CustomerSubfunctionState.Pending, sentAt: call.now };
    Object.assign(sheet(id, call), changed);
  },
  delete: ({ id }: { id: number }, call) => dropJobSheet(call.world, call.customer, sheet(id, call)),
  jobsheet: ({ id }: { id: number }, call) => {
    const { subfunction, details } = sheet(id, call);
    return document(subfunction, call, details);
  },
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

const headings = {
  sheet: { en: 'Job sheet', nl: 'Werkpostfiche', fr: 'Fiche de poste', de: 'Tätigkeitsprofil' },
  place: { en: 'Place', nl: 'Plaats', fr: 'Lieu', de: 'Ort' },
  tasks: { en: 'Tasks', nl: 'Taken', fr: 'Tâches', de: 'Aufgaben' },
  tools: { en: 'Tools', nl: 'Materiaal', fr: 'Matériel', de: 'Arbeitsmittel' },
  risks: { en: 'Risks', nl: 'Risico’s', fr: 'Risques', de: 'Risiken' },
  licences: { en: 'Driving licences', nl: 'Rijbewijzen', fr: 'Permis de conduire', de: 'Führerscheine' },
  certificates: { en: 'Certificates', nl: 'Certificaten', fr: 'Certificats', de: 'Zertifikate' },
  experience: { en: 'Experience', nl: 'Ervaring', fr: 'Expérience', de: 'Erfahrung' },
} satisfies Record<string, Words>;

/** What the customer has told, else what usually goes with the work. */
function document({ name, function: group }: Subfunction, call: Call, told?: JobSheetDetails): Upload {
  const namesOf = (list: readonly Reference[], ids?: readonly number[]) =>
    list.filter(({ id }) => ids?.includes(id)).map((one) => call.say(one.name));
  const usual = (list: readonly WorkDetail[]) => list.filter(({ of }) => of.includes(group.id)).map(({ id }) => id);
  const chapter = (title: Words, entries: readonly (string | undefined)[]) => {
    const lines = entries.flatMap((entry) => (entry ? [`- ${entry}`] : []));
    return lines.length ? [call.say(title), ...lines] : [];
  };
  const {
    workplaceId = -1,
    licenceIds,
    certificateIds,
    workingTaskIds,
    workingResourceIds,
    workingRiskIds,
  } = told ?? {};
  return pdf(
    call.say(headings.sheet),
    `${call.say(group.name)}, ${call.say(name)}`,
    ...chapter(headings.place, namesOf(workplaces, [workplaceId])),
    ...chapter(headings.tasks, [
      ...namesOf(workingTasks, workingTaskIds ?? usual(workingTasks)),
      told?.workingTaskOther,
    ]),
    ...chapter(headings.tools, [
      ...namesOf(workingResources, workingResourceIds ?? usual(workingResources)),
      told?.workingResourceOther,
    ]),
    ...chapter(headings.risks, namesOf(workingRisks, workingRiskIds ?? usual(workingRisks))),
    ...chapter(headings.licences, namesOf(driverLicences, licenceIds)),
    ...chapter(headings.certificates, namesOf(certificates, certificateIds)),
    ...chapter(headings.experience, [told?.qualificationDetails]),
  );
}

function demandSignature(call: Call): void {
  if (call.sandbox.features['passwordrequiredtosignjobsheet']) call.demandElevation();
}
