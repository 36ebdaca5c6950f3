import { LostAnswers } from './lost-answers';
import { Refusal } from './refusal';

/** A backend that takes everything, but whose next answers get lost. */
function backend() {
  const arrived: { readonly id: number; readonly content: string }[] = [];
  const answers = new LostAnswers();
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
  return { arrived, send, lose: (count: number) => (lost = count) };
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
  const answers = new LostAnswers();
  const sending = (send: () => Promise<{ id: number }>) =>
    answers.send({ content: 'bar', send, find: () => Promise.resolve({ id: 1 }) });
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
