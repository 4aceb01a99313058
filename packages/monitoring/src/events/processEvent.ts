import { rateLimitService } from '../settings/rateLimitService';
import type { ErrorEvent, EventHint } from '../types';
import {
  processAnonymousExceptionFrames,
  processErrorLocalHostExclusion,
  processEventSampleRate,
  processExtensionFrames,
  processIdentityJwtRequest,
  processNonAppExceptionFrames,
  processRateLimit,
  processZwebRequestError,
} from './eventSteps';

/** The order matters: events that are dropped anyway must not use up the rate limit. */
export function processEvent(event: ErrorEvent, hint: EventHint): ErrorEvent | null {
  let kept = processEventSampleRate(event);
  kept = processErrorLocalHostExclusion(kept);
  kept = processAnonymousExceptionFrames(kept);
  kept = processNonAppExceptionFrames(kept);
  kept = processExtensionFrames(kept);
  kept = processRateLimit({ event: kept, rateLimitService });
  kept = processIdentityJwtRequest(kept, hint);
  return processZwebRequestError(kept, hint);
}
