import { appStateChanged, type Effect } from '@frontend/app-core';
import * as backend from '@frontend/kyc-flows';
import { isAuthenticatedSelector, whileSignedIn } from '@frontend/monorepo-auth-native-legacy';
import {
  createLoadingStateEpic,
  loadAccountProfile,
  loadAccountSettings,
  setAccountProfile,
} from '@frontend/monorepo-user-account-legacy';
import { filter, map, mergeMap, pairwise } from 'rxjs';
import {
  getDocuments,
  getKycFlows,
  loadKycAndProfileInfo,
  setDocuments,
  setKycFlows,
} from './actions';
import type { StateWithOnboarding } from './reducer';
import { kycFlowLoadedSelector } from './selectors';

const loadKycFlows$ = createLoadingStateEpic(
  getKycFlows,
  () => backend.getKycFlows(),
  ({ data }) => [setKycFlows(data.result)],
  whileSignedIn,
);

const loadDocuments$ = createLoadingStateEpic(
  getDocuments,
  () => backend.getDocuments(),
  ({ data }) => [setDocuments(data.result)],
  whileSignedIn,
);

const getKycFlowsOnProfileSet$: Effect<StateWithOnboarding> = (action$, state$) =>
  action$.pipe(
    filter(setAccountProfile.match),
    filter(() => !kycFlowLoadedSelector(state$.value)),
    map(() => getKycFlows()),
  );

/** The customer may have finished a step in the browser or in another app meanwhile. */
const loadKycFlowOnRefocus$: Effect = (action$, state$) =>
  action$.pipe(
    filter(appStateChanged.match),
    map(({ payload }) => payload.appState),
    filter((appState) => appState === 'background' || appState === 'active'),
    pairwise(),
    filter(([before, now]) => before === 'background' && now === 'active'),
    filter(() => isAuthenticatedSelector(state$.value)),
    map(() => getKycFlows()),
  );

const loadKycAndProfileInfo$: Effect = (action$, state$) =>
  action$.pipe(
    filter(loadKycAndProfileInfo.match),
    filter(() => isAuthenticatedSelector(state$.value)),
    mergeMap(() => [loadAccountSettings(), loadAccountProfile(), getKycFlows(), getDocuments()]),
  );

export const onboardingEffects = [
  loadKycFlows$,
  loadDocuments$,
  getKycFlowsOnProfileSet$,
  loadKycFlowOnRefocus$,
  loadKycAndProfileInfo$,
];
