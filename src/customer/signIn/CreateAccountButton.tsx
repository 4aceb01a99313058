/*
 * Draws the button that leads from sign-in to account creation, with its label picked by two
 * welcome-screen experiments.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import {
  useWelcomeScreenExperiment,
  useWelcomeScreenNonSpinToWinExperiment,
} from '@frontend/onboarding-accounts-mobile';
import { useRootNavigation } from '../../base/navigation';

// Its own table, since the button is in the start of the app.
const { useTranslation } = defineTexts({
  'START.CREATE_ACCOUNT': 'Create an account',
  'START.GET_STARTED': 'Get started',
});

export function CreateAccountButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Both hooks run on every render, as hooks must. One 'A' among the two results is enough for
  // "Get started"; without one the label is "Create an account".
  const variants = [useWelcomeScreenExperiment(), useWelcomeScreenNonSpinToWinExperiment()];
  return (
    <Button
      emphasis="none"
      fullWidth
      onPress={() => navigation.navigate('AccountCreation', undefined, { pop: true })}
      text={t(variants.includes('A') ? 'START.GET_STARTED' : 'START.CREATE_ACCOUNT')}
      tone="brand"
    />
  );
}
