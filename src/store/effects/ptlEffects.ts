import { type Effect, queryRequestParam } from '@frontend/app-core';
import { setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import { createLoadingStateEpic } from '@frontend/monorepo-user-account-legacy';
import { createGetPtlAssetsQueryOptions } from '@frontend/zweb-internal-handlers';
import { filter, map } from 'rxjs';
import { queryClient } from '../../queryClient';
import { loadPtlAssets, setPtlAssets } from '../reducers/ptl';
import { whileSignedIn } from './whileSignedIn';

const loadPtlAssets$ = createLoadingStateEpic(
  loadPtlAssets,
  () =>
    queryClient.fetchQuery(
      createGetPtlAssetsQueryOptions({ params: { query: queryRequestParam } }),
    ),
  ({ data }) => [setPtlAssets(data.result)],
  whileSignedIn,
);

const loadPtlAssetsAtSignIn$: Effect = (action$) =>
  action$.pipe(
    filter(setCsrfAuthToken.match),
    map(() => loadPtlAssets()),
  );

export const ptlEffects = [loadPtlAssets$, loadPtlAssetsAtSignIn$];
