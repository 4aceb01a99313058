/*
 * Exposes the text table with its two lookups, typed for the SDK.
 */
import type { TranslateExists, TranslateFn } from '../types';
import { fundingSDKTexts } from './texts';

export { fundingSDKTexts };

export const sdkTranslateFn = fundingSDKTexts.t as TranslateFn;
export const sdkTranslateExists: TranslateExists = fundingSDKTexts.hasText;
