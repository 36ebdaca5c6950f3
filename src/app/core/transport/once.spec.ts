import { TestBed } from '@angular/core/testing';
import { BX_ACTIVE_USER } from '../app-context/active-user';
import { Once } from './once';
import { Left, Refusal, SentBefore } from './refusal';
import { RequestFailure } from './request-failure';

/** As a page that has just been loaded has it. */
function open(userId = 1): Once {
  TestBed.resetTestingModule();
  TestBed.configureTestingModule({ providers: [{ provide: BX_ACTIVE_USER, useValue: { id: userId } }] });
  return TestBed.inject(Once);
}

const lost = new RequestFailure('unreachable', 'lost');
const unsure = new RequestFailure('unsure', 'lost');

// Each look that fails is told there.
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue());

describe('a change', () => {
  const refused = { status: 'NOK', message: 'Answered meanwhile' };
  const nothing = () => Promise.reject(lost);
  const cases: Record<string, [() => Promise<unknown>, () => Promise<unknown>, unknown]> = {
    'whose answer got lost is made all the same': [nothing, async () => 'made', 'made'],
    'that is refused, though others have made the same': [async () => refused, async () => 'made', refused],
    'that others have made impossible': [async () => refused, async () => false, refused],
    'that has not arrived': [nothing, async () => false, lost],
    'of which nobody can tell': [nothing, nothing, unsure],
    'for which somebody has to log in again': [
      () => Promise.reject(new RequestFailure('session', 'over')),
      async () => 'made',
      new RequestFailure('session', 'over'),
    ],
  };
  for (const [name, [send, find, outcome]] of Object.entries(cases))
    it(name, async () => {
      const end = open().change([name], send, find);
      if (outcome instanceof Error) await expect(end).rejects.toEqual(outcome);
      else expect(await end).toBe(outcome);
    });
});

it('a change of which nobody could tell goes out again only if it has not arrived', async () => {
  const once = open();
  const requests: string[] = [];
  const arrived: string[] = [];
  let isDown = false;
  const change = (what: string) =>
    once.change(
      [what],
      async () => {
        if (isDown) throw lost;
        requests.push(what);
        arrived.push(what);
        isDown = what === 'close';
        if (isDown) throw lost;
        return 'sent';
      },
      async () => {
        if (isDown) throw lost;
        return arrived.includes(what) && 'made';
      },
    );
  await expect(change('close')).rejects.toEqual(unsure);
  await expect(change('delete')).rejects.toEqual(unsure);
  isDown = false;
  expect(await change('close')).toBe('made');
  expect(await change('delete')).toBe('sent');
  expect(requests).toEqual(['close', 'delete']);
});

it('a refusal stands, though another change got no answer', async () => {
  const once = open();
  const refused = { status: 'NOK', message: 'Answered meanwhile' };
  const [fail, refuse] = [() => Promise.reject(lost), async () => refused];
  await expect(once.change(['close'], fail, fail)).rejects.toEqual(unsure);
  expect(await once.change(['delete'], refuse, async () => 'made')).toBe(refused);
  // The "no" to the second press is its answer: what is there later, others have made.
  expect(await once.change(['close'], refuse, async () => false)).toBe(refused);
  expect(await once.change(['close'], refuse, async () => 'made')).toBe(refused);
});

/** A backend that takes everything, but whose next answers get lost; for a while nobody reaches it at all. */
function backend() {
  const arrived: {
    readonly id: number;
    readonly content: string;
    readonly people?: readonly number[];
    readonly isOther?: boolean;
  }[] = [];
  let once = open();
  let [isDown, isDeaf, isBlind] = [false, false, false];
  const send = (content: string, details?: string, people?: readonly number[]) =>
    once.create({
      content,
      people,
      details,
      send: async () => {
        if (isDown) throw lost;
        const sent = { id: arrived.length + 1, content, people };
        arrived.push(sent);
        isDown = isDeaf;
        if (isDeaf) throw lost;
        return sent;
      },
      find: async () => {
        if (isDown || isBlind) throw lost;
        const isFor = (id: number) => !people || people.includes(id);
        return arrived.filter((one) => one.content === content && (one.people?.some(isFor) ?? true));
      },
    });
  /** The next one arrives, and then the line is gone. */
  const lose = async (...sent: Parameters<typeof send>) => {
    isDeaf = true;
    await expect(send(...sent)).rejects.toEqual(unsure);
    isDown = isDeaf = false;
  };
  /** It doesn't even arrive. */
  const miss = async (...sent: Parameters<typeof send>) => {
    isDown = true;
    await expect(send(...sent)).rejects.toBe(lost);
    isDown = false;
  };
  /** Only what is sent would arrive. */
  const blind = async (content: string) => {
    isBlind = true;
    await expect(send(content)).rejects.toBe(lost);
    isBlind = false;
  };
  const hasArrived = () => once.hasArrived();
  const holdBackUntil = (answer: Promise<boolean>) => once.holdBackUntil(answer);
  return {
    arrived,
    send,
    lose,
    miss,
    blind,
    hasArrived,
    holdBackUntil,
    reload: (userId?: number) => (once = open(userId)),
  };
}

