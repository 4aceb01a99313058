import { noop, type Query, QueryClient } from '@tanstack/react-query';
import { tellOtherWindows } from './platform';

/**
 * Whatever is changed invalidates what shows it. A load that is under way by then may bring an older
 * answer. The library begins it anew, but for the very first, after which this client asks again.
 */
export class RereadingQueryClient extends QueryClient {
  override async invalidateQueries(
    ...[filters, options]: Parameters<QueryClient['invalidateQueries']>
  ): Promise<void> {
    tellOtherWindows();
    const askAgain = async ({ queryKey, promise }: Query) => {
      const again = { queryKey, exact: true, refetchType: filters?.refetchType };
      // Of several changes during one load, all but the first find it asked for again.
      await promise
        ?.then(() => super.invalidateQueries(again, { cancelRefetch: false }))
        .catch(noop);
    };
    const overtaken = this.getQueryCache()
      .findAll({ ...filters, type: 'active', fetchStatus: 'fetching' })
      .filter(({ state }) => state.data === undefined);
    await Promise.all([super.invalidateQueries(filters, options), ...overtaken.map(askAgain)]);
  }
}
