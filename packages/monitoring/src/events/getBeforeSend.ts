import { rateLimitService } from '../settings/rateLimitService';
import type { BeforeSend } from '../types';
import { processEvent } from './processEvent';

/** The filter of error events; the caller's own filter sees what is left. */
export function getBeforeSend({ beforeSend }: { beforeSend?: BeforeSend }): BeforeSend {
  rateLimitService.start();
  return (event, hint) => {
    const kept = processEvent(event, hint);
    return kept && beforeSend ? beforeSend(kept, hint) : kept;
  };
}
