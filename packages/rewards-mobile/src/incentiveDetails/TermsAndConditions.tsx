import { Text } from '@frontend/design-system-ui-kit-mobile';
import {
  openInAppBrowser,
  openInAppBrowserWithCustomLink,
  PUBLIC_WEB_HOST,
} from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import type { ReactElement } from 'react';
import { type PressedAction, trackPressed } from './tracking';

/** The address comes with the plan: for one that isn't on the app's list, the general terms open. */
export const openTerms = (landingPageUrl: string | undefined): void => {
  openInAppBrowserWithCustomLink(landingPageUrl || PUBLIC_WEB_HOST)
    .catch(() => openInAppBrowser('terms'))
    .catch((error) => getLogger('rewards').warn('The terms cannot be opened', { error }));
};

interface TermsAndConditionsProps {
  landingPageUrl: string | undefined;
  event?: PressedAction;
  /** From the text, given the look of its link. */
  children: (link: { link: ReactElement }) => ReactElement;
}

export const TermsAndConditions = ({
  landingPageUrl,
  event,
  children,
}: TermsAndConditionsProps) => (
  <Text
    accessibilityRole="link"
    onPress={() => {
      if (event) trackPressed(event);
      openTerms(landingPageUrl);
    }}
    textAlign="center"
    tone="neutral"
    type="body3"
  >
    {children({ link: <Text textDecorationLine="underline" tone="neutral" type="body3" /> })}
  </Text>
);
