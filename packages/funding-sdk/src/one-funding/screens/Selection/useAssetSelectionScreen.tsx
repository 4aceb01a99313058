import { getCommonAssetName } from '@frontend/formatting-core';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { EntrypointDescriptor } from '../../../core/types';
import { useAssetListAssets } from '../../data/assetLists/useAssetListAssets';
import { useFundingSDKState, useOneFundingDepComponents } from '../../data/context';
import { useOneFundingEntrypointDescriptor } from '../../engine/routing/useOneFundingEntrypointDescriptor';
import { useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

const KIND_BY_ENTRY: Partial<Record<EntrypointDescriptor['type'], 'crypto' | 'fiat'>> = {
  withdrawCrypto: 'crypto',
  withdrawFiat: 'fiat',
};

export function useAssetSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { BankList } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const [mode = 'deposit'] = useFundingSDKState('mode');
  const { entrypointDescriptor: entry } = useOneFundingEntrypointDescriptor();
  const { assetsSorted = [] } = useAssetListAssets(entry && KIND_BY_ENTRY[entry.type]).data;
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t(`OneFunding.AssetSelection.Title.${mode}`),
    middleContentFullSize: true,
    bodyMiddleContent: (
      <BankList
        items={assetsSorted.map(({ sdkAsset: { asset, assetClass, assetInfo } }) => ({
          label: assetInfo.models.assetInfo.name ?? asset,
          subLabel: getCommonAssetName(asset),
          iconStart: { type: 'Asset', asset, assetClass },
          value: asset,
        }))}
        onItemPress={(asset) => send({ type: 'SELECT_ASSET', data: { asset } })}
      />
    ),
  };
}
