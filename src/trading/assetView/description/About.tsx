/*
 * Shows a section that describes an asset, with the text taken from a source that depends on its
 * class. Bundles use the CMS bundle, unified classes the equity fundamentals, and everything else
 * the coin description hook. Each source has its own small component because each needs a
 * different hook, and all three pass their text and loading flag to one shared view.
 */
import { useGetEquityFundamentals } from '@frontend/asset-stats';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { isUnifiedAssetClass, underlyingAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useAssetName, useGetCmsBundle } from '../../../markets/markets';
import { Section } from '../sections/Section';
import { DescriptionSkeleton } from './DescriptionSkeleton';
import { useTranslation } from './texts';
import { useGetAssetDescription } from './useGetAssetDescription';

interface Description {
  description: string | undefined;
  isLoading: boolean;
}

/** Nobody misses a text that can't be had, so its whole section goes. */
function About({ asset, description, isLoading }: Description & { asset: AssetReference }) {
  const { t } = useTranslation();
  const name = useAssetName(asset) ?? asset.asset;
  // A text at hand is shown even while loading, so the skeleton appears only when there is none
  // yet. Once loading ends without a text, after a failure too, the section is gone.
  if (!description && !isLoading) return null;
  return (
    <Section testID="AssetDescription" title={t('ASSET_DETAIL.ABOUT.TITLE', { name })}>
      {description ? (
        <Text spacingBottom={2} tone="neutral" type="body1">
          {description}
        </Text>
      ) : (
        <DescriptionSkeleton />
      )}
    </Section>
  );
}

/**
 * The hook's result is spread into the view, so its `description` and `isLoading` must keep the
 * names of the view's props.
 */
const AboutCoin = ({ asset }: { asset: AssetReference }) => (
  <About asset={asset} {...useGetAssetDescription({ assetName: asset.asset })} />
);

/**
 * The fundamentals are looked up by the underlying symbol, while the title still uses the name of
 * the asset itself.
 */
function AboutShare({ asset }: { asset: AssetReference }) {
  const { data, isLoading } = useGetEquityFundamentals({ symbol: underlyingAsset(asset) });
  return <About asset={asset} description={data?.description} isLoading={isLoading} />;
}

function AboutBundle({ asset }: { asset: AssetReference }) {
  const { data, isLoading } = useGetCmsBundle({ symbol: asset.asset, withDescription: true });
  return <About asset={asset} description={data?.description} isLoading={isLoading} />;
}

/** What an asset is, in a few sentences. */
export function AboutAsset({ asset }: { asset: AssetReference }) {
  // Tested before the unified classes, so a bundle gets its own text whatever that test would say
  // of it.
  if (asset.asset_class === 'bundle') return <AboutBundle asset={asset} />;
  return isUnifiedAssetClass(asset.asset_class) ? (
    <AboutShare asset={asset} />
  ) : (
    <AboutCoin asset={asset} />
  );
}
