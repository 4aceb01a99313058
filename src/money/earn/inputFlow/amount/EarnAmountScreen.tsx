/*
 * Picks where the money comes from and shows the matching step. The available sources and a usual
 * one are worked out from the mode, the strategy, the feature gates and the balance; a choice made
 * by the user then overrides the usual one. Converting has a screen of its own, which gets the
 * header and the switch passed in, while the other two steps share the screen built here.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { Layout, Screen, SegmentedControl } from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  isHybridStrategy,
  useStakingForm,
  useStrategyConvertibleAssets,
} from '@frontend/earn-sdk';
import { useState } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import {
  useIsBuyAndEarnTestingEnabled,
  useIsBuyAndEarnUsdcFlowEnabled,
} from '../../gates/features';
import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import { BuyAmountStep } from './BuyAmountStep';
import { NativeAmountStep } from './NativeAmountStep';
import { SourcesStep } from './SourcesStep';

/** Where the money for a vault comes from. */
type Source = 'balance' | 'convert' | 'buy';

function useSources() {
  const { mode, asset, strategy, skipMultipleInput } = useEarnFlow();
  const { getAvailableAmount } = useStakingForm();
  // Only allocating to a hybrid strategy offers a choice; otherwise the balance is the single
  // source and no strategy is handed to the conversion hook.
  const canChoose = mode === EarnMode.allocate && isHybridStrategy(strategy);
  const conversions = useStrategyConvertibleAssets({
    strategy: canChoose ? strategy : undefined,
    enableHybridConversionsLimits: true,
  });
  // An error counts as convertible, so the source stays in the switch and its step can offer a
  // retry.
  const canConvert = conversions.canConvertAssetsForStrategy || conversions.isError;
  // The gate hook stands before the comparison, and on a line of its own, so that it runs on every
  // render whatever the asset or the other gate says.
  const isUsdcOffered = useIsBuyAndEarnUsdcFlowEnabled() && asset === 'USDC';
  const canBuy = useIsBuyAndEarnTestingEnabled() || isUsdcOffered;
  const sources: Source[] = [
    'balance',
    ...(canConvert && !skipMultipleInput ? (['convert'] as const) : []),
    ...(canChoose && canBuy ? (['buy'] as const) : []),
  ];
  const hasBalance =
    getAvailableAmount({ selectedStrategyId: strategy.id, selectedBalanceId: 'main' }) > 0;
  // Without a balance the second source is usual: 'convert' if it is offered, else 'buy'. If the
  // balance is the only source, `sources[1]` is undefined and 'balance' is used even when empty.
  return { sources, conversions, usual: hasBalance ? 'balance' : (sources[1] ?? 'balance') };
}

export function EarnAmountScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset, mode, derivedMode = mode } = useEarnFlow();
  const { sources, conversions, usual } = useSources();
  const isScreenShort = useIsScreenShort();
  const [chosen, setChosen] = useState<Source>();
  // Until something is chosen the source follows `usual`, which may still change as balances and
  // conversions load.
  const source = chosen ?? usual;

  const header = (
    <Screen.NavBar
      onBack={navigation.goBack}
      title={t(`EARN_INPUT_FLOW.INPUT.TITLE.${derivedMode}`, { asset })}
    />
  );
  // With a single source this is false, so neither the switch nor its spacing is drawn.
  const choice = sources.length > 1 && (
    <SegmentedControl
      accessibilityLabel={t('EARN_INPUT_FLOW.INPUT.SOURCE_LABEL')}
      emphasis="high"
      onChange={setChosen}
      items={sources.map((id) => ({ id, label: t(`EARN_INPUT_FLOW.INPUT.SOURCE.${id}`) }))}
      value={source}
    />
  );
  if (source === 'convert') {
    return (
      <SourcesStep
        header={header}
        retry={conversions.isError ? conversions.refetch : undefined}
        sources={conversions.convertingAssets}
      >
        {choice}
      </SourcesStep>
    );
  }
  return (
    <Screen bottomPadding={false} hasSafeArea header={header} testID="EarnAmountInput">
      <Layout flex gap={isScreenShort ? 2 : 4}>
        {choice && <Layout spacingHorizontal={5}>{choice}</Layout>}
        {source === 'buy' ? <BuyAmountStep /> : <NativeAmountStep />}
      </Layout>
    </Screen>
  );
}
