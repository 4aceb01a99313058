/*
 * Lays out one stage of the spin-to-win offer as a full-screen banner, with the list of
 * requirements as its content. The caller supplies the texts, the handlers and the active step,
 * while the jackpot amount in the list is read here through a hook.
 */
import { Rewards2 } from '@frontend/design-system-mobile-illustrations';
import { useSpinJackpotText } from '@frontend/rewards-core';
import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { RequirementsList } from './RequirementsList';

interface ButtonDescription {
  text: string;
  onPress: () => void;
  isLoading?: boolean;
}

interface ContentProps {
  activeStepNumber: number;
  /**
   * The first button is required and the second optional; without it, the banner gets undefined
   * for both its text and its handler.
   */
  buttons: readonly [ButtonDescription, ButtonDescription?];
  heading: string;
  subheading: string;
  onClose: () => void;
}

export function OnboardingSpinToWinContent({
  activeStepNumber,
  buttons: [primary, secondary],
  heading,
  subheading,
  onClose,
}: ContentProps) {
  return (
    <FullScreenBanner
      isLoading={primary.isLoading}
      item={{ image: Rewards2, title: heading, subtitle: subheading }}
      primaryButtonText={primary.text}
      secondaryButtonText={secondary?.text}
      onClose={onClose}
      onPrimaryButtonPress={primary.onPress}
      onSecondaryButtonPress={secondary?.onPress}
    >
      <RequirementsList activeStepNumber={activeStepNumber} amount={useSpinJackpotText()} />
    </FullScreenBanner>
  );
}
