/*
 * Decides whether an event is sent and what it may still contain. Each step gives back the event,
 * often changed in place, or null to drop it. Settings are read anew on each run, so a change
 * applies from the next event on, except that a sampling decision kept in the shared state
 * outlasts it.
 */
import { getDeviceCheckTokens } from '@frontend/monorepo-api-legacy';
import { redactSecrets } from '../redactSecrets';
import { getZwebRequestErrorLog } from '../requestErrors/getZwebRequestErrorLog';
import { getConfig } from '../settings/monitoringConfig';
import { getState } from '../settings/processingState';
import type { RateLimitService } from '../settings/rateLimitService';
import { type ErrorEvent, type EventHint, step } from '../types';
import { hasAnonymousFrames, hasExtensionFrames, hasNoAppFrames } from './frames';
import { isEventAllowed } from './isEventAllowed';

export const MARK_TO_BE_FILTERED_ANONYMOUS_MESSAGE = 'To be filtered: anonymous frames';
export const MARK_TO_BE_FILTERED_NON_APP_MESSAGE = 'To be filtered: no frame of the app';
export const MARK_TO_BE_FILTERED_EXTENSION_MESSAGE = 'To be filtered: frames of an extension';

export const processEventSampleRate = step<ErrorEvent>((event) => {
  const state = getState();
  const { sampleRate, enableSessionSampleRate } = getConfig();
  // A kept decision comes before the settings, even before a rate of 1 that was set since.
  if (state.isEventProcessingAllowed !== undefined) {
    return state.isEventProcessingAllowed ? event : null;
  }
  // Returns before anything is drawn or kept, so a lower rate set later still gets its own draw.
  if (sampleRate === 1) return event;
  const isAllowed = isEventAllowed(sampleRate);
  // With session sampling this one draw settles the later events too, until the state is reset.
  // Without it each event is drawn for separately.
  if (enableSessionSampleRate) state.isEventProcessingAllowed = isAllowed;
  return isAllowed ? event : null;
});

function getHostnameFromUrl(url: string | undefined): string {
  try {
    return url ? new URL(url).hostname : '';
  } catch {
    // An address that can't be parsed gives an empty host, which counts as not local.
    return '';
  }
}

export const processErrorLocalHostExclusion = step<ErrorEvent>((event) => {
  const { disableOnLocalHost, localHostPrefix } = getConfig();
  if (!disableOnLocalHost) return event;
  // Every string starts with an empty prefix, so without the check an unset one would make each
  // host local. With `dev.` the host `dev.vorlan.test` is local.
  const isLocal = (host = '') =>
    host.startsWith('localhost') || (localHostPrefix !== '' && host.startsWith(localHostPrefix));
  const { headers, url } = event.request ?? {};
  return isLocal(headers?.host) || isLocal(getHostnameFromUrl(url)) ? null : event;
});

function appendMessageToEvent(event: ErrorEvent, text: string): void {
  event.message = event.message ? `${event.message} | ${text}` : text;
}

/**
 * A second mark is added to the message after ` | `, but replaces the first in the tag.
 */
function mark(event: ErrorEvent, text: string): void {
  appendMessageToEvent(event, text);
  event.tags = { ...event.tags, markedForExclusion: text };
}

/**
 * Marking and excluding are set separately. With marking alone the event goes on with its mark;
 * once excluding is set it is dropped, marked or not.
 */
export const processAnonymousExceptionFrames = step<ErrorEvent>((event) => {
  const { markForExclusionAnonymousEvents, excludeAnonymousEvents } = getConfig();
  if (!markForExclusionAnonymousEvents && !excludeAnonymousEvents) return event;
  if (!hasAnonymousFrames(event)) return event;
  if (markForExclusionAnonymousEvents) mark(event, MARK_TO_BE_FILTERED_ANONYMOUS_MESSAGE);
  return excludeAnonymousEvents ? null : event;
});

