export { defineFeature } from './defineFeature';
export {
  getFeatures,
  getParts,
  getRoutes,
  loadedEffects$,
  mergeFeatures,
  type RegisteredRoute,
  registerFeatures,
} from './registry';
export { modal, type Route, screen, sheet, sheets, stack, tab } from './routeKinds';
export { type SlotName, type SlotProps, slot } from './slots';
