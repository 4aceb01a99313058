export type * from './amountProps';
export type * from './cardProps';
export type * from './components';
export type * from './infoProps';
export type * from './inputProps';
export type * from './listProps';
export * from './paymentProviders';
export type * from './screenProps';
export * from './tfaPrompt';
