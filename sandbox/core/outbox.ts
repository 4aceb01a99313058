import { Refusal } from './refusal';
import { type World, worldState } from './world';

export interface Mail {
  to: string;
  subject: string;
  text: string;
  link?: string;
}

const KEPT_MAILS = 100;
const REQUESTS_PER_WINDOW = 3;
const WINDOW_MS = 15 * 60 * 1000;

/** The e-mails that a real backend would have sent, the latest first. */
export const outboxState = worldState<Mail[]>(() => []);

export function sendMail(world: World, mail: Mail): void {
  const outbox = outboxState(world);
  outbox.unshift(mail);
  outbox.splice(KEPT_MAILS);
}

const requestsState = worldState(() => new Map<string, number[]>());

/** Keeps anyone from flooding an inbox. It counts for addresses without an account too. */
export function countMailRequest(world: World, address: string): void {
  const requests = requestsState(world);
  const recent = (requests.get(address) ?? []).filter((time) => time > Date.now() - WINDOW_MS);
  if (recent.length >= REQUESTS_PER_WINDOW) throw new Refusal('Too many requests', { status: 429 });
  requests.set(address, [...recent, Date.now()]);
}
