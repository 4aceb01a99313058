/*
 * Explains the figures of the review in bottom sheets. Each exported sheet reads its texts from
 * the params of its own route and hands them to one shared wrapper, which puts the common layout
 * into a scrollable panel. They differ in their buttons, in the tone of the subtitle and in what
 * follows the description. Nothing here changes the flow: the buttons go back or open an article.
 */
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { openSupportService } from '@frontend/linking';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import {
  LEARN_MORE_ON_CHAIN_URL,
  LEARN_MORE_OPT_IN_REWARDS_URL,
} from '../../../../markets/earnRates';
import { useAssetName } from '../../../../markets/markets';

import type { EarnInfoSheetParams } from '../params';
import { useTranslation } from '../texts';
import {
  InfoDetailsSheetBreakdown,
  InfoDetailsSheetLayout,
  type InfoDetailsSheetLayoutProps,
} from './InfoDetailsSheetLayout';

/**
 * The title is also the label of the whole panel for screen readers.
 */
const DetailsSheet = (props: InfoDetailsSheetLayoutProps) => (
  <BottomSheet accessibilityLabel={props.title} isScreensPanel scrollable>
    <InfoDetailsSheetLayout {...props} />
  </BottomSheet>
);

type Conversion = NonNullable<EarnInfoSheetParams['conversions']>[number];

/** Such as "Ethereum: 1 ETH = 2,500 USDC". */
function ConversionRate({ asset, denomination_asset, unit_price }: Conversion) {
  // The name may be missing, in which case the row shows the asset's code.
  const name = useAssetName({ asset, asset_class: 'currency' });
  // One unit of the source is written as an amount, its value as a price in the other asset, hence
  // two formatters.
  const formatSource = useAssetFormatter(asset);
  const formatTarget = usePriceFormatter(denomination_asset);
  return (
    <InfoDetailsSheetBreakdown
      left={name ?? asset}
      right={`${formatSource(1)} = ${formatTarget(unit_price)}`}
    />
  );
}

export function EarnInfoSheet() {
  // The conversions are taken out of the params because the layout knows no such prop; they reach
  // it as children, and a missing list gives no rows.
  const { conversions = [], ...details } = useRouteParams<'EarnInfoSheet'>();
  return (
    <DetailsSheet {...details}>
      {conversions.map((conversion) => (
        <ConversionRate
          key={`${conversion.asset}:${conversion.denomination_asset}`}
          {...conversion}
        />
      ))}
    </DetailsSheet>
  );
}

export function EarnInfoSheetWithLink() {
  const { t } = useTranslation();
  const { title, subtitle, description, url } = useRouteParams<'EarnInfoSheetWithLink'>();
  return (
    <DetailsSheet
      buttons={[
        {
          onPress: () => void openSupportService.openArticle(url),
          size: 'xl',
          text: t('EARN.COMMON.LEARN_MORE_CTA'),
        },
      ]}
      {...{ title, subtitle, description }}
    />
  );
}

export function EarnAPRInfoSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { title, subtitle, description, isOnChain } = useRouteParams<'EarnAPRInfoSheet'>();
  // One sheet serves both kinds of rate, and only the article behind the second button depends on
  // which it is.
  const article = isOnChain ? LEARN_MORE_ON_CHAIN_URL : LEARN_MORE_OPT_IN_REWARDS_URL;
  return (
    <DetailsSheet
      buttons={[
        {
          emphasis: 'medium',
          onPress: navigation.goBack,
          size: 'xl',
          text: t('EARN.COMMON.GOT_IT_CTA'),
        },
        {
          emphasis: 'low',
          onPress: () => void openSupportService.openArticle(article),
          size: 'xl',
          text: t('EARN.COMMON.LEARN_MORE_CTA'),
        },
      ]}
      tone="positive"
      {...{ title, subtitle, description }}
    />
  );
}

export function EarnInfoRewardsPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { title, subtitle, description } = useRouteParams<'EarnInfoRewardsPanel'>();
  return (
    <DetailsSheet
      buttons={[
        {
          emphasis: 'medium',
          onPress: navigation.goBack,
          size: 'lg',
          text: t('EARN.COMMON.GOT_IT_CTA'),
        },
      ]}
      tone="positive"
      {...{ title, subtitle, description }}
    />
  );
}
