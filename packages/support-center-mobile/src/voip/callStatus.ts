/*
 * Sorts call statuses into ended, under way and neither, and turns a status into the text and tone
 * of the call screen. The timing, the voice line's clean-up and the local voice manager share
 * these checks, so a change here also moves when a call is timed, hung up or forgotten.
 */
import type { Tone } from '@frontend/design-system-core';
import type { Translate } from '@frontend/monorepo-intl-legacy';
import type { CallStatus } from './types';

type EndOfCall = 'disconnected' | 'disconnectedConnectionError' | 'failed';

const ENDS: readonly (CallStatus | undefined)[] = [
  'disconnected',
  'disconnectedConnectionError',
  'failed',
];

export const isEndOfCall = (status: CallStatus | undefined): status is EndOfCall =>
  ENDS.includes(status);

/**
 * Works by exclusion: a new status counts as under way unless it is added to ENDS.
 */
export const isCallUnderWay = (status: CallStatus | undefined): boolean =>
  status !== undefined && status !== 'ready' && !isEndOfCall(status);

type StatusText =
  `INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.${'CONNECTED' | 'CONNECTING' | 'DISCONNECTED' | 'FAILED' | 'RECONNECTING'}`;

interface Display {
  text: StatusText;
  tone: Tone;
  /** The duration says more, once there is one. */
  isTimed?: boolean;
}

const connected: Display = {
  text: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CONNECTED',
  tone: 'positive',
  isTimed: true,
};
const disconnected: Display = {
  text: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DISCONNECTED',
  tone: 'negative',
};

/**
 * "ready" has no entry, so it reads as an empty neutral line, just like no status.
 */
const DISPLAYS: Partial<Record<CallStatus, Display>> = {
  connecting: { text: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CONNECTING', tone: 'warning' },
  connected,
  reconnecting: { text: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.RECONNECTING', tone: 'warning' },
  reconnected: connected,
  disconnected,
  disconnectedConnectionError: disconnected,
  failed: { text: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED', tone: 'negative' },
};

/** The line below the name of whom the customer calls. */
export function deriveDisplayStatus(
  status: CallStatus | undefined,
  formattedDuration: string | undefined,
  t: Translate<StatusText>,
): { displayStatus: string; tone: Tone } {
  const display = status && DISPLAYS[status];
  if (!display) return { displayStatus: '', tone: 'neutral' };
  const { text, tone, isTimed } = display;
  // "reconnected" with "00:07" gives "00:07"; "reconnecting" with the same duration still gives
  // its own text.
  return { displayStatus: (isTimed && formattedDuration) || t(text), tone };
}
