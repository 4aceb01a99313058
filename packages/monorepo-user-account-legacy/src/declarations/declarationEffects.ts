import { type Effect, queryClient } from '@frontend/app-core';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { whileSignedIn } from '@frontend/monorepo-auth-native-legacy';
import { createGetUserDeclarationQueryOptions } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { filter, map } from 'rxjs';
import { createLoadingStateEpic } from '../loading/createLoadingStateEpic';
import { requestOptions } from '../requestOptions';
import type { AccountState } from '../userAccount/accountEffects';
import {
  canadaClientCertificationSubmitted,
  loadMarginEligibilityDeclaration,
  marginEligibilityDeclarationSubmitted,
  setAccountProfile,
  setCanadaClientCertificationError,
  setCanadaClientCertificationStatus,
  setMarginElibilityDeclarationError,
  submitCanadaClientCertification,
  submitMarginEligibilityDeclaration,
} from '../userAccount/actions';
import { declare } from './declare';
import {
  getCanadaClientCertificationStatus,
  getMarginEligibilityRequestBody,
  shouldLoadDeclaration,
} from './marginEligibility';

const declarationQuery = createGetUserDeclarationQueryOptions({
  params: { options: requestOptions },
});

/** The record itself stays in the query cache, where screens follow it. */
const loadDeclaration$ = createLoadingStateEpic(
  loadMarginEligibilityDeclaration,
  () => queryClient.fetchQuery({ ...declarationQuery, staleTime: 0 }),
  ({ data }) => [
    setCanadaClientCertificationStatus(getCanadaClientCertificationStatus(data.result)),
  ],
  { ...whileSignedIn, filter: shouldLoadDeclaration, isNeeded: true },
);

const loadDeclarationWithProfile$: Effect<AccountState> = (action$, state$) =>
  action$.pipe(
    filter(setAccountProfile.match),
    filter((action) => shouldLoadDeclaration(action, state$.value)),
    map(() => loadMarginEligibilityDeclaration()),
  );

const toErrorCode = (error: unknown): string =>
  getApiErrorCode(error) ?? (isZwebRequestError(error) ? error.reason : 'unknown');

const submitMarginEligibility$ = createLoadingStateEpic(
  submitMarginEligibilityDeclaration,
  async ({ payload: sentence }, state: AccountState) => {
    const body = getMarginEligibilityRequestBody(state, sentence);
    if (Object.keys(body).length === 0) throw new Error('The sentence declares nothing');
    return declare(body);
  },
  () => [marginEligibilityDeclarationSubmitted(), loadMarginEligibilityDeclaration()],
  {
    ...whileSignedIn,
    onFailure: (error) => [setMarginElibilityDeclarationError(toErrorCode(error))],
  },
);

const submitCertification$ = createLoadingStateEpic(
  submitCanadaClientCertification,
  ({ payload: selection }) => declare({ permitted_client_canada: { selection } }),
  () => [canadaClientCertificationSubmitted(), loadMarginEligibilityDeclaration()],
  {
    ...whileSignedIn,
    onFailure: (error) => [setCanadaClientCertificationError(toErrorCode(error))],
  },
);

export const declarationEffects = [
  loadDeclaration$,
  loadDeclarationWithProfile$,
  submitMarginEligibility$,
  submitCertification$,
];
