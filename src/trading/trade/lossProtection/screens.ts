/*
 * Gathers the screens that the feature definition imports on demand.
 */
import { LossProtectionAssetSelection } from './LossProtectionAssetSelection';

export const screens = { LossProtectionAssetSelection };
