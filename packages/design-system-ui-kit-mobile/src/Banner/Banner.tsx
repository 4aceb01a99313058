/*
 * Builds a bordered panel with text beside an optional image and a wrapping row of buttons below.
 * Title, description, illustration and button hang on `Banner` as parts, so callers compose them
 * while their type, colour and default size are settled here. Each text part reads the theme
 * itself and needs nothing from the panel.
 */
import {
  getFoundationalComponent,
  readColor,
  readPoints,
  type SpacingProps,
  useTheme,
} from '@frontend/design-system-core';
import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '../Button';
import { Illustration, type IllustrationProps } from '../Illustration';
import { Layout } from '../Layout';
import { Text } from '../Text';
import {
  useBannerBackgroundStyle,
  useBannerDescriptionStyle,
  useBannerTitleStyle,
} from './useBannerStyle';

export interface BannerProps extends SpacingProps {
  /** "critical" stands out by its outline: something is held up until the customer acts. */
  variant?: 'default' | 'critical';
  /** A `Banner.Illustration`. */
  image?: ReactNode;
  /** `Banner.Button`s, the main one first. */
  buttons?: ReactNode;
  testID?: string;
  /** A `Banner.Title` and a `Banner.Description`. */
  children?: ReactNode;
}

/**
 * The foundation form takes the type and colour that the banner's style hooks return.
 */
const FoundationText = getFoundationalComponent(Text);

const IMAGE_WIDTH = 72;

/**
 * Props not named here, such as spacing and `testID`, go to the outer `Layout`. The button row is
 * drawn only if `Children.toArray` finds something: it leaves out null, undefined and booleans, so
 * a button switched off by a condition leaves no empty row and no extra gap.
 */
function Panel({ variant = 'default', image, buttons, children, ...props }: BannerProps) {
  const theme = useTheme();
  const { backgroundColor } = useBannerBackgroundStyle();
  // Only the colour differs between variants; the width stays 1, so switching doesn't move the
  // content.
  const borderColor =
    variant === 'critical'
      ? readColor('card', theme, 'border-selected')
      : readColor('container', theme, 'border');
  return (
    <Layout
      {...props}
      backgroundColor={backgroundColor}
      gap={5}
      style={[styles.panel, { borderColor }]}
    >
      <Layout align="start" gap={5} horizontal>
        <Layout align="start" flex gap={2}>
          {children}
        </Layout>
        {image}
      </Layout>
      {Children.toArray(buttons).length > 0 && (
        <Layout gap={3} horizontal wrap>
          {buttons}
        </Layout>
      )}
    </Layout>
  );
}

const Title = ({ children }: { children: ReactNode }) => (
  <FoundationText {...useBannerTitleStyle()} accessibilityRole="header">
    {children}
  </FoundationText>
);

const Description = ({ children }: { children: ReactNode }) => (
  <FoundationText {...useBannerDescriptionStyle()}>{children}</FoundationText>
);

/**
 * Radius and padding are read once, when the module loads, and don't depend on the theme.
 */
const styles = StyleSheet.create({
  panel: {
    borderCurve: 'continuous',
    borderRadius: readPoints('container', 'shape', 'default'),
    borderWidth: 1,
    padding: readPoints('container', 'spacing', 'md'),
  },
});

/** A prominent panel that asks the customer to do something. */
export const Banner = Object.assign(Panel, {
  Title,
  Description,
  // The default stands before the spread, so a caller's own width wins; the button's size below
  // works the same way.
  Illustration: (props: IllustrationProps) => <Illustration width={IMAGE_WIDTH} {...props} />,
  Button: (props: ButtonProps) => <Button size="sm" {...props} />,
});
