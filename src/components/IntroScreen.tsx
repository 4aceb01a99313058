/*
 * Lays out an introduction to a product: a heading with an illustration, optional points, and a
 * footer with the way on. The heading and the points are exported too, for use without the screen.
 * The only state is the tick in the checkbox, which takes effect when the customer confirms.
 */
import { type IconComponent, useIsDense } from '@frontend/design-system-core';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  BulletGroup,
  Checkbox,
  CircleIcon,
  Illustration,
  Layout,
  MainAction,
  OtherAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import { useRootNavigation } from '../base/navigation';
import { useTranslation } from './texts';

const ILLUSTRATION_WIDTH = 160;

interface IntroHeadingProps {
  illustration: IllustrationSource;
  title: string;
  body: ReactNode;
}

export const IntroHeading = ({ illustration, title, body }: IntroHeadingProps) => (
  <Layout align="center" gap={3}>
    <Illustration source={illustration} width={ILLUSTRATION_WIDTH} />
    <Text accessibilityRole="header" textAlign="center" type="editorial4">
      {title}
    </Text>
    <Text textAlign="center" tone="neutral" type="body1">
      {body}
    </Text>
  </Layout>
);

export interface IntroPoint {
  icon: IconComponent;
  /**
   * Also the key in the list, so two points on one screen need different headings.
   */
  heading: string;
  body: string;
}

/**
 * Dense layouts get a gap of 4 instead of 5. The heading and body are spread into the item, while
 * the icon is wrapped in a circle first.
 */
export const IntroPoints = ({ points }: { points: readonly IntroPoint[] }) => (
  <BulletGroup gap={useIsDense() ? 4 : 5}>
    {points.map(({ icon, ...texts }) => (
      <BulletGroup.Item
        key={texts.heading}
        {...texts}
        icon={<CircleIcon emphasis="low" icon={icon} size="md" tone="brand" />}
      />
    ))}
  </BulletGroup>
);

interface IntroScreenProps extends IntroHeadingProps {
  /**
   * Left out, no list is drawn. An empty array still draws an empty group.
   */
  points?: readonly IntroPoint[];
  confirmText: string;
  onConfirm: () => void;
  isConfirming?: boolean;
  /** The customer doesn't want to see this again. */
  onSkipForGood?: () => void;
  /**
   * Shown under the main action. Pressing it ignores the tick in the checkbox.
   */
  otherAction?: { text: string; onPress: () => void };
  /** Below the points. */
  children?: ReactNode;
  testID: string;
}

/** What a product is, in a few points, and the way into it. */
export function IntroScreen({
  points,
  confirmText,
  onConfirm,
  isConfirming,
  onSkipForGood,
  otherAction,
  children,
  testID,
  ...heading
}: IntroScreenProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Kept here until the main action is pressed. Going back or choosing the other action drops it,
  // and onSkipForGood isn't called.
  const [isSkipped, setIsSkipped] = useState(false);
  return (
    <Screen
      footer={
        <Actions>
          {onSkipForGood && (
            <Checkbox
              label={t('INTRO_SCREEN.DONT_SHOW_AGAIN')}
              onChange={() => setIsSkipped(!isSkipped)}
              selected={isSkipped}
            />
          )}
          <MainAction
            loading={isConfirming}
            onPress={() => {
              // The choice is passed on before onConfirm, which may lead away from this screen.
              // The call isn't awaited.
              if (isSkipped) onSkipForGood?.();
              onConfirm();
            }}
            text={confirmText}
          />
          {otherAction && <OtherAction {...otherAction} size="lg" />}
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      testID={testID}
    >
      <Screen.ScrollView>
        <Layout gap={useIsDense() ? 4 : 7} spacingHorizontal={5}>
          <IntroHeading {...heading} />
          {points && <IntroPoints points={points} />}
          {children}
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
