import { worldState } from './world';

/** What the status page says of the app, and the sockets of the trading system. */
export const systemStatus = worldState(() => ({ app: 'operational', system: 'online' }));

export type SystemStatus = ReturnType<typeof systemStatus>;
