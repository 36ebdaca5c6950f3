import type { ApiAutoBackupContract } from '#api/fr/models/auto-backup';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { find } from '#sandbox/world/find';
import { isAccepted, sheetOf, termsOf, type AutoBackup } from '#sandbox/world/jobs';
import { netPay } from '#sandbox/world/pay';
import { isSchoolDay } from '#sandbox/world/people';
import { kilometresTo } from '#sandbox/world/wishes';
import { stopSearch } from '#sandbox/world/work/changes';
import { missingFor } from '#sandbox/world/work/needs';
import { refuseToStandIn, standInTerms, takeOver } from '#sandbox/world/work/stand-ins';
import { needsSignature } from '#sandbox/legacy/jobs/candidate-job';
import type { RestHandlers } from '../handlers';
import { addressOf, contractTypeOf, toSlots, type Id } from './records';

/** The search for somebody to stand in, for those who are asked and the customer who waits. */
export const autoBackup: RestHandlers = {
  candidateAutoBackupContractsFRGetOpen: ({ candidateid }, call) => {
    const candidate = call.world.candidate(candidateid);
    const open = call.world.jobs.autoBackups.filter(
      (one) => one.status === 'Active' && one.invited.includes(candidate),
    );
    return open.map((one) => toInvite(one, call));
  },
  candidateAutoBackupContractsFRGet: ({ autobackupdayid }, call) => toInvite(invited(autobackupdayid, call), call),
  candidateAutoBackupContractsFRGetMissingRequirements: ({ autobackupdayid }, call) => {
    const { cancelled } = invited(autobackupdayid, call);
    return missingFor(call.candidate, cancelled.job, call.world, termsOf(cancelled).at);
  },
  candidateAutoBackupContractsFRAccept: ({ autobackupdayid }, call) =>
    takeOver(call.world, invited(autobackupdayid, call), call.candidate),
  candidateAutoBackupContractsFRDecline: ({ autobackupdayid }, call) =>
    refuseToStandIn(call.world, invited(autobackupdayid, call), call.candidate),

  customerAutoBackupContractsBEGet: ({ autobackupdayid }, call) => {
    const { id, status, cancelled, replacement: found } = lastSearch(own(autobackupdayid, call), call);
    const replacement = found && isAccepted(found) ? found : undefined;
    const { job, candidate } = cancelled;
    return {
      id,
      status: found && !replacement ? 'Expired' : status,
      title: job.title,
      day: { at: termsOf(cancelled).at },
      location: { city: job.address.city },
      customerSubfunctionId: sheetOf(job)?.id,
      originalCandidateId: candidate.id,
      replacement: replacement && {
        candidateId: replacement.candidate.id,
        wage: netPay(termsOf(replacement)),
        distanceToWork: Math.round(kilometresTo(replacement.candidate, job.address, call.world)),
      },
    };
  },
  customerAutoBackupContractsBEClose: ({ autobackupdayid }, call) =>
    stopSearch(call.world, lastSearch(own(autobackupdayid, call), call)),
};

/** Only those who are invited learn of it. */
function invited(id: Id, { candidate, world }: Call): AutoBackup {
  const found = find(world.jobs.autoBackups, id);
  if (!found.invited.includes(candidate)) throw new Refusal('There is no such invite.', 404);
  return found;
}

function own(id: Id, { customer, world }: Call): AutoBackup {
  const found = find(world.jobs.autoBackups, id);
  if (found.cancelled.job.customer !== customer) throw new Refusal('There is no such day.', 404);
  return found;
}

/** When whoever stood in can't come either, the search for somebody else counts. */
function lastSearch(search: AutoBackup, call: Call): AutoBackup {
  const next = call.world.jobs.autoBackups.find(({ cancelled }) => cancelled === search.replacement);
  return next ? lastSearch(next, call) : search;
}

function toInvite(search: AutoBackup, call: Call): ApiAutoBackupContract {
  const { id, status, cancelled, replacement } = search;
  const { job } = cancelled;
  const terms = standInTerms(call.world, search, call.candidate);
  const isMine = replacement?.candidate === call.candidate;
  return {
    id,
    status,
    autoBackupDayInviteId: id,
    autoBackupDayInviteStatus: isMine ? 'Accepted' : 'Invited',
    customerId: job.customer.id,
    subfunctionId: job.subfunction.id,
    customerSubfunctionId: sheetOf(job)?.id,
    contractType: contractTypeOf({ job, candidate: call.candidate }),
    day: { at: terms.at, slots: toSlots(terms) },
    wage: netPay(terms),
    description: job.description,
    dressCode: job.dress,
    location: { ...addressOf(job), isCarpoolAddress: false },
    distanceToWork: Math.round(kilometresTo(call.candidate, job.address, call.world)),
    workStatute: job.statutes.includes(CandidateStatute.Flex) ? 'Flexi' : 'Regular',
    hasSchoolDayShift: isSchoolDay(call.candidate, terms.at),
    infoDocNeedsSigning: needsSignature({ job, candidate: call.candidate }, call),
  };
}
