import { deferComponent } from '@frontend/app-core';
import type { ComponentType } from 'react';

/**
 * Pages for those who build the app, by address. The setting is inlined into the bundle, so a
 * release build drops them with all that they import.
 */
const pages: Record<string, ComponentType> =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? {
        '/catalogue': deferComponent(
          () => import('../catalogue'),
          (module) => module.default,
        ),
        '/bench': deferComponent(
          () => import('../../../bench/page'),
          (module) => module.default,
        ),
      }
    : {};

export const developmentPage = pages[globalThis.location?.pathname ?? ''];
