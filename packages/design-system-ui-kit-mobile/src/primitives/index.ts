export * from './GradientView';
export * from './groups';
export * from './IconSlot';
export * from './seriesScale';
export * from './toggleId';
export * from './touchTarget';
export * from './useHorizontalDrag';
export * from './usePressProgress';
