import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { customersState, DEMO_PASSWORD } from './seeds/customers';
import { createSandbox } from './server';

const API_PORT = Number(process.env.API_PORT ?? 4000);
const APP_PORT = Number(process.env.APP_PORT ?? 8081);
const APP_URL = `http://localhost:${APP_PORT}`;

/** How each platform's tools are run, and the name under which it finds this machine. */
const PLATFORMS = {
  web: { command: ['start', '--web'], host: 'localhost' },
  android: { command: ['run:android'], host: '10.0.2.2' },
  ios: { command: ['run:ios'], host: 'localhost' },
};

const [platform, ...toolArguments] = process.argv.slice(2);
const isPhone = platform === 'android' || platform === 'ios';
const { command, host } = PLATFORMS[isPhone ? platform : 'web'];

const print = (text: string) => process.stdout.write(`${text}\n`);

async function requireFreePort(setting: string, port: number): Promise<void> {
  const probe = createServer();
  try {
    await once(probe.listen(port, 'localhost'), 'listening');
  } catch {
    throw new Error(`Port ${port} cannot be used. Free it, or name another in ${setting}.`);
  }
  await once(probe.close(), 'close');
}

/** The app's server and this process end together, whichever is stopped. */
function serveApp(): void {
  const cli = require.resolve('expo/bin/cli');
  const app = spawn(
    process.execPath,
    [cli, ...command, '--port', String(APP_PORT), ...toolArguments],
    {
      // Given the terminal, it asks questions and draws its menu over what is printed below. A phone
      // build needs that, to choose a device and a signing team.
      stdio: isPhone ? 'inherit' : ['ignore', 'pipe', 'inherit'],
      env: {
        ...process.env,
        BROWSER: 'none',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        EXPO_PUBLIC_VORLAN_IAPI_URL: `http://${process.env.API_HOST ?? host}:${API_PORT}`,
        EXPO_PUBLIC_CATALOGUE: '1',
      },
    },
  );
  app.stdout?.pipe(process.stdout);
  app.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => app.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => app.kill());
  // A signal to npm alone ends the shell that it runs scripts in, and never arrives here.
  const { ppid } = process;
  setInterval(() => process.ppid !== ppid && app.kill(), 1000);
}

async function isAppServed(): Promise<boolean> {
  try {
    return (await fetch(`${APP_URL}/status`)).ok;
  } catch {
    return false;
  }
}

/** The server answers at once, but builds the app only when its scripts are first asked for. */
async function buildPage(): Promise<void> {
  print('Building the app. The first time, this can take a minute…');
  const page = await (await fetch(APP_URL)).text();
  for (const [, source = ''] of page.matchAll(/<script[^>]* src="([^"]+)"/g)) {
    await (await fetch(new URL(source.replaceAll('&amp;', '&'), APP_URL))).arrayBuffer();
  }
}

async function start(): Promise<void> {
  await requireFreePort('API_PORT', API_PORT);
  await requireFreePort('APP_PORT', APP_PORT);
  const sandbox = await createSandbox();
  const api = await sandbox.listen(API_PORT);
  serveApp();

  while (!(await isAppServed())) await wait(250);
  if (!isPhone) await buildPage();
  if (isPhone) print(`\nThe development backend runs at ${api}.`);
  else print(`\nOpen ${APP_URL} (the development backend runs at ${api}).`);
  print(`Sign in with the password "${DEMO_PASSWORD}" as one of:`);
  for (const customer of customersState(sandbox.world)) {
    const { email, demoCode, secondFactors, hasApprovedDevice, hasCreditLine } = customer;
    const masterKey = secondFactors.find(({ slot }) => slot === 'secret')?.secret;
    const notes = [
      demoCode && `authenticator code ${demoCode}`,
      masterKey && `master key "${masterKey}"`,
      !hasApprovedDevice && 'unapproved device',
      customer.username === 'history' && 'has every kind of transaction',
      hasCreditLine && 'trades on a credit line, and so has no transaction history',
    ];
    print(`  ${[email, ...notes].filter(Boolean).join(', ')}`);
  }
  print(`Read the e-mails that the backend sends at ${api}/sandbox/outbox.`);
}

start().catch((error: Error) => {
  process.stderr.write(`${error.message}\n`);
  process.exit(1);
});
