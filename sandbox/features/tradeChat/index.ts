/*
 * Answers a trade chat question as a stream of server-sent events. The route first checks that the
 * terms are agreed to, then reads the question, and only then opens the stream, so that either
 * refusal still goes out as an ordinary error. The whole report is composed at once by research,
 * and write then sends it in small pieces, paced by the world's clock.
 */
import { PassThrough } from 'node:stream';
import { completeTradeChat } from '@frontend/zweb-internal-handlers';
import { answerRoute, type CustomerCall } from '../../core/answer';
import { later } from '../../core/clock';
import { defineFeature } from '../../core/feature';
import { asList, asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import { research } from './research';
import { hasAgreed, termsAnswers } from './terms';

const { situations, isIn } = defineSituations({
  tradeChatHesitates: 'The trade chat stops in the middle of an answer, until this ends.',
});

const THINKING_MS = 900;
const PIECE_MS = 20;
/**
 * Takes up to three words with the space after them, so that the pieces joined give the text
 * again, line breaks included: "a b c d" becomes "a b c " and "d".
 */
const PIECE = /(?:\S+\s*){1,3}/g;

/**
 * Only the last message counts, and it must be the user's; what was said before has no influence
 * on the answer.
 */
function readQuestion({ body }: CustomerCall): string {
  const { role, content } = asRecord(asList(asRecord(body).messages).at(-1));
  if (role === 'user' && typeof content === 'string' && content.trim()) return content;
  throw new Refusal('Invalid arguments', { field: 'messages' });
}

async function write(stream: PassThrough, call: CustomerCall, question: string): Promise<void> {
  const { world } = call;
  const pause = (durationMs: number) =>
    new Promise<void>((resolve) => later(world, durationMs, resolve));
  const send = (data: string) => stream.write(`data: ${data}\n\n`);

  const { report, sources, relatedQuestions } = research(world, question);
  const pieces = report.match(PIECE) ?? [];
  await pause(THINKING_MS);
  for (const [index, content] of pieces.entries()) {
    const isHalfway = index === Math.floor(pieces.length / 2);
    // Each piece waits once. The middle one, index 3 of 7, goes on waiting for as long as the
    // situation lasts, which is asked anew after each pause.
    do await pause(PIECE_MS);
    while (isHalfway && isIn(call, 'tradeChatHesitates'));
    // The customer has stopped the answer, or left.
    if (stream.destroyed) return;
    send(JSON.stringify({ choices: [{ delta: { content } }] }));
  }
  send(JSON.stringify({ choices: [], sources, related_questions: relatedQuestions }));
  send('[DONE]');
  stream.end();
}

export const tradeChat = defineFeature({
  answers: [
    ...termsAnswers,
    answerRoute(completeTradeChat.declaration.row, (call) => {
      if (!hasAgreed(call)) throw new Refusal('Terms not accepted', { status: 403 });
      const question = readQuestion(call);
      const stream = new PassThrough();
      // Not awaited, since the reply has to start while the pieces are still being written.
      void write(stream, call, question);
      call.reply.header('cache-control', 'no-store').type('text/event-stream');
      return stream;
    }),
  ],
  situations,
  routes(server) {
    // In the place of a service that has the icons of all sites.
    server.get('/s2/favicons', async (request, reply) => {
      const { domain } = asRecord(request.query);
      // Takes a first letter only: "example.com" gives E, and a domain that begins with a digit
      // gives the question mark.
      const letter = /^[a-z]/i.exec(String(domain))?.[0].toUpperCase() ?? '?';
      return reply
        .type('image/svg+xml')
        .send(
          `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" rx="14" fill="#5B6B8C"/><text x="32" y="45" font-family="sans-serif" font-size="38" font-weight="bold" text-anchor="middle" fill="#fff">${letter}</text></svg>`,
        );
    });
  },
});
