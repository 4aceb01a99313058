export { defineFeature } from './defineFeature';
export {
  getFeatures,
  getRoutes,
  loadedEffects$,
  mergeFeatures,
  type RegisteredRoute,
  registerFeatures,
} from './registry';
export { modal, type Route, screen, sheet, sheets, stack, tab } from './routeKinds';
