/*
 * Declares three backend calls by method and route, each taken out of the object that `operation`
 * returns under the name it was given. The two writes send a body and leave their result untyped;
 * the risk look-up types its result as the interface here.
 */
import { operation, selectResult } from '@frontend/zweb-internal-handlers';

export interface BaselRisk {
  /** A colour: "green" for no risk. */
  code: string;
  restricted: boolean;
}

export const { updatePreferences } = operation('updatePreferences', {
  module: 'preferences',
  method: 'PUT',
  route: '/preferences',
  body: true,
  select: selectResult<unknown>,
});

export const { createUserDeclaration } = operation('createUserDeclaration', {
  module: 'account',
  method: 'POST',
  route: '/account/declaration',
  body: true,
  select: selectResult<unknown>,
});

export const { getBaselRisk } = operation('getBaselRisk', {
  module: 'account',
  method: 'GET',
  route: '/basel-risk/{region}',
  security: false,
  select: selectResult<BaselRisk>,
});

/** Names this package in its requests. */
export const requestOptions = {
  headers: { 'x-initiated-through': '@frontend/monorepo-user-account-legacy' },
};
