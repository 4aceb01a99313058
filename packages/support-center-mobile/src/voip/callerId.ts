import { observable } from '@legendapp/state';
import { getRandomValues } from 'expo-crypto';
import { IS_UAT_ENV } from '../environment';

interface CallerIdState {
  accountId?: string;
  /** The customer reads it out, and the agent finds the call's ticket by it. */
  callerIdCode?: string;
  callerIdCodeCreatedAt?: number;
}

export const callerIdState$ = observable<CallerIdState>({});

export const VOIP_CALL_REQUEST_TAG = 'voip_call_request';
/** Of the ticket's field that holds the code. */
export const VOIP_CALL_REQUEST_CODE_FIELD_ID = IS_UAT_ENV ? 43744866062100 : 43744993101972;

/** Six digits, as "012-345". */
export function generateCallCode(): string {
  const [random = 0] = getRandomValues(new Uint32Array(1));
  const digits = String(random % 1_000_000).padStart(6, '0');
  return `${digits.slice(0, 3)}-${digits.slice(3)}`;
}
