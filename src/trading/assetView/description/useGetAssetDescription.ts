/*
 * Finds the description of a coin. The content service's text is used unless it is marked as a
 * fallback and the app has a text of its own for that asset.
 */
import { appLanguageSelector } from '@frontend/app-core';
import { useCmsAssetDescription } from '@frontend/explore-content';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { queryClient } from '../../../base/queryClient';
import { isGBAccountOrDeviceSelector } from '../../../components/NavBar';
import { hasText, useTranslation } from './texts';

export function useGetAssetDescription({
  assetName,
  enabled = true,
}: {
  assetName: string;
  enabled?: boolean;
}) {
  const { t } = useTranslation();
  const isGB = useSelector(isGBAccountOrDeviceSelector);
  const { description, isFallbackDescription, isLoading, error } = useCmsAssetDescription({
    assetName,
    enabled,
    queryClient,
    locale: useSelector(appLanguageSelector),
    countryCode: useSelector(accountProfileCountrySelector),
  });
  // The order decides: for USDG, a GB user gets `ASSETS.USDG.GB_BODY` before the general text.
  // DOGE has no GB text, so `find` moves on to `ASSETS.DOGE.BODY`.
  const keys = [...(isGB ? [`ASSETS.${assetName}.GB_BODY`] : []), `ASSETS.${assetName}.BODY`];
  const ownKey = isFallbackDescription ? keys.find(hasText) : undefined;
  return {
    description: ownKey && hasText(ownKey) ? t(ownKey) : description,
    isLoading,
    error,
  };
}
