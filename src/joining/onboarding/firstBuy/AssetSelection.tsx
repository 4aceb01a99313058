/*
 * Draws the choice of a first asset to buy: a wrapping grid of promoted coins, with a way to the
 * full list and a way to skip. It decides nothing itself; each outcome goes to the caller through
 * a callback, so one layout can serve differing flows. The coins come from a query, and the footer
 * sits outside the part that waits for it, so skipping doesn't depend on the data.
 */
import {
  Actions,
  Card,
  FormFrame,
  Layout,
  LoadingSpinner,
  MainAction,
  OtherAction,
  QueryState,
  Screen,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useNumberFormatter } from '@frontend/formatting-core';
import type { AssetEntry } from '@frontend/trade-foundation';
import { StyleSheet } from 'react-native';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';
import { useCoins } from '../engageFlow/useCoins';
import {
  ONBOARDING_ENGAGE_FLOW_BUYER_STATISTIC,
  ONBOARDING_ENGAGE_FLOW_PROMOTED_ASSETS,
} from './constants';
import { useTranslation } from './texts';

/**
 * A component of its own because it calls hooks for each asset, which the parent's map callback
 * couldn't do.
 */
function OnboardingSquareAssetCard({ asset, onPress }: { asset: AssetEntry; onPress: () => void }) {
  const { t } = useTranslation();
  // Looked up by asset code in a fixed table, so BTC gives 18853 before formatting. An asset added
  // to the promoted list needs an entry there too, as a missing code yields undefined.
  const buyers = useNumberFormatter()(ONBOARDING_ENGAGE_FLOW_BUYER_STATISTIC[asset.asset]);
  return (
    <Layout style={styles.cell}>
      <Touchable accessibilityRole="button" onPress={onPress}>
        <Card gap={6}>
          <TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="lg" />
          <Layout gap={1}>
            <Text numberOfLines={1} type="label1">
              {useAssetName(asset) ?? asset.asset}
            </Text>
            <Text tone="neutral" type="body3">
              {t('ONBOARDING.FIRST_BUY.BUYERS', { buyers })}
            </Text>
          </Layout>
        </Card>
      </Touchable>
    </Layout>
  );
}

interface AssetSelectionProps {
  onSkip: () => void;
  onSeeAll: () => void;
  onAssetPress: (asset: AssetEntry) => void;
  /**
   * Puts the skip button into its loading state; optional, since a caller that moves on at once
   * has nothing to wait for.
   */
  isSkipping?: boolean;
}

export function AssetSelection({
  onSkip,
  onSeeAll,
  onAssetPress,
  isSkipping,
}: AssetSelectionProps) {
  const { t } = useTranslation();
  const coins = useCoins(ONBOARDING_ENGAGE_FLOW_PROMOTED_ASSETS);
  return (
    <FormFrame
      footer={
        <Actions>
          <MainAction
            emphasis="medium"
            onPress={onSeeAll}
            text={t('ONBOARDING.FIRST_BUY.SEE_ALL')}
          />
          <OtherAction loading={isSkipping} onPress={onSkip} text={t('ONBOARDING.ENGAGE.SKIP')} />
        </Actions>
      }
      header={<Screen.NavBar />}
      testID="AssetSelection"
      text={t('ONBOARDING.FIRST_BUY.BODY')}
      title={t('ONBOARDING.FIRST_BUY.TITLE')}
    >
      <QueryState name="PromotedAssets" query={coins} skeleton={<LoadingSpinner />}>
        {(assets) => (
          <Layout gap={4} horizontal style={styles.grid}>
            {assets.map((asset) => (
              <OnboardingSquareAssetCard
                key={asset.asset}
                asset={asset}
                onPress={() => onAssetPress(asset)}
              />
            ))}
          </Layout>
        )}
      </QueryState>
    </FormFrame>
  );
}

/**
 * A basis of 40% lets two cells into a row but not three, as 3 × 40% exceeds the width, and
 * growing spreads the pair over the rest. Four coins make two rows of two.
 */
const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap' },
  cell: { flexBasis: '40%', flexGrow: 1 },
});
