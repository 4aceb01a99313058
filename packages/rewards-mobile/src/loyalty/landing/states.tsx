/*
 * Holds what the landing screen shows when it can't yet show the introduction or the dashboard: a
 * skeleton while loading, an error with a retry, and a request to update the app. The parent picks
 * one and passes the callbacks that lead onwards. The skeleton shares its frame and header with
 * the introduction, while the other two use the general rewards screen.
 */
import { Foundation, isConsumer } from '@frontend/design-system-core';
import { Zuvazudivir as LoyaltyPoints } from '@frontend/design-system-icons';
import { Button, Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import { openStore } from '@frontend/linking';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { LoyaltyError } from '../components/LoyaltyError';
import { LoyaltyFrame } from '../dashboard/LoyaltyFrame';
import { LoyaltyNavigationHeader } from '../dashboard/LoyaltyNavigationHeader';
import { useTranslation } from '../texts';

const { borderRadius, spacing } = Foundation;
/**
 * `as const` keeps `stretch` a literal type, which the style props require; a plain object would
 * widen it to string.
 */
const line = { alignSelf: 'stretch', borderRadius: spacing[2] } as const;

/**
 * Mirrors the introduction's arrangement, with a button-high block in the footer and bars where
 * title and description come, so that little moves when the texts arrive.
 */
export const LoyaltyLandingLoadingState = () => (
  <LoyaltyFrame
    footer={
      <Layout spacingVertical={5}>
        <Skeleton style={{ height: 56, borderRadius: borderRadius[5] }} />
      </Layout>
    }
    header={<LoyaltyNavigationHeader showFaq={false} variant="ftue" />}
  >
    <Layout align="center" alignSelf="stretch" flex gap={4} justify="center" spacingHorizontal={5}>
      <LoyaltyPoints size="xxl" tone="primary" />
      <Skeleton style={[line, { height: 32 }]} />
      <Skeleton style={[line, { height: 40 }]} />
    </Layout>
  </LoyaltyFrame>
);

interface LoyaltyLandingErrorStateProps {
  onBackPress: () => void;
  onRetry: () => void;
  /**
   * Puts the retry button into its loading look, so the customer stays on this screen while the
   * new attempt runs.
   */
  isRetrying: boolean;
}

/**
 * Navigation and fetching both stay with the parent; this component only reports the presses.
 */
export function LoyaltyLandingErrorState({
  onBackPress,
  onRetry,
  isRetrying,
}: LoyaltyLandingErrorStateProps) {
  const { t } = useTranslation();
  return (
    <RewardsScreen
      footer={
        <Layout spacingVertical={5}>
          <Button
            emphasis="medium"
            loading={isRetrying}
            onPress={onRetry}
            size="xl"
            text={t('loyalty.landing.error.retry')}
          />
        </Layout>
      }
      header={
        <RewardsScreen.NavBar
          onBack={onBackPress}
          title={t('loyalty.landing.error.navigation.title')}
        />
      }
    >
      <LoyaltyError spacingHorizontal={5} title={t('loyalty.landing.error.title')} />
    </RewardsScreen>
  );
}

interface LoyaltyLandingUpdateRecommendedProps {
  /**
   * True when the required version isn't met. The skip button is then absent, which leaves the
   * store and the way back.
   */
  isUpdateMandatory: boolean;
  /**
   * Doesn't navigate by itself: the landing screen sets its skip flag and renders again, and a
   * customer who hasn't seen the introduction still gets that first.
   */
  onNavigateToDashboard: () => void;
}

/**
 * Serves both cases with the same title and description; they differ only in the second button.
 * The store entry depends on whether this build is the consumer app.
 */
export function LoyaltyLandingUpdateRecommended({
  isUpdateMandatory,
  onNavigateToDashboard,
}: LoyaltyLandingUpdateRecommendedProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <RewardsScreen
      footer={
        <Layout gap={5} spacingVertical={5}>
          <Button
            onPress={() => void openStore(isConsumer ? 'vorlan-consumer' : 'vorlan-pro')}
            size="xl"
            text={t('loyalty.landing.updateRequired.cta')}
            tone="primary"
          />
          {!isUpdateMandatory && (
            <Button
              emphasis="none"
              onPress={onNavigateToDashboard}
              size="xl"
              text={t('loyalty.landing.updateRequired.skip')}
            />
          )}
        </Layout>
      }
      header={<RewardsScreen.NavBar onBack={() => goBack()} />}
    >
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={5}>
        <LoyaltyPoints size="xxl" tone="primary" />
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t('loyalty.landing.updateRequired.title')}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {t('loyalty.landing.updateRequired.description')}
        </Text>
      </Layout>
    </RewardsScreen>
  );
}
