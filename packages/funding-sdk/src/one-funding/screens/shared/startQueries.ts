import type { FundingSDKPrivateStore } from '../../../core/types';

type Queries = FundingSDKPrivateStore['sdkQueries'];

/** No flow can begin without them. Whatever else has failed is told by the screen that needs it. */
const NEEDED_TO_START = ['fundingAssets', 'limits', 'methods', 'assetInfoMap', 'readSettings'];

export function judgeStart({ isError, isFetching, isLoading }: Queries) {
  const failed = NEEDED_TO_START.filter((name) => isError[name]);
  if (failed.some((name) => !isFetching[name])) return 'failed';
  return isLoading.ANY || failed.length > 0 ? 'loading' : 'loaded';
}

/** Also while what has failed is being asked for again, and has no error at the moment. */
export const isStartLackingAnswer = (queries: Queries): boolean =>
  judgeStart(queries) !== 'loaded' &&
  NEEDED_TO_START.some((name) => Boolean(queries.errorUpdatedAt[name]));
