import { getLogger } from '@frontend/logger';

export type Properties = Record<string, unknown>;

/** What the tracking plan asks of an analytics service. */
export interface AnalyticsClient {
  track(name: string, properties: Properties): Promise<void>;
  screen(name: string, properties: Properties): Promise<void>;
  page(category: string, name: string, properties: Properties): Promise<void>;
  identify(userId: string, traits: Properties): Promise<void>;
}

export interface LocalEvent {
  name: string;
  properties: Properties;
}

const MAX_EVENTS = 200;
const events: LocalEvent[] = [];

export const logger = getLogger('defaultAnalyticsClient');

async function keep(name: string, properties: Properties): Promise<void> {
  events.push({ name, properties });
  if (events.length > MAX_EVENTS) events.shift();
  logger.info(
    `Would send the event "${name}" with the properties: ${JSON.stringify(properties)}, but no analytics client was configured.`,
  );
}

/** The newest events that stayed on the device. */
export const getLocalEvents = (): readonly LocalEvent[] => events;

export function clearLocalEvents(): void {
  events.length = 0;
}

/** Stands in for the service while none is configured. */
export const initialAnalyticsClient: AnalyticsClient = {
  track: keep,
  screen: keep,
  page: (_category, _name, properties) => keep('Page Viewed', properties),
  identify: (_userId, traits) => keep('Identify', traits),
};
