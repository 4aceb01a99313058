/*
 * Carries through one React context what the host lends, together with the machine's handle, the
 * routing driver and the functions that start and stop a flow. The hooks below all read it through
 * `useOneFundingInternal`, so they share its need for a provider.
 */
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type RefObject } from 'react';
import type { EntrypointDescriptor } from '../../core/types';
import type { OneFundingDeps } from './host';
import type { InlineSecondaryScreen } from './inlineSecondaryScreen';
import type { DeferredMachineActor } from './machine';
import type { RoutingDriver } from './routes';

export interface StartOneFundingOptions {
  /** Without it, a start does nothing while a flow is open. */
  shouldClosePreviouslyOpened?: boolean;
}

export interface OneFundingInternal extends OneFundingDeps {
  machineActorRef: DeferredMachineActor;
  routingDriver: RoutingDriver;
  inlineSecondaryScreen: InlineSecondaryScreen;
  resolveDepsAndStartOneFunding(
    descriptor: EntrypointDescriptor,
    options?: StartOneFundingOptions,
  ): Promise<void>;
  stopOneFunding(): void;
  isOneFundingOpen(): boolean;
  resolveOneFundingDeps(): Promise<void>;
  /**
   * Holds the promise rather than its outcome, so that a reader can await a resolution that is
   * still under way.
   */
  oneFundingExternalDepsResolutionRef: RefObject<Promise<OneFundingDeps> | undefined>;
}

export const OneFundingInternalContext = createContext<OneFundingInternal | null>(null);

export const useOneFundingInternal = () =>
  useRequiredContext(OneFundingInternalContext, 'Funding screens need a FundingProvider above');

/**
 * Picks one field, yet a new context value still renders the caller again.
 */
export const useOneFundingDepComponents = () => useOneFundingInternal().components;

export const useOneFundingDepHooks = () => useOneFundingInternal().hooks;
