/*
 * Decides when a page introduces custom target prices, and draws the sheet that does so. The hook
 * reads a stored flag and returns a setter for it. The sheet never writes that flag itself, so
 * whoever shows it must call the setter, or the hook goes on asking for the sheet.
 */
import { Foundation, useAppDimensions } from '@frontend/design-system-core';
import { customTargetAssetChart } from '@frontend/design-system-mobile-illustrations';
import { BottomSheet, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useIsVisible } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';
import type { PageAsset } from '../params';
import { useTranslation } from './texts';

/**
 * Width over height: a picture 345 wide is 143 high.
 */
const PICTURE_RATIO = 345 / 143;

/**
 * Without a stored value the sheet counts as not yet seen.
 */
const wasSeen = defineStoredValue('custom_price_showcase_sheet_seen_key', {
  default: false,
  owner: 'device',
});

const setHasSeenSheet = () => wasSeen.set(true);

export function useShowCustomPriceShowcaseSheet({
  asset_class,
  subclass = 'crypto',
}: Omit<PageAsset, 'asset'>) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const [isSeen] = useStoredValue(wasSeen);
  const isFocused = useIsVisible();
  // A missing subclass counts as crypto, so a currency without one passes, while `fiat` or any
  // class other than `currency` doesn't.
  const isCoin = asset_class === 'currency' && ['crypto', 'stable_coin'].includes(subclass);
  return { shouldShowSheet: isAuthenticated && !isSeen && isFocused && isCoin, setHasSeenSheet };
}

export function CustomTargetPriceShowcaseSheet() {
  const { t } = useTranslation();
  // Takes off the same spacing on both sides that the sheet's layout adds, so the picture fills
  // the content's width exactly.
  const width = useAppDimensions().width - 2 * Foundation.spacing[6];
  const title = t('ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.TITLE');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <Layout gap={4} spacingHorizontal={6} spacingVertical={5}>
        <Illustration
          height={width / PICTURE_RATIO}
          source={customTargetAssetChart}
          width={width}
        />
        <Text accessibilityRole="header" type="heading3">
          {title}
        </Text>
        <Text tone="neutral" type="body1">
          {t('ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.DESCRIPTION')}
        </Text>
      </Layout>
    </BottomSheet>
  );
}
