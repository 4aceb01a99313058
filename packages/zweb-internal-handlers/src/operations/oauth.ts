import { operation } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** What an outside app's link asks for. Scopes stand in one text, with blanks between them. */
export interface OAuthRequest {
  client_id?: string;
  scope?: string;
  /** Only compared with the address that the backend holds for the app. */
  redirect_uri?: string;
  state?: string;
}

const client = shape.record({
  id: shape.text,
  name: shape.text,
  description: shape.optional(shape.text),
});
export type OAuthClient = TypeOf<typeof client>;

export const { checkOAuthRequest } = operation('checkOAuthRequest', {
  module: 'oauth',
  method: 'POST',
  route: '/oauth/authorize/check',
  body: payload<OAuthRequest>(),
  select: resultOf(
    shape.record({ client, scopes: shape.completeList(shape.text), is_authorized: shape.boolean }),
  ),
});

/** Takes the place of an earlier connection to the same app. */
export const { createOAuthConnection } = operation('createOAuthConnection', {
  module: 'oauth',
  method: 'POST',
  route: '/oauth/connections',
  body: payload<{ client: string; scope: string; device: string }>(),
  select: withoutContent,
});

/** Gives the address that carries the customer's answer to the app: a fresh code, or the refusal. */
export const { answerOAuthRequest } = operation('answerOAuthRequest', {
  module: 'oauth',
  method: 'POST',
  route: '/oauth/authorize',
  body: payload<OAuthRequest & { approved: boolean }>(),
  select: resultOf(shape.record({ redirect_url: shape.text })),
});
