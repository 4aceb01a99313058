export * from './GlassBorder';
export * from './HeroBackdrop';
export type { BigCardButtonProps } from './pieces';
export { pillStyles } from './pieces';
export * from './RewardsHubCardBig';
