import { VORLAN_IAPI_URL } from '@frontend/app-core';
import type { SupportConversationMessage } from '@frontend/zweb-internal-handlers';

// The development backend plays the support desk, which is another company's in a release.
const DESK = `${VORLAN_IAPI_URL}/sandbox/support-desk`;

export interface LocalConversation {
  /** Missing until the customer has written. */
  id?: string;
  isClosed: boolean;
  isAgentTyping: boolean;
  messages: (SupportConversationMessage & { id: string })[];
}

let token: string | undefined;

export const signInToDesk = (jwt: string | undefined): void => {
  token = jwt;
};

export async function callDesk<Answer>(path: string, body?: object): Promise<Answer> {
  const response = await fetch(`${DESK}${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) {
    const error = new Error(`The support desk answered with HTTP ${response.status}`);
    throw response.status === 401 ? Object.assign(error, { code: 'zendesk/jwt-expired' }) : error;
  }
  return response.json();
}

/** Also marks its messages as read. */
export const readConversation = (id: string) =>
  callDesk<LocalConversation>(`/conversations/${encodeURIComponent(id)}`);

/** "new" begins a conversation. A message that is sent again under the same id is taken once. */
export const writeToDesk = (id: string, text: string, messageId: string) =>
  callDesk<LocalConversation>(`/conversations/${encodeURIComponent(id)}`, { text, messageId });
