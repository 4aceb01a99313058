/*
 * Shows the auto-earn title beside its coloured indicator, in a card that leads to the auto-earn
 * panel. The indicator reads its state by itself, so nothing is passed to it.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRootNavigation } from '../../navigation';
import { useTranslation } from '../home/texts';
import { AutoEarnIndicator } from './AutoEarnIndicator';

/** Tells the state of auto-earn, and opens what it is about. */
export function AutoEarnIndicatorButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Card
      onPress={() => {
        // Not awaited, so that a slow tracking call can't hold up the navigation.
        void trackingPlan.elementClicked({
          displayedIn: 'Earn',
          elementId: 'AutoEarnPill',
          type: 'Button',
        });
        // Opens the panel whatever the state, even when everything is active already.
        navigation.navigate('EarnHomeAutoEarnPanel');
      }}
      paddingSize="sm"
      proHasBlurBackground
      variant="on-container"
    >
      <Layout align="center" gap={3} horizontal justify="between" spacingHorizontal={3}>
        <Text type="label3">{t('AUTOEARN.HOME.TITLE')}</Text>
        <AutoEarnIndicator />
      </Layout>
    </Card>
  );
}
