import './payPalModuleConfig';

export * from './mockPaypalState';
export * from './operations';
export * from './PayPalService';
export * from './payPalEffects';
export * from './payPalSlice';
