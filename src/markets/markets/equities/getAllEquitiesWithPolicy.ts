/*
 * Decides between live and delayed prices from the sign-in state alone, dropping whatever the
 * caller put in `delayed`. A refused live request can be followed by one delayed request, and the
 * stages are logged in one format.
 */
import { getLogger } from '@frontend/logger';
import { getAllEquities } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';

export type EquitiesQuery = NonNullable<NonNullable<Parameters<typeof getAllEquities>[0]>['query']>;

const logger = getLogger('equities:getAllEquitiesClient');

interface PolicyRequest {
  query: EquitiesQuery;
  isAuthenticated: boolean;
  retryOnAuthFailure?: boolean;
}

/** Visitors get delayed prices, and so do customers whom the backend refuses the live ones. */
export async function getAllEquitiesWithPolicy({
  query: { delayed: _callersWish, ...query },
  isAuthenticated,
  retryOnAuthFailure = true,
}: PolicyRequest) {
  const log = (stage: string, delayed: boolean, status?: number) =>
    logger.info(
      `EquitiesRequest stage=${stage} authed=${isAuthenticated} delayed=${delayed} status=${status ?? 'n/a'} endpoint=/markets/all/equities`,
    );
  const ask = async (stage: 'attempt' | 'retry', delayed: boolean) => {
    log(stage, delayed);
    // The flag is sent only when true; a live request leaves it out.
    const answer = await getAllEquities({ query: delayed ? { ...query, delayed } : query });
    log('success', delayed, answer.response.status);
    return answer;
  };

  try {
    // The await keeps a rejection inside this try; a bare return would carry it past the catch.
    return await ask('attempt', !isAuthenticated);
  } catch (error) {
    const status = isZwebRequestError(error) ? error.response?.status : undefined;
    log('error', !isAuthenticated, status);
    // A visitor's request was delayed already, so repeating it would ask the same thing again.
    if (!retryOnAuthFailure || !isAuthenticated || status !== 400) throw error;
    // Stands outside the try, so a second failure goes straight to the caller and there is no
    // third request.
    return ask('retry', true);
  }
}
