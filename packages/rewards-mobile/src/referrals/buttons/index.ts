export * from './CopyCodeManually';
export * from './ReferralsButtons';
export * from './ReferralsButtonsDisclaimer';
export * from './ReferrerAccountDetailsBanner';
export * from './ReferrerCode';
