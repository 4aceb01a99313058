/*
 * Draws the top of a campaign's page: the banner, the card on time or progress, and a disclaimer.
 * The banner is layered by the order of its children, with the picture at the back, a gradient
 * over it and the icon and texts in front.
 */
import { Foundation } from '@frontend/design-system-core';
import { GradientView, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { transformImageSource } from '@frontend/explore-content';
import { Image, StyleSheet, View } from 'react-native';
import { DarkTheme } from '../../base/theme';
import { TradeAssetIcon } from '../../markets/markets';

import type { CampaignProps } from './AirdropDetailsViewContent';
import { AirdropTimerCard } from './AirdropTimerCard';
import { useTranslation } from './texts';

const { black, grey } = Foundation.color;
/**
 * Two strengths of black over the picture, to set off the texts of the dark theme.
 */
const SHADE = [black['opacity-8'], black['opacity-72']];
/**
 * A minimum and not a fixed height, so longer texts make the banner grow.
 */
const BANNER_HEIGHT = 220;

export function AirdropBanner({ airdrop, isLoading }: CampaignProps) {
  // Without a banner only this part is left out; the timer card and the disclaimer still show.
  if (!airdrop.banner) return null;
  const { image, title, description } = airdrop.banner;
  // With no image the `Image` isn't rendered, and the gradient lies on the grey background.
  const uri = image ? transformImageSource(image) : undefined;
  return (
    <DarkTheme>
      <View style={styles.banner}>
        {uri && <Image aria-hidden resizeMode="cover" source={{ uri }} style={styles.picture} />}
        <GradientView colors={SHADE} style={StyleSheet.absoluteFill} />
        <Layout align="start" gap={2}>
          <TradeAssetIcon
            asset={airdrop.airdrop_asset}
            assetClass="currency"
            size="lg"
            skeleton={isLoading}
          />
          <Text accessibilityRole="header" skeleton={isLoading} skeletonWidth={160} type="heading4">
            {title}
          </Text>
          <Text skeleton={isLoading} skeletonWidth={220} type="body2">
            {description}
          </Text>
        </Layout>
      </View>
    </DarkTheme>
  );
}

/**
 * Hands the same props to the banner and the card, so both leave their loading state together.
 */
export function AirdropHeading(props: CampaignProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={5}>
      <AirdropBanner {...props} />
      <AirdropTimerCard {...props} />
      <Text textAlign="center" tone="dimmed" type="body3">
        {t('AIRDROP.BOTTOM_SHEET.DISCLAIMER')}
      </Text>
    </Layout>
  );
}

/**
 * The picture is positioned absolutely, so only the icon and texts count towards the height, and
 * `overflow: 'hidden'` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: BANNER_HEIGHT,
    justifyContent: 'flex-end',
    padding: Foundation.spacing[5],
    borderRadius: Foundation.borderRadius[7],
    overflow: 'hidden',
    backgroundColor: grey[900],
  },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
});
