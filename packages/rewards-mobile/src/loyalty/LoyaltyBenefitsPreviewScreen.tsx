/*
 * Previews what a loyalty level brings: a star, a title and one row per benefit, with a
 * registration button for customers who are not on that level. The level and the active state
 * arrive as route parameters, so nothing is fetched here. The screen hands only the benefits to
 * the card, which draws the star itself.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { CheckSmall, CloseSmall } from '@frontend/design-system-icons';
import { VipHeroStar, VipHeroStarBlur } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  CircleIcon,
  Container,
  Illustration,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import type { LoyaltyBenefit, LoyaltyLevel } from '@frontend/rewards-core';
import { View } from 'react-native';
import { CmsTrans, RewardsScreen } from '../components';
import { useRewardsNavigation } from '../navigation';
import { useTranslation } from './texts';

/**
 * Size of the star; the offsets of the glow are worked out from it.
 */
const HERO = { width: 120, height: 138 };
/**
 * The glow is wider than the star's 120, so it spills over on both sides.
 */
const BLUR = 220;

/**
 * Purely decorative, hence hidden from screen readers and from touches. The glow is drawn first,
 * to lie behind the star, and is placed absolutely, so it takes no room in the layout. Its left
 * edge is 120 / 2 - 106 = -46 and its top 138 / 2 - 109 = -40, which is why the wrapper's overflow
 * must stay visible.
 */
export function LoyaltyBenefitsPreviewHero() {
  const isDark = useIsDarkTheme();
  return (
    <View aria-hidden pointerEvents="none" style={{ width: HERO.width, overflow: 'visible' }}>
      {isDark && (
        <Illustration
          source={VipHeroStarBlur}
          style={{ position: 'absolute', left: HERO.width / 2 - 106, top: HERO.height / 2 - 109 }}
          width={BLUR}
        />
      )}
      <Illustration source={VipHeroStar} style={{ aspectRatio: undefined }} {...HERO} />
    </View>
  );
}

export function LoyaltyBenefitsPreviewCard({ benefits }: { benefits: readonly LoyaltyBenefit[] }) {
  const { t } = useTranslation();
  return (
    <Container paddingSize="md">
      <LoyaltyBenefitsPreviewHero />
      <Text accessibilityRole="header" spacingTop={5} tone="primary" type="editorial4">
        {t('loyalty.benefitsPreview.title')}
      </Text>
      <Text spacingTop={3} tone="neutral" type="body2">
        {t('loyalty.benefitsPreview.subtitle')}
      </Text>
      <Layout gap={5} spacingTop={7}>
        {benefits.map(({ id, label, enabled, meta }) => {
          // Benefits that aren't enabled stay in the list, muted and with a cross instead of a
          // check.
          const tone = enabled ? 'primary' : 'neutral';
          return (
            <Layout align="center" gap={5} horizontal key={id}>
              <CircleIcon
                emphasis="low"
                icon={enabled ? CheckSmall : CloseSmall}
                size="xs"
                tone={tone}
              />
              <Text flex={1} tone={tone} type="label2">
                <CmsTrans text={label} values={meta} />
              </Text>
            </Layout>
          );
        })}
      </Layout>
    </Container>
  );
}

interface LoyaltyBenefitsPreviewScreenProps {
  /** As the navigation hands it in. */
  route: { params: { level: LoyaltyLevel; isActive: boolean } };
}

/** What the VIP level brings, and the way there for whoever isn't on it. */
export function LoyaltyBenefitsPreviewScreen({ route }: LoyaltyBenefitsPreviewScreenProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // When isActive is true the footer becomes false, and no button is drawn.
  const { level, isActive } = route.params;
  return (
    <RewardsScreen
      footer={
        !isActive && (
          <Layout spacingVertical={5}>
            <Button
              onPress={() => void openInAppBrowser('vorlanVipRegister')}
              size="xxl"
              text={t('loyalty.benefitsPreview.cta')}
            />
          </Layout>
        )
      }
      header={<RewardsScreen.NavBar onBack={() => goBack()} />}
      scrollable
    >
      <RewardsScreen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Layout spacing={5}>
          <LoyaltyBenefitsPreviewCard benefits={level.benefits} />
        </Layout>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
