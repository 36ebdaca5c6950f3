import type { Sandbox } from './sandbox';
import { startSandbox } from './server';

describe('the sandbox', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 8870 })));
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));
  afterAll(() => sandbox.close());

  const post = async (path: string, token = '', payload: object = {}) => {
    const headers = { 'Content-Type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) };
    const answer = await fetch(sandbox.address + path, { method: 'POST', headers, body: JSON.stringify(payload) });
    return { code: answer.status, ...(await answer.json()) };
  };
  const [emma, karim] = [1001, 1002];
  const tokenOf = (id: number) => sandbox.tokens.issue(sandbox.world.people.find((person) => person.id === id)!);

  it('names a request that it does not know', async () => {
    expect(await post('/v1/be/nowhere')).toMatchObject({ code: 501, errors: [{ message: expect.any(String) }] });
    expect(await post('/nl_BE/candidate/fly')).toMatchObject({ code: 501 });
    expect(sandbox.unknownRequests).toEqual(['POST /v1/be/nowhere', 'candidate/fly']);
  });

  it('knows people by their token and turns strangers away', async () => {
    const token = tokenOf(karim);
    expect(await post('/fr_BE/candidate/get', token)).toMatchObject({ status: 'OK', candidate: { id: karim } });
    expect(await post('/fr_BE/candidate/get')).toMatchObject({ code: 401 });
    expect(await post('/fr_BE/candidate/get', `${token.slice(0, -2)}xx`)).toMatchObject({ code: 401 });
    sandbox.clock.moveOn({ hours: 2 });
    expect(await post('/fr_BE/candidate/get', token)).toMatchObject({ code: 401 });
  });

  it('fails once when a test asks for it', async () => {
    sandbox.disturb('candidate/get', { message: 'Not today.' });
    expect(await post('/nl_BE/candidate/get', tokenOf(emma))).toMatchObject({ status: 'NOK', message: 'Not today.' });
    expect(await post('/nl_BE/candidate/get', tokenOf(emma))).toMatchObject({ status: 'OK' });
    sandbox.disturb('candidate/get', { status: 500 });
    expect(await post('/nl_BE/candidate/get', tokenOf(emma))).toMatchObject({ code: 500 });
  });
});
