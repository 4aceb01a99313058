/*
 * Offers the Bitcoin vault's upsell sheet as a screen under its own name.
 */
import { BtcVaultUpsellSheet } from './BtcVaultUpsellSheet';

export const screens = { BtcVaultUpsellSheet };
