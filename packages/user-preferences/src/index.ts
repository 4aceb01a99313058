export * from './userPreferences';
