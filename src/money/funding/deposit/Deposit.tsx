/*
 * Lets the customer choose the asset to deposit, behind the verification gate and inside the
 * funding SDK's setup. The picker sets the SDK to deposit mode, lists the offered rows as cash,
 * then crypto, then tokenized assets, and starts the deposit flow for the one picked. It has to be
 * rendered within InitOneFunding, because it reads and writes the SDK's state.
 */
import { useOneFundingExternal } from '@frontend/funding-mobile';
import {
  FundingMode,
  useCategorizedAssets,
  useFundingSDKState,
  useOfferedAssetRows,
  useTryRefetchSDKQueries,
} from '@frontend/funding-sdk';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { FundingAssetList } from '../../../markets/search';
import { FundingNavBar } from '../FundingNavBar';
import { InitOneFunding } from '../oneFunding/InitOneFunding';
import { VerificationGate } from '../oneFunding/VerificationGate';

const { useTranslation } = defineTexts({ 'DEPOSITS.HEADING': 'Deposit' });

function AssetPicker() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { startOneFunding } = useOneFundingExternal();
  const [mode, setMode] = useFundingSDKState('mode');
  // The mode is set after the first render, which is why the list counts as loading while there is
  // no mode.
  useEffect(() => void setMode(FundingMode.Deposit), [setMode]);
  const rows = useOfferedAssetRows(FundingMode.Deposit);
  const { fiatAssets, cryptoAssets, tokenizedAssets } = useCategorizedAssets(rows);
  const retry = useTryRefetchSDKQueries();

  /** The picker makes way, so that a finished deposit doesn't end on it. */
  function pick(asset: string) {
    // A second tap while the picker is closing would otherwise go back twice and start two flows.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    startOneFunding({ type: 'depositAsset', payload: { asset } });
  }

  return (
    <FundingAssetList
      isDeposit
      isLoading={!mode || !rows}
      items={[...fiatAssets, ...cryptoAssets, ...tokenizedAssets]}
      onAssetSelect={pick}
      renderHeader={(fields) => (
        <FundingNavBar hideBack onClose={navigation.goBack} title={t('DEPOSITS.HEADING')}>
          {fields}
        </FundingNavBar>
      )}
      retry={retry}
    />
  );
}

export const Deposit = () => (
  <VerificationGate entry="deposit" onLeave={useRootNavigation().goBack}>
    <InitOneFunding>
      <AssetPicker />
    </InitOneFunding>
  </VerificationGate>
);
