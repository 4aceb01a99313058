export { useSendWalletCode } from './useSendWalletCode';
export { WalletCodeScreen } from './WalletCodeScreen';
