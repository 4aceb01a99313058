/*
 * Stands in for a provider's approval page. askProvider stores a question under a token and gives
 * the page's address; the page shows the question, records the first answer and hands it over. An
 * approval yields a fresh nonce, which isApprovedBy later compares with the one the caller
 * presents.
 */
import type { FastifyInstance } from 'fastify';
import type { CustomerCall } from '../../core/answer';
import { newSecret } from '../../core/secrets';
import { handOver, standInPage } from '../../core/standInPage';
import { type World, worldState } from '../../core/world';

const PAGE = '/sandbox/payment';
/**
 * Ten minutes, on the world's clock.
 */
export const APPROVAL_MS = 10 * 60_000;

interface Question {
  title: string;
  text: string;
  onAnswer?: (isApproved: boolean) => void;
}

interface Approval extends Question {
  accountId: string;
  expiresAt: number;
  /** What the page ended with: a nonce that proves the approval, or "refused". */
  answer?: string;
}

const approvalsState = worldState(() => new Map<string, Approval>());

/** Puts a question to the customer on a provider's page, whose address ends with `token`. */
export function askProvider(call: CustomerCall, question: Question, token = newSecret()) {
  const { world, customer, request } = call;
  const expiresAt = world.now() + APPROVAL_MS;
  // Asking again with the same token replaces the earlier question and its answer.
  approvalsState(world).set(token, { ...question, accountId: customer.accountId, expiresAt });
  return { token, url: `${request.protocol}://${request.host}${PAGE}/${token}` };
}

/**
 * An unknown token or an open question counts as refused, so a missing nonce cannot match a
 * missing answer.
 */
export function isApprovedBy({ world, customer }: CustomerCall, token: unknown, nonce: unknown) {
  const { accountId, answer = 'refused' } = approvalsState(world).get(String(token)) ?? {};
  return accountId === customer.accountId && answer !== 'refused' && answer === nonce;
}

const form = (text: string) => `<p>${text}</p>
<form><button name="answer" value="approve">Approve</button><button name="answer" value="refuse">Refuse</button></form>
<p><small>This page stands in for the provider’s own. Close it to walk away.</small></p>`;

export function addPaymentPage(server: FastifyInstance, world: World): void {
  server.get<{ Params: { token: string }; Querystring: { answer?: string } }>(
    `${PAGE}/:token`,
    async ({ params, query }, reply) => {
      reply.type('text/html').header('cache-control', 'no-store');
      const approval = approvalsState(world).get(params.token);
      if (!approval || approval.expiresAt <= world.now())
        return standInPage('This request has ended', handOver('refused'));
      // Only the first answer counts: a reload shows the same outcome and does not run onAnswer
      // again. Whatever is not "approve" refuses.
      if (query.answer && !approval.answer) {
        const isApproved = query.answer === 'approve';
        approval.answer = isApproved ? newSecret() : 'refused';
        approval.onAnswer?.(isApproved);
      }
      const { title, text, answer } = approval;
      return standInPage(title, answer ? handOver(answer) : form(text));
    },
  );
}
