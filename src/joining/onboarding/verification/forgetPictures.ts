import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { Platform } from 'react-native';
import { filter, ignoreElements, mergeMap, tap } from 'rxjs';

/**
 * An app that was closed in the middle of an upload has left photos of the customer's papers. In a
 * browser they go with the page.
 */
export const forgetPictures$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    filter(() => Platform.OS !== 'web'),
    mergeMap(() => import('@frontend/kyc-flows-ui-mobile/pictures')),
    tap(({ forgetPictures }) => forgetPictures()),
    ignoreElements(),
  );
