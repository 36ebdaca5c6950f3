import { TestBed } from '@angular/core/testing';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { LaterTexts } from '#core/texts/later-texts';
import { Refusal } from '#core/transport/refusal';
import { RequestFailure } from '#core/transport/request-failure';
import { Formats } from '#shared/formats/formats';
import { ChatController, type Draft, type Pair } from '../chat-controller';
import { Broadcast } from './broadcast';
import { keepOutgoing, readBroadcastDraft, readOutgoing } from './broadcast-draft';

const [emma, karim] = [1001, 1002];
const text = 'Who can come tonight?';
const lost = new RequestFailure('unreachable', 'lost');
const never = new Promise<void>(() => undefined);

describe('a message to several people', () => {
  let messages: { candidate: number; sender: number; content: string; sent: string }[];
  let drafts: Map<number, Draft>;
  const sendMessage = vi.fn<(pair: Pair, content: string) => Promise<void>>();
  const isSure = vi.fn(async () => true);
  const alertOk = vi.fn<() => Promise<void>>();
  const goToBroadcastGeneralChat = vi.fn();
  const arrive = ({ candidate }: Pair, content = text) => {
    const sent = new Date(Date.UTC(2026, 2, 9, 8, messages.length)).toISOString();
    messages.push({ candidate, sender: 2001, content, sent });
  };

  function open(): Broadcast {
    const ctrl = {
      userId: 2001,
      customer: { id: 2001 },
      navManager: { customer: { goToBroadcastGeneralChat } },
      translateService: { translate: (key: string) => key },
      _: (key: string) => key,
      draftOf: ({ candidate }: Pair) => drafts.get(candidate),
      getLastMoments: async () =>
        Object.fromEntries(messages.map(({ candidate, sent }) => [candidate, Date.parse(sent)])),
      getMessages: async ({ candidate }: Pair) => {
        if (!drafts.has(candidate)) throw new Refusal([]);
        return [{ messages: messages.filter((one) => one.candidate === candidate) }];
      },
      sendMessage,
    };
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        { provide: ChatController, useValue: ctrl },
        { provide: BrxAlertService, useValue: { isSure, alertOk } },
        { provide: Formats, useValue: { names: String } },
        { provide: LaterTexts, useValue: { ready: async () => undefined } },
      ],
    });
    return TestBed.inject(Broadcast);
  }

  beforeEach(() => {
    vi.spyOn(console, 'error').mockReturnValue();
    localStorage.clear();
    sessionStorage.clear();
    messages = [];
    drafts = new Map(
      [emma, karim].map((candidate) => {
        let written = '';
        const field = Object.assign(() => written, {
          update: (change: (now: string) => string) => (written = change(written)),
        });
        return [candidate, { pair: { customer: 2001, candidate }, text: field } as unknown as Draft];
      }),
    );
    const request = (_: string, ...given: ((lock: object) => unknown)[]) => given.at(-1)!({});
    Object.defineProperty(navigator, 'locks', { value: { request }, configurable: true });
    isSure.mockClear();
    alertOk.mockReset();
    sendMessage.mockReset().mockImplementation(async (pair) => arrive(pair));
  });
  afterEach(() => Reflect.deleteProperty(navigator, 'locks'));

  it('that gets lost the second time is not taken for the first', async () => {
    const broadcast = open();
    await broadcast.send([emma], text, []);
    sendMessage.mockRejectedValue(lost);
    await broadcast.send([emma], text, []);
    expect(drafts.get(emma)!.text()).toBe(text);
    // Only the answer is lost this time.
    drafts.get(emma)!.text.update(() => '');
    sendMessage.mockImplementation(async (pair) => {
      arrive(pair);
      throw lost;
    });
    await broadcast.send([emma], text, []);
    expect(drafts.get(emma)!.text()).toBe('');
    await open().resume();
    expect(readOutgoing()).toEqual([]);
    expect(isSure).not.toHaveBeenCalled();
  });

  // Safari ends what is still open before it closes a page, which then takes it for failed.
  it.each([
    ['while it goes out', () => never, never],
    ['before its author has read of them', () => Promise.reject(lost), never],
    ['once its author has read of them', () => Promise.reject(lost), Promise.resolve()],
  ])('waits for those whom it hasn’t reached when the app was closed %s', async (_, end, read) => {
    sendMessage.mockImplementation(async (pair) => {
      if (pair.candidate === emma) arrive(pair);
      return end();
    });
    alertOk.mockReturnValue(read);
    void open().send([emma, karim], text, []);
    await vi.waitFor(() => expect(sendMessage).toHaveBeenCalledTimes(2));
    await new Promise((resolve) => setTimeout(resolve));
    isSure.mockReturnValueOnce(new Promise(() => undefined));
    void open().resume();
    await vi.waitFor(() => expect(isSure).toHaveBeenCalledTimes(1));
    // The question went unanswered.
    await open().resume();
    const people = { selectedCandidateIds: [karim], allCandidateIds: [karim] };
    expect(readBroadcastDraft()).toMatchObject({ text, ...people });
    expect(goToBroadcastGeneralChat).toHaveBeenCalledWith(people);
    await open().resume();
    expect(isSure).toHaveBeenCalledTimes(2);
  });

  it('is not offered anew to whom it went from the field, where another one stood below it', async () => {
    sendMessage.mockRejectedValue(lost);
    const broadcast = open();
    await broadcast.send([emma], `${text} `, []);
    await broadcast.send([emma], 'It rains.', []);
    arrive({ customer: 2001, candidate: emma }, drafts.get(emma)!.text().trim());
    await open().resume();
    expect(readOutgoing()).toEqual([]);
    expect(isSure).not.toHaveBeenCalled();
  });

  it('has not arrived where another message only begins alike', async () => {
    sendMessage.mockRejectedValue(lost);
    await open().send([emma], text, []);
    arrive({ customer: 2001, candidate: emma }, `${text} Only if you like.`);
    await open().resume();
    expect(isSure).toHaveBeenCalledTimes(1);
  });

  it('waits behind none whose conversation can’t be read', async () => {
    const gone = 1003;
    keepOutgoing({ id: 1, text, candidates: [gone], since: {} });
    keepOutgoing({ id: 2, text, candidates: [emma], since: {} });
    await open().resume();
    expect(isSure).toHaveBeenCalledTimes(1);
    expect(readOutgoing()).toMatchObject([{ candidates: [gone] }]);
  });

  it('goes out anew from one tab only, though two have asked', async () => {
    const another = { id: 2, text: 'Who can come tomorrow?', candidates: [emma], since: {} };
    goToBroadcastGeneralChat.mockClear();
    keepOutgoing({ id: 1, text, candidates: [karim], since: { [karim]: 0 } });
    let answer: (isSure: boolean) => void = () => undefined;
    isSure.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const first = open().resume();
    await vi.waitFor(() => expect(isSure).toHaveBeenCalled());
    await open().resume();
    keepOutgoing(another);
    answer(true);
    await first;
    expect(goToBroadcastGeneralChat).toHaveBeenCalledTimes(1);
    expect(readOutgoing()).toMatchObject([another]);
  });
});
