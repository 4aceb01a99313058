/*
 * Draws the legal note below a form, with its marked spans turned into links, as long as a feature
 * flag is on.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { openEquitiesLink, openFinraLink, openSipcLink } from '@frontend/onboarding-mobile';
import { type signInTexts, Trans } from './texts';

/** In the order of the text's marked spans. */
const OPENERS = { finra: openFinraLink, sipc: openSipcLink, equities: openEquitiesLink };

export function SignInFinraDisclaimer({ i18nKey }: { i18nKey: TextKey<typeof signInTexts> }) {
  if (!useBooleanFlag('enableFinraDisclaimer')) return null;
  // The place in the array is the number of the span: `<0>` gets `finra`, `<1>` `sipc` and `<2>`
  // `equities`. Reordering OPENERS would therefore send customers to the wrong page.
  const links = Object.entries(OPENERS).map(([page, open]) => (
    <Text key={page} accessibilityRole="link" onPress={open} tone="brand" />
  ));
  return (
    <Text spacingBottom={8} spacingTop={5} textAlign="center" tone="neutral" type="body2">
      <Trans components={links} i18nKey={i18nKey} />
    </Text>
  );
}
