import { type World, worldState } from '../../core/world';
import { isRealSize } from '../../seeds/realSize';

const MOST_KEPT = isRealSize ? 500 : 200;

export interface Message {
  /** The push category, such as "price-alerts". It is also the thread. */
  scope: string;
  title: string;
  body: string;
  /** Tells the app what a press opens. */
  data: Record<string, string>;
}

export interface StoredNotification extends Message {
  id: string;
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
  message: Message,
  { createdAt = world.now(), isRead = false } = {},
): void {
  const state = notificationsState(world);
  state.count += 1;
  const added = { ...message, id: `notification-${state.count}`, createdAt, isRead };
  const all = [added, ...notificationsOf(world, email)];
  all.sort((one, other) => other.createdAt - one.createdAt);
  state.byEmail.set(email, all.slice(0, MOST_KEPT));
}

/** Of one thread, or of all. */
export function removeNotifications(world: World, email: string, scope?: string): void {
  const kept = notificationsOf(world, email).filter(
    (one) => scope !== undefined && one.scope !== scope,
  );
  notificationsState(world).byEmail.set(email, kept);
}