describe('something new', () => {
  it('goes out once, whatever else went out since', async () => {
    const { arrived, send, lose } = backend();
    await lose('bar');
    await lose('kitchen');
    await send('terrace');
    expect(await send('bar')).toMatchObject({ id: 1 });
    expect(await send('kitchen')).toMatchObject({ id: 2 });
    expect(arrived).toHaveLength(3);
    // A second one that is wanted.
    await send('bar');
    expect(arrived).toHaveLength(4);
  });

  it('is not taken for one that was there before, even from another time', async () => {
    const { arrived, send, lose, miss, reload } = backend();
    await send('bar', 'Emma');
    reload();
    sessionStorage.clear();
    await miss('bar', 'Karim');
    expect(await send('bar', 'Karim')).toMatchObject({ id: 2 });
    await lose('bar');
    expect(await send('bar')).toMatchObject({ id: 3 });
    expect(arrived).toHaveLength(3);
  });

  it('is found though nobody could look before the first time', async () => {
    const { arrived, send, lose, miss } = backend();
    await miss('bar');
    await lose('bar');
    expect(await send('bar')).toMatchObject({ id: 1 });
    expect(arrived).toHaveLength(1);
  });

  it('stays here while the line is too bad to see what is there', async () => {
    const { arrived, send, blind } = backend();
    await blind('bar');
    expect(arrived).toHaveLength(0);
    expect(await send('bar')).toMatchObject({ id: 1 });
  });

  it('has arrived for others than those of the second press', async () => {
    const { arrived, send, lose } = backend();
    await lose('bar', 'Emma');
    await expect(send('bar', 'Karim')).rejects.toBeInstanceOf(Refusal);
    expect(arrived).toHaveLength(1);
    await send('bar', 'Karim');
    expect(arrived).toHaveLength(2);
  });

  it('is something else for other people, and the same for one of those who have got it', async () => {
    const { arrived, send, lose, miss } = backend();
    const [emma, karim] = [1, 2];
    await lose('bar', 'hers', [emma]);
    await miss('bar', 'his', [karim]);
    await send('bar', 'his', [karim]);
    expect(arrived).toHaveLength(2);
    await expect(send('bar', 'theirs', [karim, emma])).rejects.toBeInstanceOf(SentBefore);
    expect(arrived).toHaveLength(2);
    // What never arrived isn't taken for what somebody else has got.
    await miss('kitchen', 'hers', [emma]);
    await send('kitchen', 'his', [karim]);
    expect(await send('kitchen', 'hers', [emma])).toMatchObject({ id: 4 });
  });

  it('is not taken for what somebody else has made in another way since', async () => {
    const { arrived, send, lose, miss } = backend();
    await miss('bar', 'at eight');
    arrived.push({ id: 1, content: 'bar', isOther: true });
    expect(await send('bar', 'at eight')).toMatchObject({ id: 2 });
    await lose('bar', 'at eight');
    arrived.push({ id: 4, content: 'bar', isOther: true });
    expect(await send('bar', 'at eight')).toMatchObject({ id: 3 });
  });

  it('is remembered after a reload, for its user, without what it says', async () => {
    const { arrived, send, lose, reload } = backend();
    await lose('kitchen with Emma');
    expect(JSON.stringify({ ...sessionStorage })).not.toContain('Emma');
    reload(2);
    await send('kitchen with Emma');
    reload(1);
    await send('kitchen with Emma');
    expect(arrived).toHaveLength(2);
  });

  it('stays here until people have said whether they leave', async () => {
    const { arrived, send, holdBackUntil } = backend();
    let answer = (_: boolean) => {};
    const ask = () => void holdBackUntil(new Promise((resolve) => (answer = resolve)));
    ask();
    const unwanted = send('bar');
    answer(true);
    await expect(unwanted).rejects.toBeInstanceOf(Left);
    ask();
    const wanted = send('bar');
    await Promise.resolve();
    expect(arrived).toHaveLength(0);
    answer(false);
    await wanted;
    expect(arrived).toHaveLength(1);
  });

  it('tells whoever leaves whether it has arrived', async () => {
    const { send, lose, miss, hasArrived } = backend();
    await miss('bar');
    expect(await hasArrived()).toBe(false);
    await lose('bar');
    await miss('bar');
    // The browser's Back comes before the question whether people leave.
    history.replaceState(null, '', '/elsewhere');
    expect(await hasArrived()).toBe(true);
    // Whoever has heard that means a second one.
    await expect(send('bar')).rejects.toBeInstanceOf(SentBefore);
    expect(await send('bar')).toMatchObject({ id: 2 });
    await send('terrace');
    expect(await hasArrived()).toBe(false);
  });

  it('has arrived only if all have that went out side by side', async () => {
    const once = open();
    const arrived: number[] = [];
    const offer = (id: number) =>
      once.create({
        content: 'bar',
        people: [id],
        send: () => Promise.reject(lost),
        find: async () => (arrived.includes(id) ? [{ id }] : []),
      });
    await Promise.allSettled([1, 2].map(offer));
    arrived.push(2);
    expect(await once.hasArrived()).toBeUndefined();
    arrived.push(1);
    expect(await once.hasArrived()).toBe(true);
  });
});
