import {
  type Chunk,
  createChunk,
  type Effect,
  type EffectList,
  moduleManager,
} from '@frontend/app-core';
import { ReplaySubject } from 'rxjs';
import type { Feature, ScreensModule } from './defineFeature';
import type { Route } from './routeKinds';
import type { Part, SlotName } from './slots';

type ScreensChunk = Chunk<ScreensModule<Record<string, unknown>>>;

export interface RegisteredFeature extends Feature {
  name: string;
  chunk?: ScreensChunk;
}

export interface RegisteredRoute extends Route {
  name: string;
  navigator: string;
  chunk: ScreensChunk;
}

/** Each action reaches these groups in this order, and then the others. */
const EFFECT_GROUPS = [
  'appEffects',
  'appLoadingEffects',
  'assetsEffects',
  'creditCardEffects',
  'onboardingEffects',
  'preferencesEffects',
  'ptlEffects',
  'rewardsEffects',
  'securityEffects',
  'trackingEffects',
  'websocketEffects',
  'futuresEffects',
  'zendeskMessagingEffects',
];

/** Links and pushes arrive at any moment, and nobody could tell these groups of them later. */
const LISTENING_GROUPS = ['linkEffects', 'pushEffects'];

// Handed in rather than imported, so that the features' own code can ask for them.
let features: RegisteredFeature[] = [];

/** The effects that came with screens, for the store to run. */
export const loadedEffects$ = new ReplaySubject<readonly Effect[]>();

export const getFeatures = (): readonly RegisteredFeature[] => features;

export const getRoutes = (navigator: string): RegisteredRoute[] =>
  features
    .flatMap(({ routes, chunk }) =>
      Object.entries(routes?.[navigator] ?? {}).flatMap(([name, route]) =>
        chunk ? { ...route, name, navigator, chunk } : [],
      ),
    )
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0));

/** What features have brought for a slot. */
export const getParts = (slot: SlotName) =>
  features
    .flatMap(({ name, parts }) => {
      const part = parts?.[slot] as Part<object> | undefined;
      return part ? { ...part, feature: name } : [];
    })
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0));

export function getConsumerEffects(): EffectList {
  const placeOf = (group: string) =>
    EFFECT_GROUPS.includes(group) ? EFFECT_GROUPS.indexOf(group) : EFFECT_GROUPS.length;
  return features
    .flatMap(({ effects = {} }) => Object.entries(effects))
    .sort(([one], [other]) => placeOf(one) - placeOf(other))
    .flatMap(([, group]) => group);
}

const getListeningEffects = (): EffectList =>
  features.flatMap(({ effects }) => LISTENING_GROUPS.flatMap((group) => effects?.[group] ?? []));

/** What all features give for a field that is a table, as one. */
export const mergeFeatures = <Key extends 'flags' | 'links' | 'moduleSettings' | 'reducers'>(
  key: Key,
): NonNullable<Feature[Key]> => Object.assign({}, ...features.map((feature) => feature[key]));

/** The screens, and side by side with them what other features show there. */
function loadScreens(screens: NonNullable<Feature['screens']>, slots: Feature['slots'] = {}) {
  for (const { component } of Object.keys(slots).flatMap((name) => getParts(name as SlotName))) {
    void component.chunk.load();
  }
  return screens();
}

/** Once, before the store is made. */
export function registerFeatures(list: Record<string, { feature: Feature }>): void {
  features = Object.entries(list).map(([name, { feature }]) => {
    const { screens, slots } = feature;
    const chunk =
      screens &&
      createChunk(
        () => loadScreens(screens, slots),
        ({ effects }) => effects && loadedEffects$.next(effects),
      );
    return { ...feature, name, chunk };
  });
  moduleManager.defineModule('consumer', () => ({
    reducers: mergeFeatures('reducers'),
    effects: getConsumerEffects(),
    firstEffects: getListeningEffects(),
    featureFlags: mergeFeatures('flags'),
  }));
}
