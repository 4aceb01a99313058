import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import { useMemo } from 'react';
import { fundingSDKTexts } from '../../../core/texts';
import type { SDKTranslation } from '../../context';

/** Keys are flat in this app: the name only tells whose table of translations it is. */
export const FUNDING_SDK_I18N_NAMESPACE = 'funding-sdk';

export const SDKTranslationComponent: SDKTranslation['SDKTranslationComponent'] = loadedTexts.Trans;

/** Takes any key of a loaded table, and sees to it that the model's own is among them. */
export function useInitSDKTranslation(): SDKTranslation {
  const { t } = fundingSDKTexts.useTranslation();
  return useMemo(
    () => ({
      sdkTranslateFn: t as SDKTranslation['sdkTranslateFn'],
      sdkTranslateExists: loadedTexts.exists,
      SDKTranslationComponent,
    }),
    [t],
  );
}
