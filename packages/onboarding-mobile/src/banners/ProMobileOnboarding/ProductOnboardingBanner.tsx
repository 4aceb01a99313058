/*
 * Renders a product's banner config as a stacked notification, or nothing if there is no config or
 * the user has closed it.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Illustration, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import type { ProMobileOnboardingBanner } from './banner';

const PICTURE_WIDTH = 40;

/** Draws what one of the products' banner hooks gives. */
export function ProductOnboardingBanner({
  banner,
  ...spacing
}: SpacingProps & { banner: ProMobileOnboardingBanner | undefined }) {
  // Remembers a name, not a flag, so closing one banner doesn't hide another that later takes its
  // place. The state is local: a remount brings the banner back.
  const [dismissedName, setDismissedName] = useState<string>();
  if (!banner?.bannerConfig || banner.name === dismissedName) return null;
  const { illustration, dismissible, ...content } = banner.bannerConfig;
  return (
    <Notification
      {...spacing}
      {...content}
      direction="stacked"
      slotStart={illustration && <Illustration source={illustration} width={PICTURE_WIDTH} />}
      testID={banner.name}
      onClose={dismissible ? () => setDismissedName(banner.name) : undefined}
    />
  );
}
