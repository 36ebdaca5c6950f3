import type { Sandbox } from './sandbox';
import { startSandbox } from './server';

describe('the sandbox', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 8870 })));
  afterAll(() => sandbox.close());

  it('names a request that it does not know', async () => {
    const answer = await fetch(`${sandbox.address}/v1/be/nowhere`, { method: 'POST' });
    expect(answer.status).toBe(501);
    expect(await answer.text()).toContain('POST /v1/be/nowhere');
    expect(sandbox.unknownRequests).toEqual(['POST /v1/be/nowhere']);
  });
});
