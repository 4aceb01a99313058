/*
 * Lays out the full-screen message that other onboarding screens fill in: a picture, a title and
 * subtitle, optional content below and a footer of buttons. Texts and actions are first paired
 * into a list, and the footer is drawn from the pairs that are complete. The picture's width
 * follows from the screen's height and from whether there is content to share the space with.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Button,
  Illustration,
  InfoContent,
  Layout,
  LoadingSpinner,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

export interface FullScreenBannerProps {
  /**
   * Either an illustration, which is sized here, or a ready-made node, which is shown as it is and
   * has to bring its own size.
   */
  item: { title: string; subtitle: string } & (
    | { image: IllustrationSource }
    | { imageComponent: ReactNode }
  );
  /** A button shows only with both its text and its action. */
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  onClose?: () => void;
  /**
   * Spins the primary button and disables the secondary one; when there are no buttons, a spinner
   * shows in the body instead.
   */
  isLoading?: boolean;
  /** Below the subtitle; the picture makes room for it. */
  children?: ReactNode;
}

const PICTURE_WIDTHS = {
  short: { alone: 150, shared: 80 },
  tall: { alone: 192, shared: 128 },
};

/** A turning point of the onboarding: a picture, what has happened, and up to two ways on. */
export function FullScreenBanner({
  item,
  onClose,
  isLoading = false,
  children,
  ...props
}: FullScreenBannerProps) {
  // An incomplete pair becomes an empty array, which flatMap drops. Emphasis goes by place in what
  // remains, so a secondary button on its own is drawn as the main one. The arrow around `onPress`
  // keeps the press event from the caller's function, which matters for one that takes an optional
  // callback, such as the `close` of the trade success screen.
  const buttons = [
    { text: props.primaryButtonText, onPress: props.onPrimaryButtonPress, loading: isLoading },
    { text: props.secondaryButtonText, onPress: props.onSecondaryButtonPress, disabled: isLoading },
  ].flatMap(({ text, onPress, ...state }) =>
    text && onPress ? { ...state, text, onPress: () => onPress() } : [],
  );
  const widths = PICTURE_WIDTHS[useIsScreenShort() ? 'short' : 'tall'];
  const width = children ? widths.shared : widths.alone;
  return (
    <Screen
      footer={
        <Actions>
          {buttons.map((button, place) => (
            <Button
              key={button.text}
              {...button}
              emphasis={place === 0 ? 'high' : 'medium'}
              size="xxl"
            />
          ))}
        </Actions>
      }
      header={<Screen.NavBar onClose={onClose} />}
      scrollable
      spacingHorizontal={5}
      testID="FullScreenBanner"
    >
      <Screen.ScrollView>
        <InfoContent
          align="center"
          body={item.subtitle}
          decoration={
            'image' in item ? (
              <Illustration source={item.image} width={width} />
            ) : (
              item.imageComponent
            )
          }
          spacingTop={children ? 0 : 9}
          title={
            <Text accessibilityRole="header" spacingTop={5} textAlign="center" type="editorial4">
              {item.title}
            </Text>
          }
        />
        {children && <Layout spacingVertical={6}>{children}</Layout>}
        {isLoading && buttons.length === 0 && (
          <Layout align="center" aria-busy spacingTop={7}>
            <LoadingSpinner size="lg" tone="neutral" />
          </Layout>
        )}
      </Screen.ScrollView>
    </Screen>
  );
}
