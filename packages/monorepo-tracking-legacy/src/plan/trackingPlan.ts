import { redactSecrets } from '@frontend/monitoring';
import { analytics } from '../analytics/analytics';
import { attributionProps } from '../attribution/attributionProps';
import { SEGMENTATION } from '../segmentation';
import type { EventName, EventProperties } from './events';
import { type EventNamesRemap, namesRemap } from './namesRemap';

/** What accompanies every event. */
export interface GeneralProps {
  appTheme?: string;
  authenticated: boolean;
  language?: string;
  deviceLanguage?: string;
  segmentation: { channel: number; device: number; product: number; feature: number };
}

export interface TrackingPlanConfig {
  generalProps: GeneralProps;
  remapEventNames?: EventNamesRemap;
}

interface EventOptions {
  /** The name under which the attribution service counts the event. */
  appsFlyerEventName?: string;
}

type EventArguments<Properties> = [Properties] extends [never]
  ? []
  : Partial<Properties> extends Properties
    ? [properties?: Properties, options?: EventOptions]
    : [properties: Properties, options?: EventOptions];

type EventMethods = {
  [Name in EventName]: (...args: EventArguments<EventProperties<Name>>) => Promise<void>;
};

export interface TrackingPlan extends EventMethods {
  updateConfig(config: Partial<TrackingPlanConfig>): void;
  screen(name: string, properties?: object): Promise<void>;
  identify(user: { userId: string; [trait: string]: unknown }): Promise<void>;
}

export const initialConfig: TrackingPlanConfig = {
  generalProps: {
    appTheme: undefined,
    authenticated: false,
    language: undefined,
    deviceLanguage: undefined,
    segmentation: {
      channel: SEGMENTATION.Channel.Undefined,
      device: SEGMENTATION.Device.Undefined,
      product: SEGMENTATION.Product.Undefined,
      feature: SEGMENTATION.Feature.Undefined,
    },
  },
};

let appProps: Partial<GeneralProps> = {};

/** Sets what the app knows of itself, for the plans of all packages. */
export function updateGeneralProps(props: Partial<GeneralProps>): void {
  appProps = { ...appProps, ...props };
}

/** Analytics never fail towards the screen that sends them. */
async function send(deliver: () => Promise<void>): Promise<void> {
  try {
    await deliver();
  } catch {}
}

/** What promises and `JSON.stringify` call on any object that has it. */
const PROBES = ['then', 'toJSON'];

/** Events exist only as types, so each one's method is made when it is first asked for. */
const withEventMethods = (
  plan: object,
  track: (name: EventName, properties?: object, options?: EventOptions) => Promise<void>,
) =>
  new Proxy(plan, {
    get(methods, name) {
      if (typeof name === 'string' && !(name in methods) && !PROBES.includes(name)) {
        Reflect.set(methods, name, track.bind(undefined, name as EventName));
      }
      return Reflect.get(methods, name);
    },
  }) as TrackingPlan;

export function createTrackingPlanClient(): TrackingPlan {
  let config: Partial<TrackingPlanConfig> = {};

  const generalProps = () => ({
    ...initialConfig.generalProps,
    ...appProps,
    ...config.generalProps,
  });

  const track = (name: EventName, properties?: object, options?: EventOptions) =>
    send(() =>
      analytics.track(
        config.remapEventNames?.[name] ?? name,
        redactSecrets({
          ...generalProps(),
          ...attributionProps[name]?.(),
          ...properties,
          ...options,
        }),
      ),
    );

  const plan: Omit<TrackingPlan, EventName> = {
    updateConfig: (given) => {
      config = { ...config, ...given };
    },
    screen: (name, properties) =>
      send(() => analytics.screen(name, redactSecrets({ ...generalProps(), ...properties }))),
    identify: ({ userId, ...traits }) =>
      send(() => analytics.identify(userId, redactSecrets(traits))),
  };
  return withEventMethods(plan, track);
}

/** The plan that a package sends its events through; each package makes its own as it loads. */
export function createPackageTrackingPlan(): TrackingPlan {
  const plan = createTrackingPlanClient();
  plan.updateConfig({ remapEventNames: namesRemap });
  return plan;
}
