/*
 * Wires the chat runtime to its transport, command client, customer storage, actions, flags and
 * telemetry. The hook itself builds no runtime but returns a factory, which the screen passes down
 * to useOrvaxChat and from there to the controller.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useCallback } from 'react';
import { Platform } from 'react-native';
import { createOrvaxChatRuntime } from '../runtime/OrvaxChatRuntimeImpl';
import { createCustomerKeyValueStore } from '../runtime/sessionStorage';
import { createOrvaxSessionStore } from '../runtime/sessionStore';
import { buildCapabilityManifest } from '../tools/capabilities';
import { OrvaxAgentTransport } from '../transport';
import { resolveOrvaxBaseUrl } from '../transport/baseUrl';
import { httpCommandClient } from '../transport/httpCommandClient';
import { OrvaxAgent } from '../transport/OrvaxAgent';
import { createOrvaxTelemetry } from './telemetry';
import { useOrvaxActions } from './useOrvaxActions';

/** Makes the conversation with the real agent, which goes on where this customer left it. */
export function useCreateOrvaxRuntime() {
  const actionExecutor = useOrvaxActions();
  // The factory keeps its identity for as long as the action executor does, so a re-render alone
  // gives its user no new function.
  return useCallback(
    () =>
      createOrvaxChatRuntime({
        transport: new OrvaxAgentTransport(new OrvaxAgent({ baseUrl: resolveOrvaxBaseUrl() })),
        commandClient: httpCommandClient,
        sessionStore: createOrvaxSessionStore(createCustomerKeyValueStore()),
        actionExecutor,
        // A function, so the supported tools are listed at each call; the flag below is read once,
        // when the runtime is built.
        getCapabilityManifest: () =>
          buildCapabilityManifest({
            supportedActionTools: actionExecutor.listSupportedTools(),
            platform: Platform.OS,
          }),
        featureFlags: { persistedDeliveryQueue: getBooleanFlag('persistedDeliveryQueue') },
        telemetry: createOrvaxTelemetry(),
      }),
    [actionExecutor],
  );
}
