import { once } from 'node:events';
import { createServer, get } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { bundleForBrowser, runExpo } from '../bundling/bundleForBrowser';
import type { Sandbox } from './server';

const API_PORT = Number(process.env.API_PORT ?? 4000);
const APP_PORT = Number(process.env.APP_PORT ?? 8081);
const THIS_MACHINE = '127.0.0.1';

const [mode, ...toolArguments] = process.argv.slice(2);

const print = (text: string) => process.stdout.write(`${text}\n`);

let buildsSince: number | undefined;

/** On a terminal, one line that counts up. A log keeps every line, and gets only the first. */
function showProgress(files: number): void {
  const isFirst = files === 0;
  if (isFirst) buildsSince = Date.now();
  if (buildsSince === undefined) return;
  if (isFirst) print('Building the app. The first time, this takes about a minute.');
  if (!process.stdout.isTTY) return;
  const seconds = Math.round((Date.now() - buildsSince) / 1000);
  process.stdout.write(`\r\x1b[K${files.toLocaleString('en')} files, ${seconds} s`);
}

function endProgress(): void {
  if (buildsSince !== undefined && process.stdout.isTTY) process.stdout.write('\r\x1b[K');
  buildsSince = undefined;
}

/** Whoever opens the address too early gets the app as soon as it is there. */
async function holdPort(setting: string, port: number) {
  const server = createServer((_request, response) => {
    response.writeHead(503, { 'content-type': 'text/html', refresh: '1', connection: 'close' });
    response.end('<title>Vorlan</title>The app is being built, and opens here by itself.');
  });
  try {
    await once(server.listen(port, THIS_MACHINE), 'listening');
  } catch (error) {
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    const problem = isTaken
      ? 'is taken, perhaps by another "npm start". End that, or choose'
      : "can't be used here. Choose";
    throw new Error(`Port ${process.env[setting] ?? port} ${problem} another port in ${setting}.`);
  }
  return async () => {
    server.close();
    server.closeAllConnections();
    await once(server, 'close');
  };
}

/** Compiling begins at once, and the backend's many files are read meanwhile. */
const loadBackend = async () => (await import('./server')).createSandbox;

/** The app as customers know it, and its backend, at one address. */
async function serveBundle(): Promise<void> {
  const freePort = await holdPort('API_PORT', API_PORT);
  const bundling = bundleForBrowser({ purpose: 'start', onProgress: showProgress });
  const [webRoot, createSandbox] = await Promise.all([bundling, loadBackend()]);
  const sandbox = await createSandbox({ webRoot });
  await freePort();
  const address = await sandbox.listen(API_PORT, THIS_MACHINE);
  endProgress();
  print(`Open ${address}`);
  await printCustomers(sandbox, address);
}

interface Platform {
  command: string[];
  host: string;
  settings?: Record<string, string>;
}

/** How each platform's tools are run, and the name under which it finds this machine. */
const PLATFORMS = {
  dev: {
    command: ['start', '--web', '--localhost'],
    host: 'localhost',
    // It would double the wait for the first page.
    settings: { SKIP_REACT_COMPILER: '1' },
  },
  android: { command: ['run:android'], host: '10.0.2.2' },
  ios: { command: ['run:ios'], host: 'localhost' },
};

async function isAppServed(url: string): Promise<boolean> {
  try {
    return (await fetch(`${url}/status`)).ok;
  } catch {
    return false;
  }
}

/** The server answers at once, but builds the app only when its scripts are first asked for. */
async function buildPage(url: string): Promise<void> {
  const page = await (await fetch(url)).text();
  for (const [, source = ''] of page.matchAll(/<script[^>]* src="([^"]+)"/g)) {
    // `fetch` would give up after five minutes, which a busy machine can take.
    const [response] = await once(get(new URL(source.replaceAll('&amp;', '&'), url)), 'response');
    await once(response.resume(), 'end');
  }
}

/** The app from its sources, which follows each change, and its backend at another address. */
async function serveSources(platform: keyof typeof PLATFORMS): Promise<void> {
  const { command, host, settings }: Platform = PLATFORMS[platform];
  const isPhone = platform !== 'dev';
  const { API_HOST = host } = process.env;
  await (await holdPort('APP_PORT', APP_PORT))();
  await (await holdPort('API_PORT', API_PORT))();
  const sandbox = await (await loadBackend())();
  const isForNetwork = !['localhost', host].includes(API_HOST);
  const api = await sandbox.listen(API_PORT, isForNetwork ? '0.0.0.0' : THIS_MACHINE);

  if (!isPhone) showProgress(0);
  const app = runExpo([...command, '--port', String(APP_PORT), ...toolArguments], {
    hasTerminal: isPhone,
    onProgress: showProgress,
    settings: {
      BROWSER: 'none',
      EXPO_PUBLIC_VORLAN_IAPI_URL: `http://${API_HOST}:${API_PORT}`,
      EXPO_PUBLIC_CATALOGUE: '1',
      // Compiled one by one as they are first opened, the screens would take many times as long.
      EXPO_NO_METRO_LAZY: '1',
      ...settings,
    },
  });
  app.stdout?.pipe(process.stdout);
  app.on('exit', (code) => process.exit(code ?? 1));

  const url = `http://localhost:${APP_PORT}`;
  while (!(await isAppServed(url))) await wait(250);
  if (!isPhone) await buildPage(url);
  endProgress();
  print(isPhone ? '' : `Open ${url}`);
  print(`The development backend runs at ${api}.`);
  await printCustomers(sandbox, api);
}

async function printCustomers({ world }: Sandbox, api: string): Promise<void> {
  const { customersState, DEMO_PASSWORD } = await import('./seeds/customers');
  print(`Sign in with the password "${DEMO_PASSWORD}" as one of:`);
  for (const customer of customersState(world)) {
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
  print('What there is to see, and as whom: docs/tour.md');
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
// A signal to npm alone ends the shell that it runs scripts in, and never arrives here.
const { ppid } = process;
setInterval(() => process.ppid !== ppid && process.exit(), 1000).unref();

const isPlatform = (name = ''): name is keyof typeof PLATFORMS => name in PLATFORMS;
(isPlatform(mode) ? serveSources(mode) : serveBundle()).catch((error: Error) => {
  endProgress();
  process.stderr.write(`${error.message}\n`);
  process.exit(1);
});
