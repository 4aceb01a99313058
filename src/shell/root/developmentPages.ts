import { type ComponentType, lazy } from 'react';

/**
 * Pages for those who build the app, by address. The setting is inlined into the bundle, so a
 * release build drops them with all that they import.
 */
const pages: Record<string, ComponentType> =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? {
        '/catalogue': lazy(() => import('../catalogue')),
        '/bench': lazy(() => import('../../../bench/page')),
      }
    : {};

export const developmentPage = pages[globalThis.location?.pathname ?? ''];
