import { getConfig } from './monitoringConfig';

/** Keeps one failure that repeats from filling the quota: so many events in a window, no more. */
export class RateLimitService {
  private windowStart: number | undefined;
  private count = 0;

  start(): void {
    this.windowStart = Date.now();
    this.count = 0;
  }

  stop(): void {
    this.windowStart = undefined;
  }

  restart(): void {
    this.stop();
    this.start();
  }

  /** Counts an event and tells whether it may pass; a stopped limiter lets everything pass. */
  allowsEvent(): boolean {
    if (this.windowStart === undefined) return true;
    const { maxEvents, windowMs } = getConfig().rateLimit;
    if (Date.now() - this.windowStart >= windowMs) this.start();
    this.count += 1;
    return this.count <= maxEvents;
  }
}

export const rateLimitService = new RateLimitService();
