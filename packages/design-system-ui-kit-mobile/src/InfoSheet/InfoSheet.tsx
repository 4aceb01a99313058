import type { IconComponent, Tone } from '@frontend/design-system-core';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { closeThen } from '@frontend/hooks';
import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, type ReactNode, use, useRef } from 'react';
import { BOTTOM_SHEET_SPACING, BottomSheet } from '../BottomSheet';
import { Button, type ButtonProps } from '../Button';
import { Illustration } from '../Illustration';
import { InfoContent } from '../InfoContent';
import { Layout } from '../Layout';
import { useTranslation } from '../texts';

const ILLUSTRATION_WIDTH = 128;

export interface InfoSheetAction
  extends Pick<ButtonProps, 'iconStart' | 'loading' | 'testID' | 'tone'> {
  text: string;
  /** Called once the sheet has closed. Without it the action leads nowhere, and is left out. */
  onPress: (() => void) | undefined;
  /** For an action that takes a while, or that leaves by itself. */
  keepsOpen?: boolean;
}

export interface InfoSheetProps {
  icon?: IconComponent;
  tone?: Tone;
  illustration?: IllustrationSource;
  title: string | ReactElement | undefined;
  /** For a screen reader, where no title says what the sheet is. */
  accessibilityLabel?: string;
  body?: ReactNode;
  /** The most useful first. */
  actions?: InfoSheetAction[];
  /** The last button, which only closes: "Got it", or "Not now" after actions. `null` for none. */
  closeText?: string | null;
  /** The customer closed the sheet without taking an action. */
  onDismiss?: () => void;
  /** Between the words and the buttons. */
  children?: ReactNode;
  testID?: string;
}

/** The content of a route that is shown as a sheet, and that explains or asks one thing. */
export function InfoSheet({
  icon,
  tone = 'brand',
  illustration,
  title,
  accessibilityLabel = typeof title === 'string' ? title : undefined,
  body,
  actions = [],
  closeText,
  onDismiss,
  children,
  testID,
}: InfoSheetProps) {
  const { t } = useTranslation();
  const navigation = use(NavigationContext);
  const isClosing = useRef(false);
  const offered = actions.filter(({ onPress }) => onPress);
  const hasActions = offered.length > 0;

  function close(then?: () => void) {
    if (isClosing.current || !navigation) return;
    isClosing.current = true;
    if (then) closeThen(navigation, then);
    else navigation.goBack();
  }

  const decoration = illustration ? (
    <Illustration source={illustration} width={ILLUSTRATION_WIDTH} />
  ) : (
    icon && <InfoContent.Icon icon={icon} tone={tone} />
  );
  return (
    <BottomSheet
      accessibilityLabel={accessibilityLabel}
      isScreensPanel
      onDismiss={onDismiss}
      scrollable
    >
      <Layout gap={7} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5} testID={testID}>
        <InfoContent align="center" body={body} decoration={decoration} title={title} />
        {children}
        <Layout gap={3}>
          {offered.map(({ onPress, keepsOpen, ...button }, place) => (
            <Button
              key={button.text}
              {...button}
              emphasis={place === 0 ? 'high' : 'medium'}
              onPress={() => (keepsOpen ? onPress?.() : close(onPress))}
              size="xxl"
            />
          ))}
          {closeText !== null && (
            <Button
              emphasis={hasActions ? 'none' : 'high'}
              onPress={() => close(onDismiss)}
              size="xxl"
              text={closeText ?? t(hasActions ? 'designSystem.notNow' : 'designSystem.gotIt')}
            />
          )}
        </Layout>
      </Layout>
    </BottomSheet>
  );
}
