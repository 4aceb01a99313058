export * from './defineFeature';
export * from './registry';
export * from './routeKinds';
