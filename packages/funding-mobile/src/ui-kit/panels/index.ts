export * from '../pieces/RecurringDepositFakeDoor';
export * from '../pieces/SupportPanel';
export * from './CryptoFullAddress';
export * from './infoPanels';
