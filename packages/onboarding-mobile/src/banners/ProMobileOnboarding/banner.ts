/*
 * Sets the shape that the product banner hooks return and holds the helpers they share. One helper
 * looks up whether a product is switched on for a kind of onboarding, another reports presses to
 * tracking.
 */
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import type { NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useCallback } from 'react';

export interface OnboardingBannerConfig
  extends Pick<NotificationProps, 'title' | 'text' | 'tone' | 'buttonPropsList'> {
  illustration?: IllustrationSource;
  dismissible?: boolean;
}

export interface ProMobileOnboardingBanner {
  /**
   * Null means there is nothing to show, while `name` is still given.
   */
  bannerConfig: OnboardingBannerConfig | null;
  name: string;
}

export const PRO_MOBILE_ONBOARDING_NO_BANNER: ProMobileOnboardingBanner = {
  bannerConfig: null,
  name: 'proMobileOnboardingEmpty',
};

export type ProductId = 'tokenized_equities' | 'derivatives' | 'margin' | 'opt_in_rewards';

const SWITCHES = {
  mifid: {
    tokenized_equities: 'mifidTokenizedEquities',
    derivatives: 'mifidDerivatives',
    margin: 'mifidMargin',
    opt_in_rewards: 'mifidOIR',
  },
  pdsl: { derivatives: 'pdslDerivatives' },
} as const;

type Switch = (typeof SWITCHES.mifid)[ProductId] | typeof SWITCHES.pdsl.derivatives;

/** Which kind of onboarding applies to which product. */
export type EnabledProducts = Partial<Record<Switch, boolean>>;

export function isProductEnabled(
  enabledProducts: EnabledProducts,
  product: ProductId,
  kind: keyof typeof SWITCHES,
): boolean {
  // The wider type allows a lookup for any product. 'pdsl' lists derivatives only, so asking it
  // for 'margin' finds undefined and the answer is false.
  const switches: Partial<Record<ProductId, Switch>> = SWITCHES[kind];
  const name = switches[product];
  // A switch that is absent counts as off.
  return name !== undefined && enabledProducts[name] === true;
}

export type TrackPress = (label: string) => void;

/**
 * The callback keeps its identity while panel and screen stay the same, so it can serve as a
 * dependency.
 */
export const useTrackingBannerClicked = (panel: string, screen: string): TrackPress =>
  useCallback(
    (label) =>
      void trackingPlan.elementClicked({ displayedIn: screen, elementId: label, type: panel }),
    [panel, screen],
  );
