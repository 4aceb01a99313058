import { BtcVaultUpsellSheet } from './BtcVaultUpsellSheet';
import { inputFlowScreens } from './inputFlow/screens';

export const screens = { BtcVaultUpsellSheet, ...inputFlowScreens };
