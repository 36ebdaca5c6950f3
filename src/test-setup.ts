// Working hours and periods of notice are those of Belgium, wherever the tests run.
declare const process: { env: Record<string, string> };
process.env['TZ'] = 'Europe/Brussels';

// Test files share a window: what one of them left there must not decide how the app of the next one runs.
afterEach(() => sessionStorage.clear());

// Tests that expect the app to complain silence it. What complains after them must be seen.
afterEach(() => {
  for (const level of ['log', 'warn', 'error'] as const)
    if (vi.isMockFunction(console[level])) console[level].mockRestore();
});
