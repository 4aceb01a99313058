/*
 * Shows a card with the title of Auto Earn and a dot for its state, and opens the panel about it
 * when pressed. The state comes from useAutoEarnState, but eligibility decides whether it may be
 * shown.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAutoEarnEligibility } from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../panels/texts';
import { AutoEarnIndicator, useAutoEarnState } from './AutoEarnIndicator';

/** Tells the state of auto-earn, and opens what it is about. Its room is kept until that is known. */
export function AutoEarnIndicatorButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // This has a value from the first render on, so it mustn't be shown or read out before isKnown
  // is true.
  const state = useAutoEarnState();
  const { isKnown } = useAutoEarnEligibility();
  const title = t('AUTOEARN.HOME.TITLE');
  function open() {
    // Tracking isn't waited for, so the panel opens without delay.
    void trackingPlan.elementClicked({
      displayedIn: 'Earn',
      elementId: 'AutoEarnPill',
      type: 'Button',
    });
    navigation.navigate('EarnHomeAutoEarnPanel');
  }

  // Until then the card can't be pressed, and its label is the title alone.
  return (
    <Card
      accessibilityLabel={isKnown ? `${title}: ${t(`AUTOEARN.PANEL.STATE.${state}`)}` : title}
      onPress={isKnown ? open : undefined}
      paddingSize="sm"
      proHasBlurBackground
      variant="on-container"
    >
      <Layout align="center" gap={3} horizontal justify="between" spacingHorizontal={3}>
        <Text type="label3">{title}</Text>
        {isKnown && <AutoEarnIndicator />}
      </Layout>
    </Card>
  );
}
