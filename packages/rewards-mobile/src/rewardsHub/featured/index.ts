export * from './buildFeaturedHierarchyInput';
export * from './featuredIncentives';
export * from './getFeaturedSlots';
