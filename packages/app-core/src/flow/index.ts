export * from './bottled';
export * from './bridges';
export * from './components';
export * from './droplet';
export { type Flow, flow$, isObservable } from './graph';
export * from './hooks';
export type { MemberName, MemberValue } from './members';
export * from './query';
export * from './source';
