/*
 * Lets the customer pick the holding to convert from, by giving the holdings picker its texts, a
 * filter and what to do with a pick. A holding that is unsupported, or marked in either map, is
 * left out and not shown as disabled.
 */
import { isMarked } from '../../../markets/search';
import { isConvertDefineSupportedAsset } from '../router';
import { HoldingsPicker } from './HoldingsPicker';
import { useTranslation } from './texts';
import { useContinueWith, type VariantProps } from './usePick';

export function ConvertFromExtended({
  params,
  hiddenAssetsMap,
  unavailableAssetsMap,
}: VariantProps) {
  const { t } = useTranslation();
  return (
    <HoldingsPicker
      emptyTitle={t('SEARCH.CONVERT_FROM.EMPTY')}
      isListed={(held) =>
        isConvertDefineSupportedAsset(held) &&
        !isMarked(hiddenAssetsMap, held) &&
        !isMarked(unavailableAssetsMap, held)
      }
      onPick={useContinueWith(params)}
      params={params}
      title={t('SEARCH.CONVERT_FROM.TITLE')}
    />
  );
}
