export * from './legacyMeasures';
export * from './revampedMeasures';
export * from './TabBarPlaceHolder';
