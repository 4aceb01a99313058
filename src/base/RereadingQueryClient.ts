import { type InvalidateQueryFilters, type Query, QueryClient } from '@tanstack/react-query';

/**
 * Whatever is changed invalidates what shows it. A load that is under way by then may bring an older
 * answer, and the library lets it pass as the newest if nothing was loaded before, or if no screen
 * shows it at the moment. So this client asks again after such a load.
 */
export class RereadingQueryClient extends QueryClient {
  readonly #rereads = new WeakMap<Promise<unknown>, Promise<void>>();

  override async invalidateQueries(
    ...[filters, options]: Parameters<QueryClient['invalidateQueries']>
  ): Promise<void> {
    const { refetchType }: InvalidateQueryFilters = filters ?? {};
    const reread = async ({ queryKey }: Query, load: Promise<unknown>) => {
      const hasArrived = await load.then(
        () => true,
        () => false,
      );
      if (hasArrived)
        await super.invalidateQueries({ queryKey, exact: true, refetchType }, options);
    };
    const rereads = this.getQueryCache()
      .findAll(filters)
      .filter(({ state }) => state.fetchStatus === 'fetching')
      .filter((query) => !query.isActive() || query.state.data === undefined)
      .map((query) => {
        const load = query.promise ?? Promise.resolve();
        const again = this.#rereads.get(load) ?? reread(query, load);
        this.#rereads.set(load, again);
        return query.isActive() ? again : undefined;
      });
    await Promise.all([super.invalidateQueries(filters, options), ...rereads]);
  }
}
