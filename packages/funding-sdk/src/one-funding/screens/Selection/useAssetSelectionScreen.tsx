/*
 * Shows the assets that can be deposited or withdrawn, with a search field and a filter by kind.
 * The offered rows are split by kind, the rows of the chosen kind are searched, and the matches
 * become list entries whose press sends SELECT_ASSET. Missing rows give a skeleton and an empty
 * list gives the state without assets, so the search appears only when there is something to
 * search. The query and the kind are local state, and both narrow the same list.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { useState } from 'react';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKContext,
  useFundingSDKState,
  useOneFundingDepComponents,
} from '../../context';
import { useCategorizedAssets } from '../../data/assetLists/useAssetListAssets';
import { useOfferedAssetRows } from '../../data/assetLists/useOfferedAssetRows';
import { Skeleton } from '../../data/selection/Skeleton';
import { useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { nameOf, searchAssetRows, useHoldingLabels } from './assetRows';
import { BottomButtonsToCloseOrSwitchMode, NoAssetsAvailable, NoResultsFound } from './emptyStates';
import { useTranslation } from './texts';

/**
 * The order here is the order of the segments, after "All". Each name is also a key of the
 * categorised rows and the end of a text key.
 */
const KINDS = ['cryptoAssets', 'fiatAssets', 'tokenizedAssets'] as const;

export function useAssetSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { BankList, SearchInput, SegmentedControl } = useOneFundingDepComponents();
  const { locale } = useFundingSDKContext().sdkConfig;
  const callbacks = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const [mode = FundingMode.Deposit] = useFundingSDKState('mode');
  const [query, setQuery] = useState('');
  const [kind, setKind] = useState<'allAssets' | (typeof KINDS)[number]>('allAssets');
  const rows = useOfferedAssetRows(mode);
  const byKind = useCategorizedAssets(rows);
  const getHoldingLabels = useHoldingLabels();

  const frame = { ...callbacks, title: t(`OneFunding.AssetSelection.Title.${mode}`) };
  // Undefined means that the rows are not there yet, an empty array that nothing is offered. All
  // hooks have to stay above this line, since the returns from here on would otherwise skip some
  // of them.
  if (!rows) return { ...frame, bodyMiddleContent: <Skeleton.AssetList /> };
  if (rows.length === 0) {
    return {
      ...frame,
      variant: 'centered-info',
      bodyMiddleContent: <NoAssetsAvailable mode={mode} />,
      bodyBottomContent: (
        <BottomButtonsToCloseOrSwitchMode handleClose={callbacks.onClose} mode={mode} />
      ),
    };
  }

  // Kinds without assets get no segment, and a single kind gets no control, as it would show the
  // same as "All". With 12 crypto, 3 fiat and 0 tokenized assets, the segments are All, Crypto and
  // Cash.
  const kinds = KINDS.filter((each) => byKind[each].length > 0);
  // The kind is applied before the search, so a currency is not found while "Crypto" is chosen. An
  // empty query keeps every row, because every string includes the empty one.
  const found = searchAssetRows(byKind[kind], query, locale);
  // Resets the kind too, since the kind alone can be why a query found nothing.
  const clear = () => {
    setQuery('');
    setKind('allAssets');
  };
  return {
    ...frame,
    middleContentFullSize: true,
    bodyTopContent: (
      <>
        <SearchInput
          onChange={setQuery}
          placeholder={t('OneFunding.AssetSelection.Search')}
          value={query}
        />
        {kinds.length > 1 && (
          <SegmentedControl
            items={(['allAssets', ...kinds] as const).map((id) => ({
              id,
              label: t(`OneFunding.AssetSelection.Kind.${id}`),
            }))}
            onChange={setKind}
            value={kind}
          />
        )}
      </>
    ),
    bodyMiddleContent:
      found.length === 0 ? (
        <NoResultsFound handleClear={clear} />
      ) : (
        <BankList
          items={found.map((row) => {
            // The value is the full asset code needed by SELECT_ASSET, while the subLabel shows
            // its common name. The holding labels are spread last and add no keys for an asset
            // without a balance.
            const { asset, assetClass } = row.sdkAsset;
            return {
              label: nameOf(row, locale),
              subLabel: getCommonAssetName(asset),
              iconStart: { type: 'Asset', asset, assetClass },
              value: asset,
              ...getHoldingLabels(row),
            };
          })}
          onItemPress={(asset) => send({ type: 'SELECT_ASSET', data: { asset } })}
        />
      ),
  };
}
