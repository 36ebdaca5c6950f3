import type { Sandbox } from './sandbox';
import { startSandbox } from './server';

describe('the sandbox', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));
  afterAll(() => sandbox.close());

  const post = async (path: string, token = '', payload: object = {}, extra: Record<string, string> = {}) => {
    const authorization = token && (token.includes('|') ? `BX ${token}` : `Bearer ${token}`);
    const headers = { 'Content-Type': 'application/json', ...(token && { authorization }), ...extra };
    const answer = await fetch(sandbox.address + path, { method: 'POST', headers, body: JSON.stringify(payload) });
    return { code: answer.status, ...(await answer.json()) };
  };
  const [emma, karim, lotte, sofie] = [1001, 1002, 1009, 2001];
  const tokenOf = (id: number, scope?: string) => sandbox.tokens.issue(sandbox.world.person(id), scope);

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

  it('deletes an account only for somebody who has signed in once more', async () => {
    expect(await post('/nl_BE/candidate/forgetaboutme', tokenOf(lotte))).toMatchObject({ code: 403 });
    const elevated = tokenOf(lotte, 'candidate:general candidate:elevated');
    expect(await post('/nl_BE/candidate/forgetaboutme', elevated)).toMatchObject({ status: 'OK' });
    expect(await post('/nl_BE/candidate/get', elevated)).toMatchObject({ code: 401 });
  });

  it('lets the back office act for others, and nobody else', async () => {
    const actsForKarim = { 'bx-actas': String(karim) };
    expect(await post('/fr_BE/candidate/get', tokenOf(emma), {}, actsForKarim)).toMatchObject({ code: 403 });
    expect(await post('/fr_BE/candidate/get', tokenOf(emma, 'backoffice:general'), {}, actsForKarim)).toMatchObject({
      candidate: { id: karim },
    });
  });

  it('signs in the partner bank’s customers with a token that works once', async () => {
    const fromBank = { 'Ravola-Token': sandbox.grants.addBankToken(sandbox.world.person(sofie)) };
    const { user } = await post('/nl_BE/startcand/login', '', {}, fromBank);
    expect(await post('/nl_BE/customer/getv2', user.accessToken)).toMatchObject({ customer: { id: sofie } });
    expect(await post('/nl_BE/startcand/login', '', {}, fromBank)).toMatchObject({ message: 'unauthorized' });
  });
});
