import { useIsScreenShort } from '@frontend/design-system-core';
import { type IllustrationSource, NotFound } from '@frontend/design-system-mobile-illustrations';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '../Button';
import { CircleIcon, type CircleIconProps } from '../CircleIcon';
import { useContainerBackgroundColor } from '../Container';
import { TextLink } from '../FormScreen/TextLink';
import { Illustration } from '../Illustration';
import { Layout, type LayoutProps } from '../Layout';
import { Text } from '../Text';
import { useTranslation } from '../texts';

/** A screen's message is large and has a picture; a section's is a few quiet words. */
export type StateSize = 'screen' | 'section';

export interface StateMessageProps extends Omit<LayoutProps, 'children'> {
  size?: StateSize;
  /** A screen's message has one anyway. */
  illustration?: IllustrationSource;
  illustrationWidth?: number;
  /** In place of a picture, for a list that fills the screen. */
  mark?: Pick<CircleIconProps, 'icon' | 'tone'>;
  title?: string;
  body?: string;
  action?: Pick<ButtonProps, 'text' | 'loading' | 'onPress'>;
}

/** Stands where content would, and says why there is none. */
export function StateMessage({
  size = 'section',
  illustration,
  illustrationWidth,
  mark,
  title,
  body,
  action,
  ...layout
}: StateMessageProps) {
  const isScreenShort = useIsScreenShort();
  const isScreen = size === 'screen';
  const picture = illustration ?? (isScreen && !mark ? NotFound : undefined);
  const sectionTitle = mark ? 'heading6' : 'label1';
  return (
    <Layout
      align="center"
      gap={isScreen ? 5 : 4}
      justify="center"
      spacingHorizontal={isScreen ? 7 : 5}
      spacingVertical={isScreen && !isScreenShort ? 9 : 5}
      {...layout}
    >
      {picture && (
        <Illustration source={picture} width={illustrationWidth ?? (isScreenShort ? 104 : 160)} />
      )}
      {mark && <CircleIcon {...mark} emphasis="low" size="lg" />}
      <Layout gap={2}>
        {title && (
          <Text
            accessibilityRole="header"
            textAlign="center"
            type={isScreen ? 'editorial4' : sectionTitle}
          >
            {title}
          </Text>
        )}
        {body && (
          <Text textAlign="center" tone="neutral" type={isScreen ? 'body1' : 'body2'}>
            {body}
          </Text>
        )}
      </Layout>
      {action && (
        <Button {...action} emphasis={isScreen ? 'high' : 'medium'} size={isScreen ? 'lg' : 'sm'} />
      )}
    </Layout>
  );
}

export interface FailureMessageProps extends Omit<StateMessageProps, 'action'> {
  onRetry: () => void;
  isRetrying?: boolean;
}

/** Says that something could not be loaded, in general words unless given better ones. */
export function FailureMessage({ onRetry, isRetrying, ...message }: FailureMessageProps) {
  const { t } = useTranslation();
  const isScreen = message.size === 'screen';
  const title = t('designSystem.failure.title');
  const body = t(`designSystem.failure.${isScreen ? 'screen' : 'section'}`);
  // What is asked for again by itself, time after time, takes no button from under a finger.
  const [isPressed, setIsPressed] = useState(false);
  useEffect(() => {
    if (!isRetrying) setIsPressed(false);
  }, [isRetrying]);
  const action = {
    text: t('designSystem.failure.retry'),
    loading: isRetrying && isPressed,
    onPress() {
      setIsPressed(true);
      onRetry();
    },
  };
  return (
    <StateMessage
      accessibilityRole="alert"
      testID="FailureMessage"
      {...(isScreen && { title })}
      {...message}
      action={action}
      // A title of its own has said it already.
      body={message.body ?? (message.title ? undefined : body)}
    />
  );
}

/** A web view's `renderError`: it covers the page, and the platform's own words about it. */
export const PageFailureMessage = ({ onRetry }: Pick<FailureMessageProps, 'onRetry'>) => (
  <FailureMessage
    backgroundColor={useContainerBackgroundColor()}
    onRetry={onRetry}
    size="screen"
    style={StyleSheet.absoluteFill}
  />
);

/** Stands above content of which a part is missing. */
export function IncompleteMessage({ onRetry }: Pick<FailureMessageProps, 'onRetry'>) {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityRole="alert"
      align="center"
      gap={2}
      spacingHorizontal={5}
      spacingVertical={3}
      testID="IncompleteMessage"
    >
      <Text textAlign="center" tone="neutral" type="body2">
        {t('designSystem.failure.incomplete')}
      </Text>
      <TextLink onPress={() => onRetry()} text={t('designSystem.failure.retry')} />
    </Layout>
  );
}
