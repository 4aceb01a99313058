export * from './PressShield';
export { holdPresses } from './pressHold';
export * from './useArrival';
