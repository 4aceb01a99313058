export * from './entryPoints';
export * from './useDefaultLeverageExperiment';
export * from './useOrderEntryPrerequisiteBinder';
