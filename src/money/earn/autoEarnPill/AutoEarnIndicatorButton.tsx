import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../panels/texts';
import { AutoEarnIndicator, useAutoEarnState } from './AutoEarnIndicator';

/** Tells the state of auto-earn, and opens what it is about. */
export function AutoEarnIndicatorButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const state = useAutoEarnState();
  const title = t('AUTOEARN.HOME.TITLE');
  return (
    <Card
      accessibilityLabel={`${title}: ${t(`AUTOEARN.PANEL.STATE.${state}`)}`}
      onPress={() => {
        void trackingPlan.elementClicked({
          displayedIn: 'Earn',
          elementId: 'AutoEarnPill',
          type: 'Button',
        });
        navigation.navigate('EarnHomeAutoEarnPanel');
      }}
      paddingSize="sm"
      proHasBlurBackground
      variant="on-container"
    >
      <Layout align="center" gap={3} horizontal justify="between" spacingHorizontal={3}>
        <Text type="label3">{title}</Text>
        <AutoEarnIndicator />
      </Layout>
    </Card>
  );
}
