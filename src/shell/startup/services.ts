/*
 * Starts tracking, experiments and support messaging with their configured keys when imported, and
 * adds updated texts if a distribution is set. A development build also gets a local support desk
 * and a global object to reach the local services by.
 */
import { getLocalReports } from '@frontend/monitoring';
import { PhrasePlugin, translationEngine } from '@frontend/monorepo-intl-legacy';
import { getLocalEvents, startTracking } from '@frontend/monorepo-tracking-legacy';
import { getStatsigClient, startStatsig } from '@frontend/statsig';
import {
  receiveLocalSupportMessage,
  shownConversations$,
  startSupportMessaging,
} from '@frontend/support-center-mobile';
import { serviceKeys } from '../../base/config';
import { openRoute } from '../../base/navigation';
import { getAdvertisingId } from '../../base/platform';

startTracking({ writeKey: serviceKeys.segment, getAdvertisingId });
startStatsig({ sdkKey: serviceKeys.statsig });
/**
 * Only the exact text 1 counts; the word true would leave the local desk and the global object
 * out.
 */
const isDevelopmentBuild = process.env.EXPO_PUBLIC_CATALOGUE === '1';
startSupportMessaging({ channelKey: serviceKeys.zendesk, hasLocalDesk: isDevelopmentBuild });
// Each conversation id that is emitted opens that conversation's screen.
shownConversations$.subscribe((conversationId) =>
  openRoute('LocalSupportConversation', { conversationId }),
);

// Without a distribution the texts stay as they were released.
const distributionId = process.env.EXPO_PUBLIC_PHRASE_DISTRIBUTION_ID;
if (distributionId) {
  const secrets = {
    development: process.env.EXPO_PUBLIC_PHRASE_DEVELOPMENT_SECRET,
    production: process.env.EXPO_PUBLIC_PHRASE_PRODUCTION_SECRET,
  };
  translationEngine.use(new PhrasePlugin({ distributionId, secrets }));
}

/**
 * These are the functions themselves, so a caller gets the state at the time of the call.
 */
const localServices = {
  getLocalEvents,
  getLocalReports,
  getStatsigClient,
  receiveLocalSupportMessage,
};

declare global {
  /** For browser tests and the console of a development build. */
  var vorlanServices: typeof localServices;
}

if (isDevelopmentBuild) globalThis.vorlanServices = localServices;
