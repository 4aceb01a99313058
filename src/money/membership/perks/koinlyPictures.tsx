/*
 * Draws the Koinly illustrations as vector graphics, one report in three colourings. The picture
 * for the introduction leaves the choice of theme to whoever shows it, while the one for a
 * connected account is chosen here, because membership takes precedence over the theme.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useUserHasSubscription } from '../../../customer/membershipStatus';

interface Colors {
  paper: string;
  line: string;
  seal: string;
}

/** A tax report with a seal on it. */
const Report = ({ paper, line, seal }: Colors) => (
  <Svg height="100%" style={StyleSheet.absoluteFill} viewBox="0 0 160 120" width="100%">
    <Path d="M44 10H100L118 28V110H44Z" fill={paper} />
    <Path d="M100 10L118 28H100Z" fill={line} />
    <Path
      d="M56 40H92M56 52H106M56 64H98M56 76H84"
      fill="none"
      stroke={line}
      strokeLinecap="round"
      strokeWidth={5}
    />
    <Path d="M112 62L134 74.500V99.500L112 112L90 99.500V74.500Z" fill={seal} />
    <Path
      d="M102 87L109 94L123 80"
      fill="none"
      stroke="white"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={5}
    />
  </Svg>
);

/**
 * Matches the 160 by 120 view box of the drawing; change them together.
 */
const ASPECT_RATIO = 4 / 3;
const LIGHT = <Report line="#b9b4d6" paper="#eceaf8" seal="#7132f5" />;
const DARK = <Report line="#6f6a91" paper="#2b2840" seal="#855bfb" />;
const GOLDEN = <Report line="#e0c48b" paper="#fbf3e1" seal="#d3a955" />;

/**
 * Kept at module level, so the hook returns the same object on every render.
 */
const INTRODUCTION = { light: LIGHT, dark: DARK, aspectRatio: ASPECT_RATIO };

export const useKoinlyIntroImage = (): IllustrationSource => INTRODUCTION;

export function useKoinlyManageImage(): IllustrationSource {
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  // Read before the membership is considered, so that the hook runs on every render.
  const ofTheme = useIsDarkTheme() ? DARK : LIGHT;
  const image = hasActiveSubscriptionPlan ? GOLDEN : ofTheme;
  // Both themes get the same picture, since the choice has already been made: golden for members,
  // otherwise by theme.
  return { light: image, dark: image, aspectRatio: ASPECT_RATIO };
}
