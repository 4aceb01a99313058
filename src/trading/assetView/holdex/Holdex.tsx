/*
 * Provides the tabs and branding for tokenized shares. `TwinSwitch` puts the two leading tabs on
 * an asset page and moves between a share and its tokenized twin by changing the route's params.
 * `HoldexAndStocksTabs` can also be used alone, with further tabs after those two.
 */
import { Holdex } from '@frontend/design-system-icons';
import {
  Layout,
  type Tab,
  Tabs,
  type TabsProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useGetTokenizedAssetFromEquity } from '@frontend/equities-core';
import { isTokenizedAsset, underlyingAsset } from '@frontend/trade-foundation';
import { useRootNavigation } from '../../../base/navigation';
import { HoldexLogo } from '../../../markets/markets';
import type { PageAsset } from '../params';
import { assetViewTexts } from '../texts';
import { useUnifiedHoldexDeepLinkResolution } from './useUnifiedHoldexDeepLinkResolution';

const { useTranslation } = assetViewTexts;

/**
 * A brand name, so it does not go through the translations.
 */
const BRAND = 'Holdex';

const Logo = () => <HoldexLogo size="sm" />;

export function HoldexAndStocksTabs({
  tabs = [],
  ...props
}: Omit<TabsProps, 'tabs'> & { tabs?: readonly Tab[] }) {
  const { t } = useTranslation();
  const leading = [
    { id: 'holdex', label: BRAND, icon: props.selectedTabId === 'holdex' ? Logo : Holdex },
    { id: 'stocks', label: t('SEARCH.TAB.STOCKS') },
  ];
  // `tabs` comes after the spread, so the joined list is the one used.
  return <Tabs {...props} tabs={[...leading, ...tabs]} />;
}

/** Where a share and its tokenized twin have one page, this turns it from one to the other. */
export function TwinSwitch({ asset }: { asset: PageAsset }) {
  const navigation = useRootNavigation();
  const symbol = underlyingAsset(asset);
  const twin = useGetTokenizedAssetFromEquity({ allowMissing: true })(symbol);
  const { shouldRedirectToUnifiedHoldex } = useUnifiedHoldexDeepLinkResolution();
  // Without a twin there is nothing to switch to; `allowMissing` lets the lookup come back empty
  // for such a share.
  if (!shouldRedirectToUnifiedHoldex || !twin) return null;
  // `setParams` updates the current screen instead of pushing a new one, so going back does not
  // step through earlier switches. Choosing 'stocks' on a tokenized page sets the underlying
  // symbol with the class 'equity'.
  return (
    <HoldexAndStocksTabs
      selectedTabId={isTokenizedAsset(asset) ? 'holdex' : 'stocks'}
      spacingBottom={4}
      spacingHorizontal={5}
      onChange={(id) =>
        navigation.setParams(
          id === 'holdex'
            ? { assetName: twin, assetClass: 'tokenized_asset' }
            : { assetName: symbol, assetClass: 'equity' },
        )
      }
    />
  );
}

export function PoweredByHoldex() {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={3} horizontal justify="center">
      <Text tone="neutral" type="body4">
        {t('EQUITIES.HOLDEX_INFO.POWERED_BY_LABEL')}
      </Text>
      <Logo />
      <Text tone="primary" type="label3">
        {BRAND}
      </Text>
    </Layout>
  );
}
