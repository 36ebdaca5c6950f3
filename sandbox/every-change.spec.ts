import { endpoints, type Endpoints } from '#api/endpoints';
import type { Endpoint } from '#api/runtime/endpoint';
import { areas as legacyAreas } from './legacy/areas';
import { areas as restAreas } from './rest/areas';
import type { Line } from './rest/line';
import { checkRights } from './rest/rights';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { marks, type Change, type Chapter } from './testing/changes/chapter';
import { company } from './testing/changes/company';
import { freelanceWork } from './testing/changes/freelance-work';
import { dutchPapers, frenchPapers, germanPapers } from './testing/changes/papers';
import { profile } from './testing/changes/profile';
import { regularWork } from './testing/changes/regular-work';
import { tempWork } from './testing/changes/temp-work';
import { callOf, isQuestion, readEverything } from './testing/everything';
import { isUpload } from './world/uploads';
import type { World } from './world/world';

const chapters: Readonly<Record<string, Chapter>> = {
  'a profile': profile,
  'a company': company,
  'temp work': tempWork,
  'freelance work': freelanceWork,
  'regular work': regularWork,
  'French papers and money': frenchPapers,
  'Dutch papers': dutchPapers,
  'German papers': germanPapers,
};

describe('every change of the app comes back to the side that it concerns', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  async function send({ by, request, given }: Change): Promise<void> {
    const call = callOf(sandbox, sandbox.world.person(by));
    const [area, word] = request.split('/');
    const handler = (word ? legacyAreas[area]?.[word] : restAreas[request as keyof Endpoints]) as (
      given: object,
      call: unknown,
    ) => unknown;
    if (!word) checkRights({ ...endpoints[request as keyof Endpoints], name: request } as Line, given as never, call);
    await handler(given, call);
  }

  it.each(Object.entries(chapters))('%s', async (_, { pair: [candidate, customer], changes, lost = {} }) => {
    const { world } = sandbox;
    const pair = { candidate: world.candidate(candidate), customer: world.customer(customer) };
    const sent: Change[] = [];
    for (const change of changes(world)) {
      await send(change);
      sent.push(change);
    }
    const answers = [...(await readEverything(sandbox, pair)).values()].join('');
    const missing = sent.flatMap(({ request, given }) =>
      leavesOf(given)
        .filter(([, value]) => !answers.includes(addressOf(value, world)))
        .map(([field]) => `${request} ${field}`),
    );
    expect(missing.sort()).toEqual(Object.keys(lost).sort());
  });

  it('and none is left out', async () => {
    const sent = new Set<string>();
    for (const { changes } of Object.values(chapters)) {
      sandbox.reset('2026-03-09T08:00');
      for (const change of changes(sandbox.world)) {
        await send(change);
        sent.add(change.request);
      }
    }
    const older = Object.entries(legacyAreas).flatMap(([area, words]) =>
      Object.keys(words!).map((word) => `${area}/${word}`),
    );
    const newer = Object.keys(restAreas).filter((name) => hasContent(endpoints[name as keyof Endpoints]));
    const left = [...older, ...newer].filter(
      (name) => !sent.has(name) && !isQuestion(name) && !apart.some((kind) => kind.test(name)),
    );
    expect(left).toEqual([]);
  });
});

/** Requests that carry nothing for others to read. */
const apart: readonly RegExp[] = [
  // They only ask.
  /^(analytics|features|geo|jointcommittees|masterdata|messages|subfunction)\/|^geoLocation|Validat|Verify|Pricing|List/,
  /\/(get|has|check|cand|infodoc_get|shiftsoverview|meetingoverview|todoreasons|schooldayworkreasons|commercialagreement)/,
  /(GetByIds?|GetBasicBy\w+|FindByIds|GetVacancyByInviteIds|GetCandidatesProfileStatus|DownloadBulkInvoices)$/,
  /\/(timingconfiguration|jobvalidation|matchjobparams|validateshiftbeforeedit|requirements|originalsubfunctionjobsheet)$/,
  // They choose, by numbers and letters alone.
  /(accept|apply|book|cancel|close|decline|delete|dispute|follow|interest|invite|reject|resend|respond|response|revoke)/i,
  /\/(clockinbreak|forgetaboutme|requestflexiblecontract|clockinlocationchange|firstclockin|lastclockout|confirmhire|findjobs|requestjobvacancy|mark\w+|make\w+)$/,
  /\/(blockpayment\w*|createdefault|setfavorite|setAllNotificationsSeen|sign\w*|validateidentity|pooladvice|update(work|is)\w+)$/,
  /(DaysNotWorked|ApproveTimesheets|AddPotentialCandidatesToPool|Settings\w*Update\w*|IsCarwash|LegalFRUpdate|TaxNLSave)$/,
  // The language is that of all texts.
  /language$/i,
  // They begin with a mail, a text message or a push.
  /sendcode$|Devices|Start\w*(Email|Phone)|StartIdentity/,
  // Who registers is a third person: start.spec.ts and rest-road.spec.ts follow them.
  /^start(cand|cust)\/|Registration/,
  // Receipts come back with their expenses.
  /TemporaryFiles/,
];

/** Requests without any say all by their name. */
const hasContent = ({ shape }: Endpoint): boolean => Boolean(shape.body ?? shape.form);

/** The marked values in what somebody sends, by the names under which they stand there. */
function leavesOf(given: unknown, name = ''): [string, string][] {
  if (isUpload(given)) return [[name, given.fileName]];
  if (typeof given === 'string' && given.startsWith('{')) return leavesOf(JSON.parse(given), name);
  if (typeof given === 'object' && given)
    return Object.entries(given).flatMap(([key, value]) =>
      leavesOf(value, Array.isArray(given) ? name : [name, key].filter(Boolean).join('.')),
    );
  return marks.has(String(given)) ? [[name, String(given)]] : [];
}

/** Files come back as addresses. */
function addressOf(value: string, { uploads }: World): string {
  const upload = [...uploads].find(([, { fileName }]) => fileName === value);
  return upload ? `uploads/${upload[0]}` : value;
}
