/*
 * Draws the card that the discover row is made of, and a variant that the customer can close for a
 * while. `DiscoverabilityCard` only lays out what it is given and reports its display; it keeps no
 * state. `DiscoverabilityCardWithSnooze` wraps it in a fade-in and connects the close button to
 * `useSnoozeDiscoverCard`. It doesn't check whether the card is snoozed already, so that has to be
 * settled before it is rendered.
 */
import { Close } from '@frontend/design-system-icons';
import {
  Container,
  IconButton,
  Layout,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useEffect } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DISCOVERABILITY_CARD_HEIGHT } from '../constants';
import { useTranslation } from './texts';
import { trackDiscoverabilityCardDisplay } from './tracking';
import { useSnoozeDiscoverCard } from './useSnoozeDiscoverCard';

export const DefaultDiscoverabilityCardWidth = 280;
const FADE_IN_MS = 300;
/**
 * A minimum and not a fixed height, so that longer texts can stretch the card.
 */
const LEAST_HEIGHT = { minHeight: DISCOVERABILITY_CARD_HEIGHT };
/**
 * Lets the press area and the animated wrapper take up the height left over, with their content in
 * the middle.
 */
const FILLING = { flexGrow: 1, justifyContent: 'center' } as const;

export interface DiscoverabilityCardProps {
  icon?: ReactNode;
  title: string;
  /**
   * Without it the second line is left out, except in a skeleton, which draws a bar there.
   */
  description?: string;
  /** Bars stand in for the texts, and nothing can be pressed. */
  skeleton?: boolean;
  onPress?: () => void;
  /**
   * Its presence is what brings up the close button; without it the text gets the end spacing that
   * the button would take up.
   */
  onClose?: () => void;
  /**
   * Fills the parent, such as a slot that sets the width already; otherwise the card is 280 wide.
   */
  fullWidth?: boolean;
  /** The screen, as analytics name it. */
  displayedIn?: string;
  closeButtonTestID?: string;
}

/** Introduces something that the customer has not tried yet. */
export function DiscoverabilityCard({
  icon,
  title,
  description,
  skeleton,
  onPress,
  onClose,
  fullWidth,
  displayedIn,
  closeButtonTestID,
}: DiscoverabilityCardProps) {
  const { t } = useTranslation();
  // Reports once on mount and again when the title or the screen changes, but not on other
  // renders. Without `displayedIn` nothing is reported.
  useEffect(() => {
    if (displayedIn) trackDiscoverabilityCardDisplay(title, displayedIn);
  }, [title, displayedIn]);

  return (
    <Layout grow style={{ width: fullWidth ? '100%' : DefaultDiscoverabilityCardWidth }}>
      <Container grow paddingSize="none">
        <Layout grow horizontal style={LEAST_HEIGHT}>
          <Layout flex>
            <Touchable
              disabled={skeleton}
              onPress={onPress}
              spacingEnd={onClose ? 0 : 5}
              spacingStart={5}
              spacingVertical={4}
              style={FILLING}
            >
              <Layout align="center" gap={4} horizontal>
                {icon}
                <Layout flex gap={1}>
                  <Text skeleton={skeleton} skeletonWidth={120} type="label1">
                    {title}
                  </Text>
                  {description || skeleton ? (
                    <Text skeleton={skeleton} skeletonWidth={180} tone="neutral" type="body3">
                      {description}
                    </Text>
                  ) : null}
                </Layout>
              </Layout>
            </Touchable>
          </Layout>
          {onClose && (
            <IconButton
              accessibilityLabel={t('DISCOVERABILITY_CARD.CLOSE', { title })}
              icon={Close}
              onPress={onClose}
              size="xs"
              spacingEnd={3}
              spacingTop={3}
              testID={closeButtonTestID}
              tone="neutral"
            />
          )}
        </Layout>
      </Container>
    </Layout>
  );
}

interface WithSnoozeProps extends DiscoverabilityCardProps {
  cardKey: string;
  revision: number;
  /**
   * Replaces the title derived from `cardKey` when the snooze is reported; the display report
   * still uses `title`.
   */
  trackingTitle?: string;
}

/** Closing snoozes the card; whoever shows it asks `useSnoozeDiscoverCard` whether to. */
export function DiscoverabilityCardWithSnooze({
  cardKey,
  revision,
  trackingTitle,
  ...props
}: WithSnoozeProps) {
  const { snoozeCard } = useSnoozeDiscoverCard(cardKey, revision, trackingTitle);
  // The caller's props are spread last and win over the defaults above them, so passing `onClose`
  // replaces the snoozing altogether.
  return (
    <Animated.View entering={FadeIn.duration(FADE_IN_MS)} style={FILLING}>
      <DiscoverabilityCard
        closeButtonTestID={`DiscoverabilityCard.CloseButton.${cardKey}`}
        fullWidth
        onClose={snoozeCard}
        {...props}
      />
    </Animated.View>
  );
}
