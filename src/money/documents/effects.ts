import type { Effect } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { filter, ignoreElements, tap } from 'rxjs';
import { deleteSavedFiles } from './download/saveFile';

/** At every sign-in as well: the app may have been closed in the middle of a sign-out. */
const forgetDocuments$: Effect = (action$) =>
  action$.pipe(
    filter(setAuthenticated.match),
    tap(() => {
      try {
        deleteSavedFiles();
      } catch (error) {
        getLogger('documents').error('The saved documents could not be deleted', { error });
      }
    }),
    ignoreElements(),
  );

export const documentsEffects = [forgetDocuments$];
