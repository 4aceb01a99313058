import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { customersState, DEMO_PASSWORD } from './seeds/customers';
import { createSandbox } from './server';

const API_PORT = Number(process.env.API_PORT ?? 4000);
const APP_PORT = Number(process.env.APP_PORT ?? 8081);

const print = (text: string) => process.stdout.write(`${text}\n`);

async function isAppServed(): Promise<boolean> {
  try {
    return (await fetch(`http://localhost:${APP_PORT}/status`)).ok;
  } catch {
    return false;
  }
}

async function start(): Promise<void> {
  const sandbox = await createSandbox();
  const api = await sandbox.listen(API_PORT);
  const app = spawn('npx', ['expo', 'start', '--web', '--port', String(APP_PORT)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      // Without a terminal to ask in, the app's server must neither prompt nor open a browser.
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_VORLAN_IAPI_URL: api,
      EXPO_PUBLIC_CATALOGUE: '1',
    },
  });
  app.on('exit', (code) => process.exit(code ?? 1));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal));

  while (!(await isAppServed())) await wait(250);
  print(`\nOpen http://localhost:${APP_PORT} (the development backend runs at ${api}).`);
  print(`Sign in with the password "${DEMO_PASSWORD}" as one of:`);
  for (const { email, otp, masterKey, hasApprovedDevice } of customersState(sandbox.world)) {
    const notes = [
      otp && `second factor ${otp}`,
      masterKey && `master key "${masterKey}"`,
      !hasApprovedDevice && 'unapproved device',
    ];
    print(`  ${[email, ...notes].filter(Boolean).join(', ')}`);
  }
  print(`Read the e-mails that the backend sends at ${api}/sandbox/outbox.`);
}

void start();