export const processNonAppExceptionFrames = step<ErrorEvent>((event) => {
  const { markForExclusionNonAppEvents, excludeNonAppEvents } = getConfig();
  if (!markForExclusionNonAppEvents && !excludeNonAppEvents) return event;
  if (!hasNoAppFrames(event)) return event;
  if (markForExclusionNonAppEvents) mark(event, MARK_TO_BE_FILTERED_NON_APP_MESSAGE);
  return excludeNonAppEvents ? null : event;
});

/** Unlike the two steps above, this one never drops what it has marked. */
export const processExtensionFrames = step<ErrorEvent>((event) => {
  const { markForExclusionAnyExtensionEvents, excludeAnyExtensionFrame } = getConfig();
  if (!markForExclusionAnyExtensionEvents && !excludeAnyExtensionFrame) return event;
  if (!hasExtensionFrames(event)) return event;
  // Excluding takes effect only while marking is off; with both set, the event goes on with its
  // mark.
  if (!markForExclusionAnyExtensionEvents) return null;
  mark(event, MARK_TO_BE_FILTERED_EXTENSION_MESSAGE);
  return event;
});

/**
 * The limiter is asked only when there is an event, so one that was dropped earlier uses up
 * nothing. For that, this has to run after the steps that drop.
 */
export const processRateLimit = ({
  event,
  rateLimitService,
}: {
  event: ErrorEvent | null | undefined;
  rateLimitService: RateLimitService;
}): ErrorEvent | null => (event && rateLimitService.allowsEvent() ? event : null);

/**
 * Exceptions are not listed, because their values are handled one by one in
 * `processIdentityJwtRequest`.
 */
const FIELDS_WITH_TEXT = [
  'message',
  'request',
  'tags',
  'extra',
  'user',
  'contexts',
  'breadcrumbs',
] as const;

/**
 * A request for an identity token carries secrets in its address, headers and answer. Whatever
 * an event holds of them, or of any other secret, is cut out here.
 */
export const processIdentityJwtRequest = (
  event: ErrorEvent | null | undefined,
  hint?: EventHint,
): ErrorEvent | null =>
  step<ErrorEvent>((kept) => {
    // The tokens are looked up in the original error, since the event may hold them in any text,
    // under any name.
    const secrets = getDeviceCheckTokens(hint?.originalException);
    // Fields that are undefined are left out, so that writing the result back adds no keys to the
    // event.
    const texts = Object.fromEntries(
      FIELDS_WITH_TEXT.flatMap((name) => (kept[name] === undefined ? [] : [[name, kept[name]]])),
    );
    Object.assign(kept, redactSecrets(texts, secrets));
    for (const exception of kept.exception?.values ?? []) {
      exception.value = redactSecrets(exception.value, secrets);
    }
    return kept;
  })(event);

/**
 * Gives an uncaught request error the message, tags and extra that `getZwebRequestErrorLog` makes
 * of it. Only the first exception is rewritten. Without one, or without a log for the error, the
 * event passes unchanged.
 */
export function processZwebRequestError(
  event: ErrorEvent | null | undefined,
  hint: EventHint | undefined,
): ErrorEvent | null {
  if (!event) return null;
  if (!getConfig().transformUncaughtFetchExceptions) return event;
  try {
    const log = getZwebRequestErrorLog(hint?.originalException);
    const exception = event.exception?.values?.[0];
    if (!log || !exception) return event;
    // The exception's value has to be copied into a tag before it is overwritten below. On equal
    // names the log's tags win over the event's, and the two set here win over both.
    event.tags = {
      ...event.tags,
      ...log.options.tags,
      apiUncaughtException: true,
      apiOriginalException: exception.value,
    };
    event.extra = { ...event.extra, ...log.options.extra };
    exception.value = log.message;
    event.message = log.message;
  } catch {
    // A malformed error is reported as it came.
  }
  return event;
}
