/*
 * Creates the package's shared translation delegator, with `everyColon` turned off.
 */
import { createTranslationDelegator } from '@frontend/kyc-flows-ui-mobile';

export const translationDelegator = createTranslationDelegator({ everyColon: false });
