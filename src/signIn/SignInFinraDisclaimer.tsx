/*
 * Shows a legal notice under the sign-in, if its flag is on, with links that open in the in-app
 * browser.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { type LinkKey, NAMED_LINKS, openInAppBrowser } from '@frontend/linking';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { type signInTexts, Trans } from './texts';

/** In the order of the text's marked spans. */
const PAGES: readonly LinkKey[] = ['finra', 'sipc', 'equities'];

/**
 * Neither call is awaited, so the page doesn't wait for the tracking to finish.
 */
function openPage(page: LinkKey): void {
  void trackingPlan.externalLinkClicked({ externalUrl: NAMED_LINKS[page] });
  void openInAppBrowser(page);
}

export function SignInFinraDisclaimer({ i18nKey }: { i18nKey: TextKey<typeof signInTexts> }) {
  if (!useBooleanFlag('enableFinraDisclaimer')) return null;
  // The links have no text of their own. Trans fills them by position with the marked spans of the
  // translation, so each translation has to number its spans in the order of PAGES.
  const links = PAGES.map((page) => (
    <Text key={page} accessibilityRole="link" onPress={() => openPage(page)} tone="brand" />
  ));
  return (
    <Text spacingBottom={8} spacingTop={5} textAlign="center" tone="neutral" type="body2">
      <Trans components={links} i18nKey={i18nKey} />
    </Text>
  );
}
