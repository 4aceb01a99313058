export * from './ageRange';
export * from './types';
export * from './useUserAgeRestricted';
