import { type AnalyticsClient, initialAnalyticsClient, logger } from './analyticsClient';

/** What a connected service can do besides taking events. */
export interface AnalyticsService extends AnalyticsClient {
  setAdvertisingId(advertisingId: string): Promise<void>;
  /** Forgets the customer, so that the next one's events are not counted as theirs. */
  reset(): Promise<void>;
}

const localService: AnalyticsService = {
  ...initialAnalyticsClient,
  setAdvertisingId: async () => {},
  reset: async () => {},
};

let connection: Promise<AnalyticsService> | undefined;

/** Events that come while the service loads wait for it; without it they stay on the device. */
export function connectAnalytics(connecting: Promise<AnalyticsService>): void {
  connection = connecting.catch((error) => {
    logger.error('The analytics service did not load', { error });
    return localService;
  });
}

const withService = async (run: (service: AnalyticsService) => Promise<void>): Promise<void> =>
  run(connection ? await connection : localService);

export const analytics: AnalyticsService = {
  track: (...event) => withService((service) => service.track(...event)),
  screen: (...event) => withService((service) => service.screen(...event)),
  page: (...event) => withService((service) => service.page(...event)),
  identify: (...user) => withService((service) => service.identify(...user)),
  setAdvertisingId: (id) => withService((service) => service.setAdvertisingId(id)),
  reset: () => withService((service) => service.reset()),
};

export const segmentService = {
  /** Resolves once the service has finished starting, or has failed to. */
  awaitInit: async (): Promise<void> => {
    await connection;
  },
};
