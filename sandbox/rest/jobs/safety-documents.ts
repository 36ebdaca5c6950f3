import type { Call } from '#sandbox/call';
import type { Negotiation } from '#sandbox/world/jobs';
import { workingRisks } from '#sandbox/world/work-details';
import type { RestHandlers } from '../handlers';
import { dayOf, type Id } from './records';

const basic = 'basicsafety';

/** What German candidates have to read about their safety before they accept a day. */
export const safetyDocuments: RestHandlers = {
  contractsBasicSafetyDocumentGetUnreadBasicSafetyDocuments: ({ hireid }, call) =>
    isUnread(dayOf(hireid, call), basic) ? [{ hireId: Number(hireid), url: call.file('documents/Safety.pdf') }] : [],
  contractsBasicSafetyDocumentReadBasicSafetyDocument: ({ hireid }, call) => read(hireid, basic, call),
  contractsWorkingrisksDocumentsGetUnreadWorkingriskDocuments: ({ hireid }, call) => {
    const nego = dayOf(hireid, call);
    const group = nego.job.subfunction.function.id;
    return workingRisks
      .filter(({ id, of }) => of.includes(group) && isUnread(nego, String(id)))
      .map(({ id, name }) => ({
        hireId: nego.id,
        workingriskId: id,
        name: call.say(name),
        url: call.file(`documents/Risk-${id}.pdf`),
      }));
  },
  contractsWorkingrisksDocumentsReadWorkingriskDocument: ({ hireid, workingriskid }, call) =>
    read(hireid, String(workingriskid), call),
};

const isUnread = ({ readDocuments = [] }: Negotiation, document: string) => !readDocuments.includes(document);

function read(id: Id, document: string, call: Call): void {
  const nego = dayOf(id, call);
  nego.readDocuments = [...(nego.readDocuments ?? []), document];
}
