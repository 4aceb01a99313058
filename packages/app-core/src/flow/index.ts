export * from './bottled';
export * from './bridges';
export * from './components';
export * from './droplet';
export { type Flow, flow$, isObservable } from './graph';
export * from './hooks';
export * from './query';
export * from './source';
