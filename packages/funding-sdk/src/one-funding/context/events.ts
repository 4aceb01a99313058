import type { StateValue } from 'xstate';
import type {
  EntrypointDescriptor,
  FundingAddressModel,
  FundingSDKListItem,
  FundingSDKStatePatch,
} from '../../core/types';
import type { RouteParams } from './routes';

export const MACHINE_SPECIAL_EVENT = {
  SKIP_MACHINE_TO_STATE_OF_SCREEN: '_SKIP_MACHINE_TO_STATE_OF_SCREEN_',
} as const;

/** Events that carry nothing of their own. "AUTO_" marks those sent on the customer's behalf. */
type PlainEventType =
  // Anywhere
  | 'BACK'
  | 'CLOSE'
  | 'ERROR'
  | 'NEXT'
  | 'CONFIRM'
  | 'SUCCESS'
  | '_SETTLE_'
  // Choosing
  | 'LIST_ASSETS'
  | 'LIST_METHODS'
  | 'LIST_NETWORKS'
  | 'SELECT_ASSET'
  // Deposits
  | 'SHOW_DEPOSIT_LIMITS_INFO'
  | 'SHOW_DEPOSIT_LIMITS_INFO_NEW'
  | 'SHOW_FULL_ADDRESS'
  | 'SHOW_QR_CODE'
  | 'METHOD_UNAVAILABLE'
  // Withdrawals
  | 'SHOW_AVAILABLE_BALANCE'
  // Addresses
  | 'LIST_ADDRESSES'
  | 'AUTO_LIST_ADDRESSES'
  | 'ADD_ADDRESS'
  | 'AUTO_ADD_ADDRESS'
  | 'EDIT_ADDRESS'
  | 'DELETE_ADDRESS'
  | 'GAIN_TRUST'
  | 'SUBMIT_ADDRESS'
  | 'CONFIRM_EMAIL'
  | 'PENDING_APPROVAL'
  | 'CONFIRM_APPROVAL_REQUEST_EMAIL'
  // The travel rule
  | 'TRAVEL_RULE_VERIFICATION_REQUIRED'
  | 'VERIFY_BY_SELF_ATTESTATION'
  | 'VERIFY_BY_SATOSHI_TEST'
  | 'VERIFY_BY_SIGNATURE'
  | 'SHOW_INSTRUCTIONS'
  | 'SHOW_REGULATIONS'
  | 'EXPIRED'
  // Linked banks
  | 'LIST_PAYMENT_SCHEMES'
  | 'REAUTHORIZE_ACCOUNT'
  | 'NAME_MISMATCH'
  | 'AUTO_NAME_MISMATCH';

/** A saved address may come as its record, of which the machine keeps the `uid`. */
export type EventPatch = Omit<FundingSDKStatePatch, 'address'> & {
  address?: string | FundingAddressModel;
};

/** Any event may change the selections with `data`, and hand `routeParams` to the next screen. */
export type OneFundingMachineEvent = { data?: EventPatch; routeParams?: RouteParams } & (
  | { type: PlainEventType }
  | { type: 'START' | 'STARTED'; entrypointDescriptor: EntrypointDescriptor }
  | { type: 'SELECT_SDK_LIST_ITEM'; sdkListItem: FundingSDKListItem }
  | {
      type: 'SELECT_ADDRESS_BY_MODEL' | 'AUTO_SELECT_ADDRESS_BY_MODEL';
      addressModel: FundingAddressModel;
    }
  | { type: '_PROXY_EVENT_'; srcEvent: { type: string } }
  | { type: typeof MACHINE_SPECIAL_EVENT.SKIP_MACHINE_TO_STATE_OF_SCREEN; targetState: StateValue }
);

export const isAutoEvent = ({ type }: { type: string }) => type.startsWith('AUTO_');
