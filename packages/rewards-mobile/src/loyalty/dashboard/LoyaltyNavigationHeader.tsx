/*
 * Draws the navigation bar of the loyalty screens, with a back button, an optional button to the
 * questions and an optional background. VIP status and theme decide how it looks.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { ChevronBackward, QuestionMarkCircle } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useIsVip } from '@frontend/rewards-core';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useTranslation } from '../texts';
import { LoyaltyScreenBackground, LoyaltyScreenVipBackground } from './backgrounds';

interface LoyaltyNavigationHeaderProps {
  /** "ftue" is for what comes before the dashboard, which looks the same to everybody. */
  variant: 'dashboard' | 'ftue';
  showFaq?: boolean;
  /**
   * The dashboard passes false because it puts a background of its own in front of this header.
   */
  showBackground?: boolean;
}

export function LoyaltyNavigationHeader({
  variant,
  showFaq = true,
  showBackground = true,
}: LoyaltyNavigationHeaderProps) {
  const { t } = useTranslation();
  const { goBack, loyalty } = useRewardsNavigation();
  const isVip = useIsVip();
  const isDark = useIsDarkTheme();
  // A VIP gets the VIP background only outside the "ftue" variant.
  const Background =
    isVip && variant !== 'ftue' ? LoyaltyScreenVipBackground : LoyaltyScreenBackground;
  // The background is rendered before the bar, so that the bar is painted over it where they
  // overlap. The question icon is inverted for a VIP in the light theme and neutral otherwise.
  return (
    <>
      {showBackground && <Background />}
      <RewardsScreen.NavBar
        headerLeft={
          <IconButton
            accessibilityLabel="Back"
            emphasis="none"
            icon={ChevronBackward}
            onPress={() => goBack()}
            size="md"
            tone="neutral"
          />
        }
        headerRight={
          showFaq && (
            <IconButton
              accessibilityLabel={t('loyalty.faq.title')}
              emphasis="none"
              icon={QuestionMarkCircle}
              onPress={() => loyalty.navigateToLoyaltyFaqScreen()}
              size="md"
              tone={isVip && !isDark ? 'inverted' : 'neutral'}
            />
          )
        }
      />
    </>
  );
}
