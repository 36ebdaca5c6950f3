/** Opens the app with its sandbox: installs what is missing, starts both and says where to look. */
import { spawn, spawnSync } from 'node:child_process';
import { watch } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { environment, home, installPackages, stop } from './tools.mjs';

const sandboxPort = 8888;
const appPort = 4200;

for (const port of [sandboxPort, appPort])
  if (!(await isFree(port))) stop(`Port ${port} is taken. End the program that uses it and start again.`);
installPackages();

// A shell in between would end alone and leave its program running.
const run = (command, ...values) =>
  spawn(command, values, { cwd: home, env: environment, shell: process.platform === 'win32', stdio: 'inherit' });
const make = (script) =>
  spawnSync(`tsx scripts/${script}`, { cwd: home, env: environment, shell: true, stdio: 'inherit' }).status;
if (make('texts.ts') || make('icons.ts')) stop('The texts or icons have problems, see above.');
let pause;
watch(join(home, 'src/texts'), () => {
  clearTimeout(pause);
  pause = setTimeout(make, 200, 'texts.ts');
});

const sandbox = `http://localhost:${sandboxPort}`;
const app = `http://localhost:${appPort}`;
const programs = [
  run('tsx', 'watch', '--clear-screen=false', 'sandbox/server.ts'),
  run('ng', 'serve', '--port', appPort),
];
for (const program of programs) program.on('exit', (code) => end(code ?? 0));
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));
// Whoever ends npm ends the shell between it and us, but not us.
const { ppid } = process;
if (process.env.npm_execpath) setInterval(() => process.ppid !== ppid && end(0), 1000);

const [answered] = await Promise.all([answer(`${sandbox}/sandbox/people`), answer(app)]);
const people = JSON.parse(answered);
const longest = Math.max(...people.map(({ email }) => email.length));
console.log(`
The app runs at ${app}
The sandbox behind it has levers for time, delays and failures at ${sandbox}/sandbox

Sign in as one of these people, those of Ferrowa at ${app}/?brand=ferrowa
${people.map(describe).join('\n')}

Ctrl+C ends both.`);

function describe({ role, country, brand, email, password, note }) {
  return `  ${role.padEnd(10)} ${country}  ${brand}  ${email.padEnd(longest)} ${password}  ${note}`;
}

/** Both take a moment to start. */
async function answer(address) {
  for (;;) {
    const response = await fetch(address).catch(() => undefined);
    if (response) return response.text();
    await new Promise((done) => setTimeout(done, 300));
  }
}

function end(code) {
  for (const program of programs) program.kill();
  process.exit(code);
}

function isFree(port) {
  return new Promise((answer) => {
    const probe = createServer()
      .once('error', () => answer(false))
      .once('listening', () => probe.close(() => answer(true)))
      .listen(port, 'localhost');
  });
}
