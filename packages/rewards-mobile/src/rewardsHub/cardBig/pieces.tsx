/*
 * Holds the parts that a big card is put together from: a background layer, a padded container, an
 * illustration slot, texts, buttons and a floating label. The background and the label are
 * positioned absolutely, so they take no room and the container alone gives the card its content
 * height. The layout parts set their defaults first and spread the caller's props after them, so a
 * caller can override any default.
 */
import { Foundation, isConsumer, isPay, isPro } from '@frontend/design-system-core';
import {
  Badge,
  Button,
  type ButtonProps,
  Layout,
  type LayoutProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EnforceTheme } from '../../components';
import { rewardsHubSizeBorderRadiusMap } from '../cardSizes';
import { GlassBorder } from './GlassBorder';

/**
 * Taken from the component itself, so the accepted themes can't drift apart from it.
 */
type ForcedTheme = ComponentProps<typeof EnforceTheme>['theme'];

/**
 * The background is clipped to the large card's radius, and in Pro its glass border follows the
 * same curve.
 */
const RADIUS = rewardsHubSizeBorderRadiusMap.lg;

/** A layer that covers the whole card. */
export const RewardsHubCardBigBackground = ({ children }: { children?: ReactNode }) => (
  <View pointerEvents="none" style={styles.background}>
    {children}
    {isPro && <GlassBorder borderRadius={RADIUS} />}
  </View>
);

export interface BigCardButtonProps extends ButtonProps {
  /**
   * Wraps this one button inside the theme of the whole row, so it wins over enforceChildrenTheme
   * for that button.
   */
  enforceTheme?: ForcedTheme;
}

interface RewardsHubCardBigButtonsProps extends LayoutProps {
  /**
   * Each button's text is also its React key, so two buttons of one card need different texts.
   */
  buttonsProps: readonly BigCardButtonProps[];
  /**
   * Left out, it is "light" in the consumer app and null elsewhere. An explicit null also turns
   * the light theme off, since a default replaces only undefined.
   */
  enforceChildrenTheme?: ForcedTheme;
}

/** On the dark card of the consumer app, neutral buttons are white: grey ones would sink into it. */
export const RewardsHubCardBigButtons = ({
  buttonsProps,
  enforceChildrenTheme = isConsumer ? 'light' : null,
  ...layout
}: RewardsHubCardBigButtonsProps) => (
  <EnforceTheme theme={enforceChildrenTheme}>
    <Layout gap={isPay ? 3 : 4} horizontal spacingTop={4} wrap {...layout}>
      {buttonsProps.map(({ enforceTheme = null, tone, ...button }) => (
        <EnforceTheme key={button.text} theme={enforceTheme}>
          <Button {...button} tone={isConsumer && tone === 'neutral' ? 'inverted' : tone} />
        </EnforceTheme>
      ))}
    </Layout>
  </EnforceTheme>
);

/**
 * Padding belongs here and not to the card's surface, so that a background can reach the edges.
 */
export const RewardsHubCardBigContainer = (props: LayoutProps) => <Layout spacing={6} {...props} />;

/**
 * Passing spacingTop, for example, replaces the 4 and leaves the 8 below.
 */
export const RewardsHubCardBigIllustrationWrapper = (props: LayoutProps) => (
  <Layout spacingBottom={8} spacingTop={4} {...props} />
);

interface RewardsHubCardBigPillProps {
  text: string;
  /**
   * Drawn before the text, but not in Pro, where the label is a plain badge.
   */
  slotStart?: ReactNode;
  /**
   * Applied last, so it can move the label away from its usual corner.
   */
  style?: StyleProp<ViewStyle>;
}

/** A small label that floats at the card's upper corner. */
export const RewardsHubCardBigPill = ({ text, slotStart, style }: RewardsHubCardBigPillProps) =>
  isPro ? (
    <View style={[pillStyles.position, style]}>
      <Badge alignSelf="start" emphasis="low" size="md" text={text} tone="neutral" />
    </View>
  ) : (
    <View style={[pillStyles.position, pillStyles.look, style]}>
      {slotStart}
      <Text type="caption1">{text}</Text>
    </View>
  );

interface RewardsHubCardBigTextsProps {
  /**
   * Sits inside a Text, so a string or nested text spans take on the heading's type.
   */
  title: ReactNode;
  /** A text, or an element that is drawn as it is. */
  description?: ReactNode;
}

/**
 * A string description gets the body type here, while an element must bring its own. Either way it
 * is faded to 0.8 by the view around it.
 */
export const RewardsHubCardBigTexts = ({ title, description }: RewardsHubCardBigTextsProps) => (
  <Layout gap={2}>
    <Text accessibilityRole="header" type={isPro ? 'editorial3' : 'heading3'}>
      {title}
    </Text>
    {description && (
      <View style={styles.description}>
        {typeof description === 'string' ? <Text type="body2">{description}</Text> : description}
      </View>
    )}
  </Layout>
);

/**
 * Read only when a part is drawn, by which time the module has been evaluated to its end.
 */
const styles = StyleSheet.create({
  background: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderCurve: 'continuous',
    borderRadius: RADIUS,
  },
  description: { opacity: 0.8 },
});

/** Also for other cards that carry such a label. */
export const pillStyles = StyleSheet.create({
  position: {
    position: 'absolute',
    zIndex: 1,
    top: Foundation.spacing[6],
    start: Foundation.spacing[5],
  },
  look: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Foundation.spacing[2],
    paddingHorizontal: Foundation.spacing[3],
    paddingVertical: Foundation.spacing[2],
    borderWidth: 1,
    borderColor: Foundation.color.white['opacity-24'],
    borderRadius: Foundation.borderRadius[6],
    backgroundColor: Foundation.color.black['opacity-8'],
  },
});
