import { type World, worldState } from '../../core/world';

const MOST_KEPT = 200;

export interface StoredNotification {
  id: string;
  /** The push category, such as "price-alerts". */
  scope: string;
  title: string;
  body: string;
  /** Tells the app what a press opens. */
  data: Record<string, string>;
  /** In milliseconds since the epoch. */
  createdAt: number;
  isRead: boolean;
}

const notificationsState = worldState(() => ({
  count: 0,
  byEmail: new Map<string, StoredNotification[]>(),
}));

/** The newest first. */
export const notificationsOf = (world: World, email: string): StoredNotification[] =>
  notificationsState(world).byEmail.get(email) ?? [];

export function addNotification(
  world: World,
  email: string,
  message: Pick<StoredNotification, 'scope' | 'title' | 'body' | 'data'>,
): void {
  const state = notificationsState(world);
  state.count += 1;
  const added = {
    ...message,
    id: `notification-${state.count}`,
    createdAt: world.now(),
    isRead: false,
  };
  state.byEmail.set(email, [added, ...notificationsOf(world, email)].slice(0, MOST_KEPT));
}
