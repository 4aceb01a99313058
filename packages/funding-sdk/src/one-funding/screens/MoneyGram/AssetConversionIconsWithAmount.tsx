/*
 * Draws an asset icon, or a pair of icons for a conversion, above a formatted amount. While
 * loading, a skeleton takes the place of the amount only, so the icons need valid codes from the
 * start.
 */
import { isPro, type SizeName } from '@frontend/design-system-core';
import { useOneFundingDepComponents } from '../../context';
import { CurrencyValueFormatted } from '../../info/CurrencyValueFormatted';

interface AssetConversionIconsWithAmountProps {
  /** The amount is in this one. */
  primary: string;
  primaryAssetClass?: string;
  secondary: string;
  secondaryAssetClass?: string;
  size?: SizeName;
  isLoading?: boolean;
  amount: number | string;
}

/**
 * Only the two codes decide between one icon and two; the asset classes are not compared. With
 * equal codes, the secondary class goes unused. The amount is formatted in the primary asset in
 * both cases.
 */
export function AssetConversionIconsWithAmount({
  primary,
  primaryAssetClass,
  secondary,
  secondaryAssetClass,
  size = 'xxl',
  isLoading = false,
  amount,
}: AssetConversionIconsWithAmountProps) {
  const { AssetConversionIcons, Layout, SDKIcon, SkeletonItem } = useOneFundingDepComponents();
  return (
    <Layout align="center" gap={5}>
      {primary === secondary ? (
        <SDKIcon
          icon={{ type: 'Asset', asset: primary, assetClass: primaryAssetClass }}
          size={size}
        />
      ) : (
        <AssetConversionIcons
          {...{ primary, primaryAssetClass, secondary, secondaryAssetClass, size }}
        />
      )}
      {isLoading ? (
        <SkeletonItem height={30} width={100} />
      ) : (
        <CurrencyValueFormatted
          amount={amount}
          asset={primary}
          type={isPro ? 'editorial3' : 'heading3'}
        />
      )}
    </Layout>
  );
}
