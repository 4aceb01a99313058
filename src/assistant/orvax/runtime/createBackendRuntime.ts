/*
 * Puts together the chat runtime with its transport to the backend, its command client, the
 * session store and the executor for device actions. Each call makes a new transport, agent and
 * store, while the command client is shared. The delivery flag is read once per call, so a later
 * change to it doesn't reach a runtime that already exists.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { Platform } from 'react-native';
import type { OrvaxActionExecutor } from '../tools/actionExecutor';
import { buildCapabilityManifest } from '../tools/capabilities';
import { OrvaxAgentTransport } from '../transport';
import { resolveOrvaxBaseUrl } from '../transport/baseUrl';
import { httpCommandClient } from '../transport/httpCommandClient';
import { OrvaxAgent } from '../transport/OrvaxAgent';
import { createOrvaxChatRuntime } from './OrvaxChatRuntimeImpl';
import { createCustomerKeyValueStore } from './sessionStorage';
import { createOrvaxSessionStore } from './sessionStore';

/** The conversation of the customer who is signed in, with the agent on the backend. */
export const createBackendRuntime = (actionExecutor: OrvaxActionExecutor) =>
  createOrvaxChatRuntime({
    transport: new OrvaxAgentTransport(new OrvaxAgent({ baseUrl: resolveOrvaxBaseUrl() })),
    commandClient: httpCommandClient,
    sessionStore: createOrvaxSessionStore(createCustomerKeyValueStore()),
    actionExecutor,
    // A function and not a value, so the supported tools are listed again whenever the runtime
    // asks for the manifest.
    getCapabilityManifest: () =>
      buildCapabilityManifest({
        supportedActionTools: actionExecutor.listSupportedTools(),
        platform: Platform.OS,
      }),
    featureFlags: { persistedDeliveryQueue: getBooleanFlag('persistedDeliveryQueue') },
  });
