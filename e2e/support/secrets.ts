import { expect, type Page } from '@playwright/test';
import type { Mail } from '../../sandbox/core/outbox';

export async function readLatestMail(page: Page): Promise<Mail> {
  const [mail] = await (await page.request.get('/sandbox/outbox')).json();
  return mail;
}

/** Collects what the page writes to its console. The check that it gives also reads its storage. */
export function watchForLeaks(page: Page) {
  const written: string[] = [];
  page.on('console', (message) => written.push(message.text()));
  page.on('request', (request) => written.push(request.url()));
  return async (...secrets: string[]) => {
    const stored = await page.evaluate(() =>
      JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state, location.href]),
    );
    const everything = [stored, ...written].join('\n');
    expect(secrets.filter((secret) => everything.includes(secret))).toEqual([]);
  };
}
