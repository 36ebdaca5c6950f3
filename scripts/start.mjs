/** Opens the app with its sandbox: installs what is missing, starts both and says where to look. */
import { spawn, spawnSync } from 'node:child_process';
import { watch } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { environment, home, installPackages, stop } from './tools.mjs';

const sandboxPort = 8888;
const appPort = 4200;

if (Number(process.versions.node.split('.')[0]) < 20) stop('This needs Node 20 or newer.');
for (const port of [sandboxPort, appPort])
  if (!(await isFree(port))) stop(`Port ${port} is taken. End the program that uses it and start again.`);
installPackages();

const run = (command) => spawn(command, { cwd: home, env: environment, shell: true, stdio: 'inherit' });
const make = (script) =>
  spawnSync(`tsx scripts/${script}`, { cwd: home, env: environment, shell: true, stdio: 'inherit' }).status;
if (make('texts.ts') || make('icons.ts')) stop('The texts or icons have problems, see above.');
let pause;
watch(join(home, 'src/texts'), () => {
  clearTimeout(pause);
  pause = setTimeout(make, 200, 'texts.ts');
});

const programs = [run(`tsx watch --clear-screen=false sandbox/server.ts`), run(`ng serve --port ${appPort}`)];
for (const program of programs) program.on('exit', end);
process.on('SIGINT', end);
process.on('SIGTERM', end);

function end() {
  for (const program of programs) program.kill();
  process.exit();
}

function isFree(port) {
  return new Promise((answer) => {
    const probe = createServer()
      .once('error', () => answer(false))
      .once('listening', () => probe.close(() => answer(true)))
      .listen(port, 'localhost');
  });
}
