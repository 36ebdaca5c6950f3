import type { ApiBankRequest } from '#api/fr/models/bank';
import type { ApiSiret } from '#api/fr/models/candidates';
import { parseApiDate } from '#core/common/dates/dates';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { siret } from '../world/candidate-dossier';
import { statuteOf } from '../world/jobs';
import type { Intention } from '../world/people';
import { chooseTaxBreak, taxBreaksWithin } from '../world/tax-breaks';
import type { Upload } from '../world/uploads';
import type { RestHandlers } from './handlers';

interface BankChange {
  readonly id: number | string;
  readonly front?: Upload | null;
  readonly info: ApiBankRequest;
}

/** Bank accounts, taxes, company numbers, and how somebody wants to work. */
export const candidateMoney: RestHandlers = {
  candidatesBankGetBankInfo: ({ id }, { world }) => known(world.dossiers.candidate(id).bank),
  candidatesBankFRGetInterimBankInfo: ({ id }, { world }) => known(world.dossiers.candidate(id).bank),
  candidatesBankFRGetFreelanceBankInfo: ({ id }, { world }) => known(world.dossiers.candidate(id).freelanceBank),
  candidatesBankUpdateBankInfo: saveBank,
  candidatesBankFRUpdateInterimBankInfo: saveBank,
  candidatesBankFRUpdateFreelanceBankInfo: ({ id, front, request: { deleteIbanFront, ...details } }, call) => {
    const dossier = call.world.dossiers.candidate(id);
    const stored = deleteIbanFront ? null : (dossier.freelanceBank?.fileUrl ?? null);
    dossier.freelanceBank = { ...details, fileUrl: front ? call.keep(front) : stored };
  },

  candidatesProfileEnableInterimIntention: ({ id }, call) => intend(id, 'Interim', true, call),
  candidatesProfileDisableInterimIntention: ({ id }, call) => intend(id, 'Interim', false, call),
  candidatesProfileFREnableFreelanceIntention: ({ id }, call) => intend(id, 'Freelance', true, call),
  candidatesProfileFRDisableFreelanceIntention: ({ id }, call) => intend(id, 'Freelance', false, call),
  /** Students get no allowance at the end of a contract: that is how this road tells them apart. */
  candidatesLegalFRGet: ({ id }, { world }) => ({
    isIfmEligible: statuteOf(world.candidate(id)) !== CandidateStatute.Student,
  }),
  candidatesLegalFRUpdate: ({ id, candidateLegalFRIsEligibleRequest: given }, { world }) => {
    const { Normal, Student } = CandidateStatute;
    world.candidate(id).profile['statute'] = given?.isIfmEligible ? Normal : Student;
  },
  candidatesConfigBEGetCandidateConfig: () => ({ maxStudentHours: 650 }),

  candidatesFreelanceSiretFRGetSiret: ({ candidateid }, { world }) =>
    known(world.dossiers.candidate(candidateid).siret),
  candidatesFreelanceSiretFRAddSiret: ({ candidateid, candidatesSiretRequest: given }, { sandbox, world }) => {
    if (!/^\d{14}$/.test(given?.siretNumber ?? '')) throw new Refusal(refusals.siretLength);
    const found = siret(world.candidate(candidateid), given!.siretNumber, sandbox.clock);
    world.dossiers.candidate(candidateid).siret = { ...found, status: 'PendingDocument' };
  },
  candidatesFreelanceSiretFRUpdate: ({ candidateid, candidateFreelanceSiretUpdateRequest: given }, call) =>
    changeSiret(candidateid, given ?? {}, call),
  candidatesFreelanceSiretFRApproveSiret: ({ candidateid }, call) =>
    changeSiret(candidateid, { status: 'Verified' }, call),
  candidatesFreelanceSiretFRDisapproveSiret: ({ candidateid }, call) =>
    changeSiret(candidateid, { status: 'Disapproved' }, call),
  candidatesFreelanceSiretFRUploadDocument: ({ candidateid, document }, call) => {
    changeSiret(candidateid, { url: call.keep(document), status: 'PendingVerification' }, call);
    call.world.dossiers.candidate(candidateid).siretSentAt = call.now;
  },
  candidatesFreelanceSiretFRDeleteSiret: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).siret = undefined;
  },

  candidatesSocialSecurityFRGetSocialSecurityInfo: ({ candidateid }, { world }) => {
    const { socialSecurity: regular } = world.dossiers.candidate(candidateid);
    return { socialSecurityFront: regular ? { urls: { regular } } : null };
  },
  candidatesSocialSecurityFRSaveSocialSecurityInfo: ({ candidateid, socialSecurityDocument: file, body }, call) => {
    call.world.candidate(candidateid).profile['nationalnr'] = body.socialSecurityNumber;
    if (file) call.world.dossiers.candidate(candidateid).socialSecurity = call.keep(file);
  },
  candidatesPublicTransportationGetPublicTransportation: ({ id }, { world }) => world.dossiers.candidate(id).transport,
  candidatesPublicTransportationUpdatePublicTransportation: ({ id, front, request }, call) => {
    const expirationdate = request.expirationdate ? String(request.expirationdate) : null;
    call.world.dossiers.candidate(id).transport = {
      ...request,
      expirationdate,
      front: front ? call.keep(front) : null,
    };
  },

  candidatesBsnDeclarationNLGetBsnDeclarationSettings: () => ({ isBsnDeclarationRequired: true }),
  candidatesBsnDeclarationNLGetById: ({ candidateid }, { world }) => world.dossiers.candidate(candidateid).bsn,
  candidatesBsnDeclarationNLUpdateBsnDeclaration: ({ candidateid, bsnFront, bsnBack }, call) => {
    const back = bsnBack ? call.keep(bsnBack) : null;
    call.world.dossiers.candidate(candidateid).bsn = { isValidated: false, front: call.keep(bsnFront), back };
  },
  candidatesTaxNLGet: ({ id, from, to }, { now, world }) =>
    taxBreaksWithin(
      world.dossiers.candidate(id).taxBreaks,
      parseApiDate(from ?? now),
      to ? parseApiDate(to) : undefined,
    ),
  /** Money that is paid out differently asks for a fresh sign-in. */
  candidatesTaxNLSave: ({ id, candidatesTaxNLRequest: given }, call) => {
    call.demandElevation();
    const dossier = call.world.dossiers.candidate(id);
    dossier.taxBreaks = chooseTaxBreak(dossier.taxBreaks, given?.isTaxBreakEnabled ?? false, call.now);
  },
};

/** What a country doesn't ask for, the bank's register tells. */
function saveBank({ id, front, info }: BankChange, call: Call): void {
  const dossier = call.world.dossiers.candidate(id);
  const { ocrText, ...details } = info;
  dossier.bank = { bic: 'DEMOBEBB', bankName: 'Demo Bank', ...details, isOcr: Boolean(ocrText) };
  if (front) dossier.bankCard = call.keep(front);
}

function known<T>(record: T | undefined): T {
  if (record === undefined) throw new Refusal('Nothing is known yet.', 404);
  return record;
}

function changeSiret(id: number | string, change: Partial<ApiSiret>, { world }: Call): void {
  const dossier = world.dossiers.candidate(id);
  dossier.siret = { ...known(dossier.siret), ...change };
}

function intend(id: number | string, intention: Intention, isOn: boolean, { world }: Call): void {
  const candidate = world.candidate(id);
  const others = candidate.intentions.filter((one) => one !== intention);
  candidate.intentions = isOn ? [...others, intention] : others;
}
