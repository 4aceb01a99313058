export { Pill, type PillProps } from './Pill';
export { type PillSize, usePillStyle } from './usePillStyle';
