import type { Effect, EffectList, ModuleConfiguration } from '@frontend/app-core';
import type { ComponentType, ReactNode } from 'react';
import type { Destination } from '../deeplinks';
import type { DeclaredParams, KeysOf, ValuesAt } from '../navigation';

import type { RouteTable } from './routeKinds';
import type { Parts, Slot } from './slots';

type ScreenOf<Route> = ComponentType<{ route: { params: DeclaredParams<Route> } }>;

/** A name that means another screen in each navigator gives its components by navigator. */
type Screens<Routes> = {
  [Name in KeysOf<Routes[keyof Routes]>]:
    | ScreenOf<ValuesAt<Routes[keyof Routes], Name>>
    | {
        [Navigator in keyof Routes as Name extends keyof Routes[Navigator]
          ? Navigator
          : never]: ScreenOf<ValuesAt<Routes[Navigator], Name>>;
      };
};

/** What a feature's `screens.ts` exports. */
export interface ScreensModule<Components> {
  screens: Components;
  /** They run from the moment that the screens are loaded. */
  effects?: readonly Effect[];
}

/** All that it names is part of the app's start, except for the two imports. */
export interface Feature<Routes = RouteTable, Components = Record<string, unknown>> {
  routes?: Routes;
  screens?: () => Promise<ScreensModule<Components>>;
  /** Places on its screens that features above it fill. */
  slots?: Record<string, Slot>;
  /** What it shows on the screens of features below it, by the slot's name. */
  parts?: Parts;
  /** False for screens too heavy or too rare to be fetched while the app is idle. */
  preload?: boolean;
  /** Prompts and hosts: mounted beside the navigators, once the first screen works. */
  startup?: () => Promise<{ Startup: ComponentType }>;
  /** Of prompts that fall due in the same moment, that of the lowest rank opens. */
  promptRank?: number;
  /** Where its `vorlan://` links lead, by their first word. */
  links?: Record<string, Destination>;
  flags?: ModuleConfiguration['featureFlags'];
  reducers?: ModuleConfiguration['reducers'];
  /** Those that must run from the start, by the name of their group. */
  effects?: Record<string, EffectList>;
  /** Around the whole app, with its sheets and toasts. */
  providers?: ComponentType<{ children: ReactNode }>[];
  /** For the modules of its packages, by the module's name. */
  moduleSettings?: Record<string, unknown>;
}

type WithScreens = Record<'routes' | 'screens', unknown> | { routes?: undefined };

/** Checks that each of the routes has a screen that takes its parameters. */
export const defineFeature = <Routes extends RouteTable>(
  feature: Feature<Routes, NoInfer<Screens<Routes>>> & WithScreens,
): Feature => feature;
