export * from './InfoSheet';
export * from './infoSheets';
