export type { BillingAddress } from '../core/types/address';
export * from './authToken';
export * from './billingAddress';
export * from './cardList';
export * from './getValidationSchema';
export * from './readPaRes';
export * from './texts';
export * from './useBillingAddressForm';
export * from './useCardForm';
