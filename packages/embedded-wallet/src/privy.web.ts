/** The service's library is for phones only, and no stand-in may take its place. */
export { createAbsentWalletService as createPrivyService } from './absentWalletService';
