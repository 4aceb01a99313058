import type { FundingStatusEntry, InstantPayAccount } from '@frontend/zweb-internal-handlers';
import type { StateValue } from 'xstate';
import type {
  FundingSDKAddress,
  FundingSDKListItem,
  FundingSDKPublicState,
  PayPalAccount,
} from '../../core/types';
import type { HistoryStack } from './historyStack';
import type { ListenerRef } from './listenerRef';

/** What an event hands to the screen that it leads to. It may hold codes: never log it. */
export interface RouteParams {
  error?: unknown;
  /** For the success screen. Without an `amount`, it shows the one that was entered. */
  transactionId?: string;
  amount?: string;
  /** In place of the amount, where it was converted on its way. */
  credited?: FundingStatusEntry['credited'];
  /** Of the quote that the customer has reviewed. */
  acceptedQuoteId?: string;
  blikCode?: string;
  /** False once the money is known to have arrived. */
  isPending?: boolean;
  approvalRequestId?: string;
  /** The saved address that is to be changed or deleted. */
  sdkAddress?: FundingSDKAddress;
  /** The linked bank account that is to be removed. */
  linkedAccount?: FundingSDKListItem<'PlaidUSAccount'>;
  payPalAccount?: PayPalAccount;
  /** Stands for the card that is to be added. */
  vaultToken?: string;
  /** The saved card that is to be removed. */
  card?: InstantPayAccount;
  addressClassification?: 'private' | 'hosted';
  /** What has just been made. */
  transaction?: FundingStatusEntry;
  tfa?: { otp?: string; otpId?: string; stepUp?: string };
}

export interface RouteDescriptor {
  screenName: string;
  uid?: string;
  machineValue?: StateValue;
  routeParams?: RouteParams;
  /** The selections when the route was entered, and just before it was left. */
  store?: { entry?: FundingSDKPublicState; exit?: FundingSDKPublicState };
}

/** The host's navigator, as the driver steers it. */
export interface RoutingHost {
  /** Makes the navigator hold exactly these routes. */
  show(routes: readonly RouteDescriptor[]): void;
  close(): void;
}

export interface RoutingDriver {
  history: HistoryStack<RouteDescriptor>;
  mountedScreensRef: ListenerRef<string[]>;
  /** Hears which route the host shows once a move has settled; nothing when it shows none. */
  subscribeDeferred(listener: (route: RouteDescriptor | undefined) => void): () => void;
  /** Shows a screen over the others, without moving the machine. */
  goTo(screenName: string): void;
  goBackToLastMainLayerScreen(): void;
  close(): void;
  /** Makes these routes the history, and has the host show them. */
  show(routes: readonly RouteDescriptor[]): void;
  /** For the host: gives the function that takes it away again. */
  register(host: RoutingHost): () => void;
  /** For the host, after each of its moves. */
  report(route: RouteDescriptor | undefined): void;
}
