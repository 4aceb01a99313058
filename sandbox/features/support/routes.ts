import type { FastifyInstance, FastifyRequest } from 'fastify';
import { asRecord } from '../../core/input';
import { countMailRequest, sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { readToken } from '../../core/signedTokens';
import { standInPage } from '../../core/standInPage';
import type { World } from '../../core/world';
import {
  conversationsOf,
  countUnread,
  findConversation,
  takeMessage,
  toWire,
  writeToCustomer,
} from './desk';

const DESK = '/sandbox/support-desk';
const MAX_MESSAGE_LENGTH = 4000;

/** The desk is another company's, so it knows the customer by the token that we gave them. */
function accountOf(world: World, { headers }: FastifyRequest): string {
  // A missing header passes undefined on to readToken. Whatever comes back without an external_id
  // ends in a 401, so no desk route goes on without an account.
  const claims = readToken(world, headers.authorization?.replace(/^Bearer /, ''));
  if (!claims?.external_id) throw new Refusal('Invalid token', { status: 401 });
  return String(claims.external_id);
}

function addDesk(server: FastifyInstance, world: World): void {
  // Showing a conversation changes it: the unread count goes back to zero on the stored object.
  // That holds for the answer to a sent message too, since the POST route also ends here.
  const show = (conversation: ReturnType<typeof findConversation>) => {
    conversation.unreadCount = 0;
    const { id, isClosed, isAgentTyping, messages } = conversation;
    return { id, isClosed, isAgentTyping, messages: messages.map(toWire) };
  };

  server.get(`${DESK}/unread`, async (request) => countUnread(world, accountOf(world, request)));
  server.get<{ Params: { id: string } }>(`${DESK}/conversations/:id`, async (request) => {
    const accountId = accountOf(world, request);
    const { id } = request.params;
    // The id "last" is reserved. It stands for the first conversation in the list that isn't
    // closed, so the order in which conversationsOf returns them decides which one it is.
    if (id !== 'last') return show(findConversation(world, accountId, id));
    const open = conversationsOf(world, accountId).find(({ isClosed }) => !isClosed);
    // With no open conversation, the customer gets an empty one without an id, and nothing is
    // created for it.
    return open ? show(open) : { isClosed: false, isAgentTyping: false, messages: [] };
  });
  server.post<{ Params: { id: string } }>(`${DESK}/conversations/:id`, async (request) => {
    const accountId = accountOf(world, request);
    const { text: written, messageId } = asRecord(request.body);
    // The length is measured after trimming: 4000 characters with a line break after them pass,
    // 4001 don't. A missing text becomes an empty one and is refused, as are mere spaces.
    const text = String(written ?? '').trim();
    if (!text || text.length > MAX_MESSAGE_LENGTH) throw new Refusal('Invalid message');
    const givenId = typeof messageId === 'string' && messageId ? messageId : undefined;
    return show(takeMessage(world, accountId, request.params.id, text, givenId));
  });
  server.post(`${DESK}/write-to-customer`, async (request) => {
    writeToCustomer(world, accountOf(world, request), 'Good news: your documents are accepted.');
    return {};
  });
}

/**
 * Both the form's choices and the check of what was sent use this list, so a topic added here
 * works in both.
 */
const TOPICS = ['A deposit or withdrawal', 'An order', 'Signing in', 'My documents', 'Other'];

const FORM = `<form onsubmit="
  event.preventDefault();
  fetch(location.pathname, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(Object.fromEntries(new FormData(this))),
  }).then((answer) => location.replace(answer.ok ? '?sent=1' : '?sent=0'));
">
<label>Your e-mail address<input name="email" type="email" required></label>
<label>What is it about?<select name="topic" style="font: inherit; width: 100%; padding: .75rem; margin: .5rem 0">
${TOPICS.map((topic) => `<option>${topic}</option>`).join('')}</select></label>
<label>Your question<textarea name="question" rows="5" required style="font: inherit; box-sizing: border-box; width: 100%; padding: .75rem; margin: .5rem 0"></textarea></label>
<button>Send</button></form>
<p><small>This page stands in for the support site’s own.</small></p>`;

/** The support site's form, for those who can't sign in. */
function addContactForm(server: FastifyInstance, world: World): void {
  // The form sends its data by script and then reloads this page with sent=1 or sent=0. Any other
  // value shows the plain form.
  server.get<{ Querystring: { sent?: string } }>(
    '/sandbox/support-site/forms/new',
    async ({ query: { sent } }, reply) => {
      reply.type('text/html');
      if (sent === '1') {
        return standInPage('We have your message', '<p>Our answer comes by e-mail.</p>');
      }
      return standInPage(
        'Write to us',
        (sent === '0' ? '<p role="alert">That didn’t work. Please try again later.</p>' : '') +
          FORM,
      );
    },
  );
  server.post('/sandbox/support-site/forms/new', async ({ body }) => {
    const { email, topic, question } = asRecord(body);
    if (typeof email !== 'string' || !question) throw new Refusal('Invalid form');
    // Has to come before sendMail: if the count throws, no mail goes out.
    countMailRequest(world, email);
    // Only a topic from the list gets into the subject. Anything else becomes "Other", so the
    // sender's own words don't appear in the mail.
    sendMail(world, {
      to: email,
      subject: `We have your question: ${TOPICS.find((known) => known === topic) ?? 'Other'}`,
      text: 'Thank you for writing. One of us answers within a day.',
    });
    return {};
  });
}

/** Another page would cut its news off: a browser tells no more from whom it comes. */
const BOOKING = `<form onsubmit="
  event.preventDefault();
  window.parent.postMessage(JSON.stringify({ type: 'meeting_booked' }), location.origin);
  document.querySelector('h1').textContent = 'Your meeting is booked';
  this.replaceWith('The invitation comes by e-mail.');
">
<label>Day<input name="day" type="date" required></label>
<label>Time<input name="time" type="time" required></label>
<button>Book</button></form>
<p><small>This page stands in for the calendar service’s own.</small></p>`;

function addMeetingPage(server: FastifyInstance): void {
  server.get('/sandbox/meetings/:manager', async (_request, reply) => {
    reply.type('text/html');
    return standInPage('Choose a time', BOOKING);
  });
}

export function addSupportPages(server: FastifyInstance, world: World): void {
  addDesk(server, world);
  addContactForm(server, world);
  addMeetingPage(server);
}
