/*
 * Shows a member a reminder of the membership's worth, with one button to stay and one that opens
 * the store's management. Nothing is cancelled here: the second button only hands over to the
 * store. Reminder and footer both wait for the subscription, so until it is there the screen has
 * just its back button.
 */
import { Button, Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRoute } from '@react-navigation/native';
import { useRootNavigation } from '../../../base/navigation';
import { useUserSubscription } from '../../../customer/membershipStatus';

import { ButtonWithShimmer } from '../pieces/ButtonWithShimmer';
import { useOpenNativeManageSubscription } from '../store/useOpenNativeManageSubscription';
import { useTranslation } from '../texts';
import { BenefitsBeforeCancelSection, FeesSavedSection } from './reminders';
import { useIsVorlanPlusFeesSavedEnabled } from './useSubscriptionFeesSaved';

/** What a member would lose, before the store lets them cancel. */
export function SubscriptionPlansChurnView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { name: displayedIn } = useRoute();
  const { data: userSubscription } = useUserSubscription();
  const openManagement = useOpenNativeManageSubscription();
  // The experiment picks a component, not an element, so the query for saved fees runs only when
  // `FeesSavedSection` is rendered.
  const Reminder = useIsVorlanPlusFeesSavedEnabled()
    ? FeesSavedSection
    : BenefitsBeforeCancelSection;
  // `displayedIn` is the name of the current route, so renaming the route changes what analytics
  // receives.
  const track = (elementId: string) =>
    void trackingPlan.elementClicked({ elementId, type: 'Button', displayedIn });

  const footer = userSubscription && (
    <Layout gap={3} spacing={5}>
      <ButtonWithShimmer
        emphasis="high"
        onPress={() => {
          track('Vorlan Plus Keep Benefits');
          navigation.goBack();
        }}
        size="xxl"
        text={t('SUBSCRIPTIONS.MANAGE_SUBSCRIPTION_FOOTER.KEEP_BENEFITS')}
        tone="primary"
      />
      <Button
        emphasis="medium"
        onPress={() => {
          // Not awaited, so the click is tracked without waiting for the store.
          void openManagement();
          track('Vorlan Plus Cancel Button');
        }}
        size="xxl"
        text={t('SUBSCRIPTIONS.MANAGE_SUBSCRIPTION_FOOTER.CANCEL_ANYWAY')}
        tone="neutral"
      />
    </Layout>
  );
  return (
    <Screen
      footer={footer}
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="SubscriptionPlansCancel"
    >
      <Screen.ScrollView>
        {userSubscription && <Reminder userSubscription={userSubscription} />}
      </Screen.ScrollView>
    </Screen>
  );
}
