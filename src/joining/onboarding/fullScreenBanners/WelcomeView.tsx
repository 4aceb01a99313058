/*
 * Shows the welcome banner to someone who is not signed in yet and leads them to create an account
 * or sign in. RegularWelcomeView only draws the banner: its caller decides what account creation
 * and closing do, while it starts the sign-in flow itself. FullScreenBannerWelcomeView supplies
 * those two handlers from the root navigation. It also watches the auth state in the store, so
 * that the banner removes itself when the user is signed in and it is the focused screen.
 */
import { Portfolio } from '@frontend/design-system-mobile-illustrations';
import { Card, Text } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation, useStartSignInFlow } from '../../../base/navigation';
import { OnboardingAccountCreationRequirementsTable } from '../requirements/OnboardingAccountCreationRequirementsTable';
import { FullScreenBanner } from './FullScreenBanner';
import { useTranslation } from './texts';

interface RegularWelcomeViewProps {
  onAccountCreatePress: () => void;
  onClosePress: () => void;
}

export function RegularWelcomeView({
  onAccountCreatePress,
  onClosePress,
}: RegularWelcomeViewProps) {
  const { t } = useTranslation();
  const { startSignInFlow } = useStartSignInFlow();
  return (
    <FullScreenBanner
      item={{
        image: Portfolio,
        title: t('NEXT_BEST_ACTIONS.WELCOME.HEADING'),
        subtitle: t('NEXT_BEST_ACTIONS.WELCOME.BODY'),
      }}
      primaryButtonText={t('NEXT_BEST_ACTIONS.WELCOME.BUTTON')}
      secondaryButtonText={t('NEXT_BEST_ACTIONS.WELCOME.SECONDARY_BUTTON')}
      onClose={onClosePress}
      onPrimaryButtonPress={onAccountCreatePress}
      onSecondaryButtonPress={startSignInFlow}
    >
      <Card>
        <Text accessibilityRole="header" spacingBottom={2} type="label1">
          {t('NEXT_BEST_ACTIONS.WELCOME.REQUIREMENTS')}
        </Text>
        <OnboardingAccountCreationRequirementsTable noChecks />
      </Card>
    </FullScreenBanner>
  );
}

export function FullScreenBannerWelcomeView() {
  const navigation = useRootNavigation();
  const isFocused = useIsFocused();
  // Being signed in is not enough by itself. While other screens still cover this one, isFocused
  // is false and the effect waits, so goBack runs only once this banner is on top and can't take
  // away a screen that the user is still in.
  const isInTheWay = useSelector(isAuthenticatedSelector) && isFocused;
  // A sign-in that began here comes back here.
  useEffect(() => {
    if (isInTheWay) navigation.goBack();
  }, [isInTheWay, navigation]);
  return (
    <RegularWelcomeView
      onAccountCreatePress={() =>
        navigation.navigate('AccountCreation', { screen: 'OnboardingEmail' })
      }
      onClosePress={navigation.goBack}
    />
  );
}
