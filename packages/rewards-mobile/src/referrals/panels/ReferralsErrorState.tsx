/*
 * Fills the screen when referrals could not be loaded, with a message, a button to try again and
 * one to contact support. It does no loading itself: refetch and refetching come from the caller,
 * and only the way back is taken from the navigation here.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { NotFound } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { pickByFlavour } from '../../utils/pickByFlavour';
import { useTranslation } from '../texts';

export interface ReferralsErrorStateProps {
  /**
   * Falls back to the general referrals title.
   */
  title?: string;
  /**
   * Already translated where given; otherwise the usual text for the app's flavour is used.
   */
  body?: string;
  /** Told what the customer was looking at. */
  onContactSupportPress: (label: string) => void;
  refetch: () => void;
  /**
   * Keeps the retry button in its loading state, so it must turn false again once the attempt
   * ends.
   */
  refetching: boolean;
}

export function ReferralsErrorState({
  title,
  body,
  onContactSupportPress,
  refetch,
  refetching,
}: ReferralsErrorStateProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // Picks a text key and not the text itself. The const assertion keeps the keys as literal types,
  // which t can check.
  const usualBody = pickByFlavour({
    consumer: 'referrals.error.body',
    pay: 'referrals.error.body.pay',
  } as const);
  // The same title goes to the navigation bar and to support, so the label passed on is the one on
  // screen.
  const shownTitle = title ?? t('referrals.title');
  return (
    <RewardsScreen
      footer={
        <Layout gap={3} spacingVertical={5}>
          <Button
            emphasis="high"
            loading={refetching}
            onPress={refetch}
            size="xxl"
            testID="retry-button"
            text={t('referrals.error.buttons.tryAgain')}
          />
          <Button
            emphasis="medium"
            onPress={() => onContactSupportPress(shownTitle)}
            size="xxl"
            testID="contact-support-button"
            text={t('referrals.error.buttons.support')}
          />
        </Layout>
      }
      header={<RewardsScreen.NavBar onBack={goBack} title={shownTitle} />}
      spacingHorizontal={5}
    >
      <Layout align="center" gap={7} spacingTop={9}>
        <Illustration source={NotFound} width={160} />
        <Notification icon={WarningCircle} text={body ?? t(usualBody)} tone="negative" />
      </Layout>
    </RewardsScreen>
  );
}
