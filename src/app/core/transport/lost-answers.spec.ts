import { TestBed } from '@angular/core/testing';
import { BX_ACTIVE_USER } from '../app-context/active-user';
import { LostAnswers } from './lost-answers';
import { Refusal } from './refusal';

/** As a page that has just been loaded has them. */
function open(userId = 1): LostAnswers {
  TestBed.resetTestingModule();
  TestBed.configureTestingModule({ providers: [{ provide: BX_ACTIVE_USER, useValue: { id: userId } }] });
  return TestBed.inject(LostAnswers);
}

/** A backend that takes everything, but whose next answers get lost. */
function backend() {
  const arrived: { readonly id: number; readonly content: string }[] = [];
  let answers = open();
  let lost = 0;
  const send = (content: string, details?: string) =>
    answers.send({
      content,
      details,
      send: async () => {
        const id = arrived.push({ id: arrived.length + 1, content });
        if (lost-- > 0) throw new Error('lost');
        return { id };
      },
      find: async () => arrived.filter((one) => one.content === content).at(-1),
    });
  const reload = (userId?: number) => (answers = open(userId));
  return { arrived, send, reload, lose: (count: number) => (lost = count) };
}

it('sends nothing twice whose answer got lost, whatever else went out since', async () => {
  const { arrived, send, lose } = backend();
  lose(2);
  await expect(send('bar')).rejects.toThrow('lost');
  await expect(send('kitchen')).rejects.toThrow('lost');
  await send('terrace');
  expect(await send('bar')).toMatchObject({ id: 1 });
  expect(await send('kitchen')).toMatchObject({ id: 2 });
  expect(arrived).toHaveLength(3);
  // A second one that is wanted.
  await send('bar');
  expect(arrived).toHaveLength(4);
});

it('takes none for the lost one that was answered', async () => {
  const sending = (send: () => Promise<{ id: number }>) =>
    open().send({ content: 'bar', send, find: () => Promise.resolve({ id: 1 }) });
  await sending(() => Promise.resolve({ id: 1 }));
  await expect(sending(() => Promise.reject(new Error('lost')))).rejects.toThrow('lost');
  expect(await sending(() => Promise.resolve({ id: 2 }))).toEqual({ id: 2 });
});

it('says that the first has arrived when the second is for others', async () => {
  const { arrived, send, lose } = backend();
  lose(1);
  await expect(send('bar', 'Emma')).rejects.toThrow('lost');
  await expect(send('bar', 'Karim')).rejects.toBeInstanceOf(Refusal);
  expect(arrived).toHaveLength(1);
  await send('bar', 'Karim');
  expect(arrived).toHaveLength(2);
});

it('remembers after a reload what one user has sent, without keeping what it says', async () => {
  const { arrived, send, reload, lose } = backend();
  await send('bar');
  lose(1);
  await expect(send('kitchen with Emma')).rejects.toThrow('lost');
  expect(JSON.stringify({ ...sessionStorage })).not.toContain('Emma');
  reload(2);
  await send('kitchen with Emma');
  reload(1);
  await send('bar');
  expect(arrived).toHaveLength(4);
  await send('kitchen with Emma');
  expect(arrived).toHaveLength(4);
});

it('knows of what was on its way when the page was reloaded', async () => {
  const answers = open();
  const sending = { content: 'bar', find: () => Promise.resolve({ id: 1 }) };
  await new Promise<void>((arrive) => {
    void answers.send({ ...sending, send: () => (arrive(), new Promise<never>(() => {})) });
  });
  const again = vi.fn();
  expect(await open().send({ ...sending, send: again })).toEqual({ id: 1 });
  expect(again).not.toHaveBeenCalled();
});

it('sends once what somebody sends again before the answer', async () => {
  const answers = open();
  const send = vi.fn(() => new Promise<{ id: number }>((resolve) => setTimeout(resolve, 20, { id: 1 })));
  const sending = { content: 'bar', send, find: () => Promise.resolve(undefined) };
  expect(await Promise.all([answers.send(sending), answers.send(sending)])).toEqual([{ id: 1 }, { id: 1 }]);
  await answers.send(sending);
  expect(send).toHaveBeenCalledTimes(2);
});
