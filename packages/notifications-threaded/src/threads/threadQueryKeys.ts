/**
 * Builds cache keys from general to specific, such as ['notification-threads', 'list', 'consumer',
 * false], so invalidating `lists()` reaches every list but no detail.
 */
const all = ['notification-threads'] as const;
const lists = () => [...all, 'list'] as const;
const details = () => [...all, 'detail'] as const;
const detail = (threadId: string) => [...details(), threadId] as const;

export const threadQueryKeys = {
  all,
  lists,
  list: (product: string, useMockData: boolean) => [...lists(), product, useMockData] as const,
  details,
  detail,
  threadNotifications: (threadId: string, params: object) =>
    [...detail(threadId), 'notifications', params] as const,
};
