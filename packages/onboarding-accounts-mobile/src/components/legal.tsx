/*
 * Builds the legal texts of the sign-up with links set into translated sentences, and decides by
 * flag and country which disclaimers apply.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import {
  openEquitiesLink,
  openFinraLink,
  openPrivacy,
  openSipcLink,
  openTerms,
} from '@frontend/onboarding-mobile';
import { useAccountCreationFeatureFlag } from '../flags';
import { Trans } from '../texts';

/**
 * Has no words of its own, since Trans fills it from the translation. The wrapper keeps the press
 * event from reaching open as an argument.
 */
const link = (open: () => unknown) => (
  <Text accessibilityRole="link" onPress={() => open()} tone="brand" type="body2" />
);

/**
 * The links are matched to the translation's tags by position, so neither order can change alone.
 */
export function OnboardingFinraDisclaimer() {
  if (!useAccountCreationFeatureFlag('enableFinraDisclaimer')) return null;
  return (
    <Text spacingBottom={2} textAlign="center" tone="neutral" type="body2">
      <Trans
        components={[openFinraLink, openSipcLink, openEquitiesLink].map(link)}
        i18nKey="ONBOARDING.FINRA_DISCLAIMER"
      />
    </Text>
  );
}

/**
 * The flag hook stands first so that it runs on every render, whatever the country.
 */
export const useShouldShowEmiDisclaimer = (countryCode: string | undefined): boolean =>
  useAccountCreationFeatureFlag('enableEmiDisclaimer') && countryCode === 'GB';

export const DefaultOnboardingTerms = ({ country }: { country: string | undefined }) => (
  <Text tone="neutral" type="body2">
    <Trans
      components={{ terms: link(() => openTerms(country)), privacy: link(openPrivacy) }}
      i18nKey="ONBOARDING.TERMS.TEXT"
    />
  </Text>
);
